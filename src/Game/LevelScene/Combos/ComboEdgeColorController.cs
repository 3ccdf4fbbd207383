/*
 * Looks up each combo count among the configured pairs and raises the event with the first match's
 * colour; a count without a pair raises nothing.
 */
namespace Vantrel.Game.LevelScene.Combos;

/// <summary>Announces a colour at certain combo counts.</summary>
public sealed class ComboEdgeColorController : Component
{
    public List<ColorMap> Colors { get; set; } = [];
    public GameEvent<Color> OnColorChangeEvent { get; } = new();

    public void OnComboChange(int comboValue)
    {
        if (Colors.Find(map => map.ComboValue == comboValue) is { } found)
            OnColorChangeEvent.Invoke(found.Color);
    }

    public sealed record ColorMap(Color Color, int ComboValue);
}
