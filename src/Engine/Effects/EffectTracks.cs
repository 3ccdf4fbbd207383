namespace Vantrel.Engine.Effects;

/// <summary>How a timeline starts particles.</summary>
public static class EffectTracks
{
    /// <summary>Switches the node on and starts its effect.</summary>
    public static Timeline Burst(this Timeline timeline, float time) =>
        timeline.Signal(time, static node => node.SetActive(true)).Signal<Particles>(time, static particles => particles.Play());
}
