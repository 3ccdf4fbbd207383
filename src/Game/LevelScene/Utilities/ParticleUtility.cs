namespace Vantrel.Game.LevelScene.Utilities;

/// <summary>Plays effects that are too rare to be pooled.</summary>
public static class ParticleUtility
{
    /// <summary>The template needs its particle system on the root. Cancelling releases the effect at once.</summary>
    public static async Task PlayAndReleaseAsync(
        string address, float duration, Action<Particles>? beforePlay = null, CancellationToken cancellationToken = default)
    {
        var instance = Assets.Instantiate(address);
        if (instance.Get<Particles>() is not { } particles)
            return;

        beforePlay?.Invoke(particles);
        particles.Play();
        await Wait.Seconds(duration, cancellationToken).Quiet();
        Assets.Release(instance);
    }
}
