/*
 * Rents a text from the pool, colours its sparks and writes the count in the sprites of its level,
 * then returns it after TextDuration, or at once on a cancel.
 */
using Vantrel.Game.Core.Widgets;
using Vantrel.Game.LevelScene.Pooling;

namespace Vantrel.Game.LevelScene.Combos;

/// <summary>Floating combo counts, written in picture letters.</summary>
public sealed class ComboTextShooter : PoolOwner<ComboTextColorChanger>
{
    private readonly Dictionary<Node, Text> _labels = [];

    public float TextDuration { get; set; }

    public void Fire(int comboValue, int level)
    {
        var instance = ObjectPool.Rent();
        var node = instance.Node;
        node.SetAsLastSibling();
        instance.ChangeColor(level);
        if (!_labels.TryGetValue(node, out var label))
            _labels[node] = label = node.GetBelow<Text>()!;
        label.Value = GetComboText(comboValue, level);
        ReturnAfter(instance, TextDuration).Detach();
    }

    /// <summary>
    /// For 12 at level 1 the letters become the sprites Combo_X_1, Combo_1_1 and Combo_2_1, with
    /// the space kept plain.
    /// </summary>
    public static string GetComboText(int combo, int level) =>
        string.Concat($"X {combo}".Select(letter => letter == ' ' ? " " : SpriteText.ToRichText($"Combo_{letter}_{level}")));

    public void CancelFiredComboText() => ReturnAllNow();
}
