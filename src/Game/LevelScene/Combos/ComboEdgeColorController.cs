namespace Vantrel.Game.LevelScene.Combos;

/// <summary>Announces a colour at certain combo counts.</summary>
public sealed class ComboEdgeColorController : Component
{
    public IReadOnlyDictionary<int, Color> Colors { get; set; } = new Dictionary<int, Color>();
    public GameEvent<Color> OnColorChangeEvent { get; } = new();

    public void OnComboChange(int comboValue)
    {
        if (Colors.TryGetValue(comboValue, out var color))
            OnColorChangeEvent.Invoke(color);
    }
}
