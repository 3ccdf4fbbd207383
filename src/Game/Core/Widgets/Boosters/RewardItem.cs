/*
 * Shows one reward as a plate, an icon and a "+n" text, and builds the tweens that bring it in,
 * count it up and move it onto another entry. SetSprite and SetValue fill it, and the animation
 * methods hand their sequences back to the caller. Debut and DoMove both walk Parts, so its order
 * decides the stagger of the one and the pairing of the other.
 */
namespace Vantrel.Game.Core.Widgets.Boosters;

/// <summary>One entry of a reward: a plate, the item's icon and "+n".</summary>
public sealed class RewardItem : IResettable
{
    private const float PopSeconds = 0.15f;
    private const float PopStagger = 0.1f;
    private const float SwellSeconds = 0.1f;
    private const float SecondsPerCount = 0.05f;

    public required Node Root { get; init; }

    public required Image BackgroundImage { get; init; }

    public required Image ItemImage { get; init; }

    public required Text ValueText { get; init; }

    /// <summary>Where a flight of this reward starts.</summary>
    public Vector3 Position => ItemImage.Node.Position;

    public Vector2 RectSizeDelta => ItemImage.Rect.Size;

    private Graphic[] Parts => [BackgroundImage, ItemImage, ValueText];

    public void SetActive(bool active) => Root.SetActive(active);

    public void SetSprite(Sprite? sprite)
    {
        ItemImage.Sprite = sprite;
        // Needed after Reset, which leaves the icon disabled.
        ItemImage.Enabled = true;
    }

    public void SetValue(int value) => ValueText.Value = $"+{value}";

    /// <summary>Plate, icon and text pop in one after the other.</summary>
    public Sequence Debut()
    {
        var sequence = Tweens.Sequence();
        foreach (var (index, part) in Parts.Index())
        {
            // Part i starts at i * 0.1 s, swells to 1.1 by 0.15 s later and settles from (i + 1) *
            // 0.15 s. The text, i = 2, swells from 0.2 to 0.35 s and settles from 0.45 to 0.6 s.
            part.Alpha = 0;
            part.Node.LocalScale = new Vector3(0.5f);
            sequence.Insert(index * PopStagger, part.FadeTo(1, PopSeconds))
                .Insert(index * PopStagger, part.Node.ScaleTo(1.1f, PopSeconds))
                .Insert((index + 1) * PopSeconds, part.Node.ScaleTo(1, PopSeconds));
        }

        Root.SetActive(true);
        return sequence;
    }

    /// <summary>
    /// The count takes 0.05 s a step: from 3 to 7 it runs 0.2 s, or 0.4 s with both swells.
    /// </summary>
    public Sequence DoValueChange(int from, int to) => Tweens.Sequence()
        .Append(ValueText.Node.ScaleTo(1.2f, SwellSeconds))
        .Append(Tweens.To(from, to, (to - from) * SecondsPerCount, SetValue))
        .Append(ValueText.Node.ScaleTo(1, SwellSeconds));

    /// <summary>Moves and resizes every part onto that of another entry.</summary>
    public Sequence DoMove(RewardItem item, float duration)
    {
        var sequence = Tweens.Sequence();
        foreach (var (part, goal) in Parts.Zip(item.Parts))
            sequence.Join(part.Node.MoveTo(goal.Node.Position, duration)).Join(part.Rect.SizeTo(goal.Rect.Size, duration));
        return sequence.Join(ValueText.FontSizeTo(item.ValueText.FontSize, duration));
    }

    /// <summary>
    /// Sprite, value and the root's active state stay as they were.
    /// </summary>
    public void Reset() => ItemImage.Enabled = false;
}
