/*
 * Builds the button that covers a well until the extra slot is opened, and hands its parts to the
 * behaviours that run it. AddTo puts the trail's anchor and the slot adder on the well itself, and
 * the button on a cover above it, so the well remains when the cover is dismissed. A click goes
 * from the button to the adder, which owns the dismissal animation. Appearing, unlocking and
 * dismissing are separate timelines, each played by a state player on the node it changes.
 */
using Vantrel.Content.Effects;
using Vantrel.Game.Core;
using Vantrel.Game.Core.Channels;
using Vantrel.Game.Core.Widgets.Boosters;
using Vantrel.Game.LevelScene.Slots;
using Vantrel.Game.Logic;
using Vantrel.Game.Session.Flights;

namespace Vantrel.Content.Stages.Level;

/// <summary>The green plus that covers the eighth well, with its count, its lock and the sparks of its free use.</summary>
internal static class ExtraSlotButton
{
    private const float Size = SlotBar.WellSize - 4;
    private const float Middle = SlotBar.WellSize / 2;
    private const float DismissSeconds = 0.35f;

    // PropsButton sets font sizes that are meant for a far larger badge, so the badge is built large and scaled down.
    private const float BadgeScale = 0.48f;
    /// <summary>
    /// Badge and coin offer share this place, because the one stands in for the other.
    /// </summary>
    private const float BadgeX = 98;
    private const float BadgeY = 6;

    public static void AddTo(Node well, Node flights)
    {
        // The BoxAdderPresenter of the skills aims its trail at this anchor.
        well.Add(new TransformAnchorProvider { RuntimeAnchor = CoreAssets.ExtraSlotTrailEnd });
        var cover = well.Overlay("ExtraSlot");
        var look = BuildButton(cover.Overlay("Cover"));
        // The dismissal player starts disabled, so the cover does not shrink away as soon as the
        // scene opens.
        var adder = well.Add(new CollectionSlotAdderBehaviour
        {
            BoxAdderCommand = LevelAssets.BoxAdderCommand,
            ExtraSlot = cover.Add(new StatePlayer { States = [Dismissal()], Enabled = false }),
            BoxAdderPropsBtn = look,
            BoxAdderCollect = new PropsCollect { Parent = flights, Target = look.Button.Node, EndSizeDelta = new Vector2(Size) },
        });
        look.Button.OnClick(adder.OnBoxAdderClick);
    }

    /// <summary>
    /// The cover swells to 1.25 by 0.12 s, then shrinks to nothing at 0.35 s. Its active span
    /// closes 0.01 s earlier, at 0.34 s, so that the switch still falls inside the timeline. The
    /// path needs the child name Cover from AddTo.
    /// </summary>
    private static Timeline Dismissal() => new Timeline(CollectionSlotAdderBehaviour.DismissState, DismissSeconds).On("Cover")
        .Scale((0, 1), (0.12f, 1.25f, Ease.OutQuad), (DismissSeconds, 0, Ease.InQuad))
        .Active(0, DismissSeconds - 0.01f);

    private static PropsButton BuildButton(Node cover)
    {
        var button = cover.Part("BoxAdder", Middle, Middle, Size, Size).Add(new KitButton(new PlateShape(Tone.Green, 26, 11))).NeverGrey();
        var prop = button.Face.Overlay("Prop");
        var icon = prop.Icon("Plus", Size / 2, Size / 2 - 5, 74, shadow: false);
        var sparks = AddSparks(prop);
        var amount = prop.Badge("0", BadgeX, BadgeY, 74);
        // Built at 74 and scaled by 0.48, the badge shows at about 35.5.
        amount.Node.LocalScale = new Vector3(BadgeScale);
        var offer = prop.Icon("GoldCoins", BadgeX, BadgeY, 60, shadow: false).Named("Offer");
        // Hidden until the Appearance timeline switches it on at its first moment.
        var free = prop.Badge("Free", Size / 2, -8, 32, Tone.Gold).Node.Hidden();
        prop.Add(new StatePlayer { States = [Appearance(icon.Node, free)] });
        // Comes after the button on the same parent, so that the plate lies over it. What is
        // returned is the whole plate, so PropsButton's lock includes the blocker and the level
        // label.
        var padlock = BuildLock(cover);
        return new PropsButton
        {
            Button = button,
            IconImage = icon,
            AmountImage = amount.Ground,
            AmountText = amount.Text,
            Increase = offer,
            PropObj = prop,
            LockImage = padlock,
            LockObj = padlock.Node,
            FreeBtn = free,
            FreeEffect = sparks,
        };
    }

    private static Timeline Appearance(Node icon, Node free) => new Timeline(PropLook.PropAppears, 0.5f)
        .On(icon).Scale((0, 0), (0.35f, 1, Ease.OutBack))
        .On(free).Signal(0, badge => badge.SetActive(true)).Scale((0.15f, 0), (0.5f, 1, Ease.OutBack));

    /// <summary>Builds the grey plate with the lock, which lies over the button and keeps taps from it.</summary>
    private static Image BuildLock(Node cover)
    {
        var plate = cover.Image(new PlateShape(Tone.Grey, 26, 11), Middle, Middle, Size, Size).Named("Locked");
        plate.Node.Add(new Blocker());
        var padlock = plate.Node.Padlock(Size / 2, 38, 64);
        plate.Node.Label($"Lv.{UnlockLevels.BoxAdder}", Size / 2, 85, 32, Tone.Grey).Slim();
        // The padlock must have a child named Shackle: the result of Find is used without a null
        // check.
        plate.Node.Add(new StatePlayer { States = [Opening(padlock, padlock.Find("Shackle")!)] });
        return plate;
    }

    /// <summary>
    /// The padlock swells and shakes until 0.45 s, then the shackle lifts, and from 0.75 s the
    /// plate fades. LockSeconds therefore has to be longer than 0.75. The last signal switches the
    /// plate off, and with it the blocker that kept taps from the button.
    /// </summary>
    private static Timeline Opening(Node padlock, Node shackle) => new Timeline(PropLook.LockOpens, PropLook.LockSeconds)
        .On(padlock).Scale((0, 1), (0.25f, 1.5f, Ease.OutBack)).Angle((0.1f, 0), (0.18f, 12), (0.28f, -12), (0.38f, 8), (0.45f, 0))
        .On(shackle).OffsetY((0.45f, 0), (0.6f, 12, Ease.OutBack))
        .On("").Alpha((0.75f, 1), (PropLook.LockSeconds, 0)).Signal(PropLook.LockSeconds, plate => plate.SetActive(false));

    private static Node AddSparks(Node prop)
    {
        var sparks = prop.AddEffect("Effects/FreeUse", active: false).Node;
        foreach (var system in sparks.AllBelow<Particles>())
        {
            // Stretches the sparks to reach 4 beyond half the button's size, so they follow when
            // the well's size changes.
            system.Style = system.Style with { Stretch = new Vector2(Size / 2 + 4) };
            system.StartSize = 0.55f;
        }
        return sparks;
    }
}
