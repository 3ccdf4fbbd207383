using Vantrel.Game.Model.Entities;

namespace Vantrel.Game.Model.Functions;

/// <summary>The shuffle: throws every item up and to some side, so that hidden ones come to light, and ends when they have landed.</summary>
public sealed class Agitator(Func<IReadOnlyCollection<Entity>> getEntityCollection) : AsyncFunction
{
    private const float Force = 400;
    private const float LeastUpwards = 0.6f;
    private const float Duration = 2;

    protected override async Task Run(CancellationToken token)
    {
        foreach (var entity in getEntityCollection())
            if (entity.TryGetComponent(out Body? body))
                body.AddForce(new Vector3(Rng.Float(-1, 1), Rng.Float(LeastUpwards, 1), Rng.Float(-1, 1)) * Force);

        await Wait.Seconds(Duration, token);
        PlayBox.CheckModelLimit(getEntityCollection());
    }
}
