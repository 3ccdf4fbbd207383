/*
 * Swaps the sprite of the combo bar's fill at listed counts and takes the swap back when the combo
 * falls below 2; counts in between keep the present sprite.
 */
using Vantrel.Game.Core.Channels;

namespace Vantrel.Game.LevelScene.Combos;

/// <summary>Gives the combo bar's fill another look at certain combo counts.</summary>
public sealed class ComboProgressSpriteController : Component
{
    private Image? _comboProgressImage;

    public required TransformAnchor ComboProgressTransformAnchor { get; set; }
    public List<SpriteMap> SpriteMaps { get; set; } = [];

    public void OnComboChange(int comboValue)
    {
        if (ComboThresholds.NeedReset(comboValue))
            ClearOverrideSprite();
        else if (SpriteMaps.Find(map => map.ComboValue == comboValue) is { Sprite: { } sprite })
            SetOverrideSprite(sprite);
    }

    public void SetOverrideSprite(Sprite sprite)
    {
        // Looked up at the first swap and then kept. While the anchor holds nothing, the swap is
        // dropped and the next one looks again.
        _comboProgressImage ??= ComboProgressTransformAnchor.Value?.Get<Image>();
        _comboProgressImage?.OverrideSprite = sprite;
    }

    public void ClearOverrideSprite() => _comboProgressImage?.OverrideSprite = null;

    public sealed record SpriteMap(Sprite? Sprite, int ComboValue);
}
