namespace Vantrel.Game.Boosters.Visuals.Parts;

/// <summary>Fits the frost's border to the view.</summary>
public sealed class FrozenParticleSizeAdapt : Component
{
    /// <summary>The design units at the bottom that stay free.</summary>
    public float BottomDistance { get; set; }

    public float ParticleScale { get; set; } = Particles.NormalScale;

    protected override void OnStart() => CalculationSize();

    public void CalculationSize()
    {
        var size = CanvasMetrics.Current.CanvasSize - new Vector2(0, BottomDistance);
        foreach (var system in Node.AllBelow<Particles>().Where(system => system.StartSizePerAxis != null))
            system.StartSizePerAxis = size / ParticleScale;
    }
}
