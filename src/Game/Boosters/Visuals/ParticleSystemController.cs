namespace Vantrel.Game.Boosters.Visuals;

/// <summary>Pauses the particles on and below its node, and with them the time of whoever waits for the effect.</summary>
public sealed class ParticleSystemController : Component
{
    public bool IsPaused { get; private set; }

    public Task WaiForDuration(float duration, CancellationToken cancellationToken) =>
        this.Run(WaitForDuration(duration)).End(cancellationToken);

    public System.Collections.IEnumerator WaitForDuration(float duration)
    {
        for (var remaining = duration; remaining > 0; remaining -= IsPaused ? 0 : Clock.Delta)
            yield return null;
    }

    public void Pause()
    {
        IsPaused = true;
        Node.AllBelow<Particles>().ForEach(system => system.Pause(withChildren: false));
    }

    public void Unpause()
    {
        IsPaused = false;
        Node.AllBelow<Particles>().ForEach(system => system.Resume(withChildren: false));
    }
}
