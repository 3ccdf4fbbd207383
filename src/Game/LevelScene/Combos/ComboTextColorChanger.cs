namespace Vantrel.Game.LevelScene.Combos;

/// <summary>Gives the sparks round a floating combo count the colours of its level.</summary>
public sealed class ComboTextColorChanger : Component
{
    public IReadOnlyList<Particles> ParticleSystems { get; set; } = [];
    public List<ColorMap> ColorMaps { get; set; } = [];

    public void ChangeColor(int level)
    {
        foreach (var (system, color) in ParticleSystems.Zip(ColorMaps.Find(map => map.Level == level)?.Colors ?? []))
            system.StartColor = color;
    }

    /// <summary>The colours of the systems, in their order.</summary>
    public sealed record ColorMap(int Level, params Color[] Colors);
}
