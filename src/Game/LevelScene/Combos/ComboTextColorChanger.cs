namespace Vantrel.Game.LevelScene.Combos;

/// <summary>Gives the sparks round a floating combo count the colours of its level.</summary>
public sealed class ComboTextColorChanger : Component
{
    public IReadOnlyList<Particles> ParticleSystems { get; set; } = [];

    /// <summary>For each level, the colours of the systems in their order.</summary>
    public IReadOnlyList<Color[]> ColorMaps { get; set; } = [];

    public void ChangeColor(int level)
    {
        foreach (var (system, color) in ParticleSystems.Zip(ColorMaps.ElementAtOrDefault(level) ?? []))
            system.StartColor = color;
    }
}
