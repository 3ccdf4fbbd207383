using Vantrel.Game.Model.Entities;

namespace Vantrel.Game.Model.Functions;

/// <summary>The shuffle: throws every item up and aside, so that hidden ones come to light, and ends when they have landed.</summary>
public sealed class Agitator(Func<IReadOnlyCollection<Entity>> getEntityCollection) : AsyncFunction
{
    private const float Force = 400;
    private const float LeastUpwards = 0.6f;
    private const float Duration = 2;

    /// <summary>Thrown farther, no more of the hidden items come to light, but more are buried in heaps along the walls.</summary>
    private const float MostSideways = 0.6f;

    private static float Sideways => Rng.Float(-MostSideways, MostSideways);

    protected override async Task Run(CancellationToken token)
    {
        foreach (var entity in getEntityCollection())
            if (entity.TryGetComponent(out Body? body))
                body.AddForce(new Vector3(Sideways, Rng.Float(LeastUpwards, 1), Sideways) * Force);

        await Wait.Seconds(Duration, token);
        PlayBox.CheckModelLimit(getEntityCollection());
    }
}
