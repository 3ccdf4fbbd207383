/*
 * Builds a booster's slot and keeps its plate in step with whether the booster is chosen. Build
 * makes the button, has BuildGroove and AddLock fill it with icon, badges and lock, and returns a
 * BoosterSlot that ties these to the command and to the collecting flight. The component itself
 * stays on the button and reads the groove's selection on each update. The two timelines wait in
 * state players under names from PropLook and find their nodes by name, so renaming a node breaks
 * its animation.
 */
using Vantrel.Game.Core.Channels;
using Vantrel.Game.Core.Widgets.Boosters;
using Vantrel.Game.Screens.LevelStart;
using Vantrel.Game.Session.Flights;

namespace Vantrel.Content.Views.Home;

/// <summary>The look of a booster's slot: a white plate that turns gold while it is chosen, under a grey one with a lock.</summary>
internal sealed class BoosterSlotLook(PropGroove groove, Image plate, Text caption) : Component
{
    private const float Side = 336;
    private const float Middle = Side / 2;

    /// <summary>PropGroove sets font sizes that are meant for a larger badge, so the badge is built large and scaled down.</summary>
    private const float BadgeScale = 0.6f;

    /// <summary>
    /// Also the base of the chosen and the locked plate, so a change of its shape carries over to
    /// both.
    /// </summary>
    private static readonly PlateShape _plain = new(Tone.Milk, 56, 14);
    private static readonly PlateShape _chosen = _plain with { Tone = Tone.Gold };
    private static readonly Vector2 _corner = new(Side - 22, 14);

    public static BoosterSlot Build(Node panel, BoosterKind kind, string title, ScriptableCommand command, float x, float y)
    {
        var button = panel.Part(title, x, y, Side, Side).Add(new KitButton(_plain)).NeverGrey();
        var groove = BuildGroove(button, kind);
        // The caption starts in Tone.Milk, the tone of the plain plate, so the two agree before
        // the first change of selection.
        button.Node.Add(new BoosterSlotLook(groove, button.Plate!, button.Face.Label(title, Middle, 282, 42, Tone.Milk)));
        return new BoosterSlot(kind)
        {
            Button = button,
            Command = command,
            Groove = groove,
            Collect = new PropsCollect
            {
                Parent = panel.Parent!,
                Target = groove.IconImage.Node,
                EndSizeDelta = groove.IconImage.Rect.Size,
            },
        };
    }

    private static PropGroove BuildGroove(KitButton button, BoosterKind kind)
    {
        var prop = button.Face.Overlay("Prop");
        prop.Add(new StatePlayer { States = [Appearing()] });
        var icon = prop.Icon(kind.Name, Middle, 136, 214);
        // The badges hang from one node in the top right corner, at (314, 14), so that Appearing
        // can scale them together about that corner.
        var badges = prop.Part("Badges", _corner.X, _corner.Y);
        var amount = badges.Badge("0", 0, 0, 80);
        amount.Node.LocalScale = new Vector3(BadgeScale);
        return new PropGroove
        {
            PropObj = prop,
            IconImage = icon,
            AmountImage = amount.Ground,
            AmountText = amount.Text,
            AddImage = badges.SignBadge("Plus", 0, 0, 76),
            SelectImage = badges.SignBadge("Check", 0, 0, 92).Hidden(),
            LockObj = AddLock(button.Node, kind.UnlockLevel),
        };
    }

    private static Node AddLock(Node button, int level)
    {
        var whole = button.Overlay("Lock").Hidden();
        var lockedPlate = whole.Image(_plain with { Tone = Tone.Grey }, Middle, Middle, Side, Side).Named("Plate").Node;
        // The label is a child of the plate, so that it belongs to the part that fades when the
        // lock opens.
        lockedPlate.Label($"Lv.{level}", Middle, 266, 56, Tone.Grey);
        whole.Padlock(Middle, 126, 170);
        whole.Add(new StatePlayer { States = [Opening()] });
        return whole;
    }

    /// <summary>
    /// The padlock swells and shakes until 0.45, the shackle springs up by 0.6, then the plate
    /// fades while the padlock tilts, drops and vanishes by 1. The last keys stand at 1, so
    /// PropLook.LockSeconds has to leave room for them.
    /// </summary>
    private static Timeline Opening() => new Timeline(PropLook.LockOpens, PropLook.LockSeconds)
        .On("Padlock").Scale((0, 1), (0.25f, 1.3f, Ease.OutBack))
        .Angle((0.15f, 0), (0.22f, 12), (0.3f, -12), (0.38f, 8), (0.45f, 0), (0.7f, 0), (1, -25))
        .OffsetY((0.7f, 0), (1, -150, Ease.InQuad)).Alpha((0.75f, 1), (1, 0))
        .On("Padlock/Shackle").OffsetY((0.45f, 0), (0.6f, 30, Ease.OutBack))
        .On("Plate").Alpha((0.6f, 1), (0.95f, 0));

    /// <summary>
    /// The icon pops up first and wobbles; the badges follow at 0.4, before it has settled. The
    /// last key falls on the full length of 0.9.
    /// </summary>
    private static Timeline Appearing() => new Timeline(PropLook.PropAppears, 0.9f)
        .On("Icon").Scale((0, 0), (0.3f, 1.3f, Ease.OutQuad), (0.6f, 1, Ease.OutBack))
        .Angle((0.3f, 0), (0.45f, 8), (0.6f, -6), (0.75f, 3), (0.9f, 0))
        .On("Badges").Scale((0.4f, 0), (0.7f, 1, Ease.OutBack));

    /// <summary>
    /// Applies the selection at once, so that a booster that is already chosen does not begin on
    /// the plain plate.
    /// </summary>
    protected override void OnStart() => OnUpdate();

    protected override void OnUpdate()
    {
        var shape = groove.IsSelected ? _chosen : _plain;
        // Comparing references is enough because the plate switches between two shared shapes. It
        // also limits the assignments below to real changes, although this runs on each update.
        if (!ReferenceEquals(plate.Sprite, shape))
        {
            plate.Sprite = shape;
            caption.OutlineColor = shape.Tone.Line;
        }
    }
}
