using Vantrel.Game.Core.Anchors;

namespace Vantrel.Game.LevelScene.Combos;

/// <summary>Gives the combo bar's fill another look at certain combo counts.</summary>
public sealed class ComboProgressSpriteController : Component
{
    private Image? _comboProgressImage;

    public required TransformAnchor ComboProgressTransformAnchor { get; set; }
    public IReadOnlyDictionary<int, Sprite> SpriteMaps { get; set; } = new Dictionary<int, Sprite>();

    public void OnComboChange(int comboValue)
    {
        if (ComboThresholds.IsNoCombo(comboValue))
            _comboProgressImage?.OverrideSprite = null;
        else if (SpriteMaps.TryGetValue(comboValue, out var sprite))
            (_comboProgressImage ??= ComboProgressTransformAnchor.Value?.Get<Image>())?.OverrideSprite = sprite;
    }
}
