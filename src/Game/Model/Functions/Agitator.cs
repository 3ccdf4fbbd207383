using Vantrel.Game.Model.Entities;

namespace Vantrel.Game.Model.Functions;

/// <summary>The shuffle: makes every item hop, and ends when they have landed.</summary>
public sealed class Agitator(Func<IReadOnlyCollection<Entity>> getEntityCollection) : AsyncFunction
{
    private const float Force = 400;
    private const float Sideways = 0.15f;
    private const float LeastUpwards = 0.6f;
    private const float Duration = 2;

    protected override async Task Run(CancellationToken token)
    {
        foreach (var entity in getEntityCollection())
            if (entity.TryGetComponent(out Body? body))
                body.AddForce(new Vector3(Rng.Float(-Sideways, Sideways), Rng.Float(LeastUpwards, 1), 0) * Force);

        await Wait.Seconds(Duration, token);
        PlayBox.CheckModelLimit(getEntityCollection());
    }
}
