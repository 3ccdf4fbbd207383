/*
 * Builds the button of a prop and the animations for unlocking it. The button's face carries the
 * icon and three marks for the amount, the plus and the free use, and a grey cover with a padlock
 * lies over it all. The returned PropsButton holds the handles for switching between these looks.
 * The timelines find their targets by node name below the node that holds their StatePlayer, so
 * renaming a part means changing its timeline too.
 */
using Vantrel.Content.Effects;
using Vantrel.Game.Core.Widgets.Boosters;

namespace Vantrel.Content.Views.InLevel;

/// <summary>The look of a prop's button: a blue plate with the icon and a badge, under a grey one with a lock.</summary>
internal static class PropButton
{
    private const float Width = 240;
    private const float Height = 112;
    private const float Radius = 38;

    /// <summary>PropsButton sets font sizes that are meant for a larger badge, so the badge is built large and scaled down.</summary>
    private const float BadgeScale = 0.6f;

    /// <summary>The outline stays within the button, which has little room between the slot bar and the banner.</summary>
    private static readonly Edges _inset = new(Painting.Outline);

    /// <summary>
    /// The shared middle of the three marks, 224, 70, near the button's lower right corner. As they
    /// cover one another, all of them start hidden.
    /// </summary>
    private static readonly Vector2 _badge = new(Width - 16, Height - 42);

    public static PropsButton Build(Node parent, string item, string unlockLevel, float x, float y)
    {
        var button = parent.Part(item, x, y, Width, Height).Add(new KitButton(new PlateShape(Tone.Blue, Radius)));
        button.Plate!.Rect.Stretch(_inset);
        var prop = button.Face.Overlay("Prop");
        // Added before the icon, so the sparks lie behind it, and inactive until needed.
        var sparks = prop.AddEffect("Effects/FreeUse", active: false).Node;
        var icon = prop.Icon(item, Width / 2, 51, 80);
        var amount = prop.Badge("0", _badge.X, _badge.Y, 74);
        amount.Ground.Hidden().Node.LocalScale = new Vector3(BadgeScale);
        var plus = prop.SignBadge("Plus", _badge.X, _badge.Y, 66).Hidden();
        // The name is what the Appearing timeline looks for.
        var free = prop.Tag("Free", _badge.X, _badge.Y, 116, 54, Tone.Gold).Ground.Named("Free").Hidden();
        prop.Add(new StatePlayer { States = [Appearing(free.Node), Settling()] });
        var cover = AddCover(button.Node, unlockLevel);
        return new PropsButton
        {
            Button = button,
            IconImage = icon,
            AmountText = amount.Text,
            AmountImage = amount.Ground,
            Increase = plus,
            LockImage = cover,
            LockObj = cover.Node.Parent!,
            PropObj = prop,
            FreeBtn = free.Node,
            FreeEffect = sparks,
        };
    }

    /// <summary>
    /// Returns the plate and not the whole cover, whose node the caller reaches as the plate's
    /// parent. The plate is stretched by the same inset as the blue one, so that no blue shows
    /// around it.
    /// </summary>
    private static Image AddCover(Node button, string unlockLevel)
    {
        var whole = button.Overlay("Lock").Hidden();
        var cover = whole.Plate(Width / 2, Height / 2, Width, Height, Tone.Grey, Radius);
        cover.Rect.Stretch(_inset);
        cover.Node.Label(unlockLevel, 151, 46, 40, Tone.Grey);
        whole.Padlock(64, 50, 70);
        whole.Add(new StatePlayer { States = [Opening()] });
        return cover;
    }

    /// <summary>
    /// The level's text fades first, while the padlock grows and moves inwards. It shakes until
    /// 0.45, its shackle opens by 0.6, and from 0.7 it tips over and drops away, fading as the
    /// plate does. The last keys are at 1, so LockSeconds must not be shorter than that.
    /// </summary>
    private static Timeline Opening() => new Timeline(PropLook.LockOpens, PropLook.LockSeconds)
        .On("Padlock").Scale((0, 1), (0.25f, 1.7f, Ease.OutBack))
        .Angle((0.15f, 0), (0.22f, 12), (0.3f, -12), (0.38f, 8), (0.45f, 0), (0.7f, 0), (1, -25))
        .OffsetX((0, 0), (0.25f, 60, Ease.OutQuad))
        .OffsetY((0, 0), (0.25f, 24, Ease.OutQuad), (0.7f, 24), (1, -70, Ease.InQuad))
        .Alpha((0.75f, 1), (1, 0))
        .On("Padlock/Shackle").OffsetY((0.45f, 0), (0.6f, 16, Ease.OutBack))
        .On("Plate/Label").Alpha((0, 1), (0.15f, 0))
        .On("Plate").Alpha((0.6f, 1), (0.95f, 0));

    /// <summary>
    /// The icon swells to 1.35 by 0.25 s and then settles to 1. At that peak the free mark is
    /// switched on, which scaling alone wouldn't do for a hidden node, and grows from 0.
    /// </summary>
    private static Timeline Appearing(Node free) => new Timeline(PropLook.PropAppears, 0.5f)
        .On("Icon").Scale((0, 0), (0.25f, 1.35f, Ease.OutQuad), (0.5f, 1, Ease.OutBack))
        .Call(0.25f, () => free.SetActive(true))
        .On("Free").Scale((0.25f, 0), (0.5f, 1, Ease.OutBack));

    /// <summary>
    /// A short dip of the icon to 0.8 and back, which begins and ends at full size and so can
    /// follow any state that leaves it at 1.
    /// </summary>
    private static Timeline Settling() => new Timeline(PropLook.PropSettles, 0.25f)
        .On("Icon").Scale((0, 1), (0.1f, 0.8f), (0.25f, 1, Ease.OutBack));
}
