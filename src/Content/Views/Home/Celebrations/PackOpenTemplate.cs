/*
 * Builds the pack celebration as three timelines held by one view: show, open and collect. The
 * constructor lays out the nodes first, because the timelines take them. The two overlay buttons
 * raise shared events rather than calling the view, and HomeCelebrations gives the same events to
 * the step's controller. The items, their glows and PackStages.Places share one index, and the
 * collect timeline completes the step at its end.
 */
using Vantrel.Content.Sounds;
using Vantrel.Content.Views.Figures;
using Vantrel.Game.Home.Celebrations;
using Vantrel.Game.Screens.PackItems;

namespace Vantrel.Content.Views.Home.Celebrations;

/// <summary>
/// The gift pack comes to the middle of the screen and falls open at a tap.
/// At a second tap, its eight items gather in the pack icon.
/// </summary>
internal sealed class PackOpenTemplate
{
    private const float PackY = 930;
    private const float PackSize = 640;
    private const float HintY = 1560;

    private readonly Node _night;
    private readonly Node _rays;
    private readonly GiftPackFigure _pack;
    private readonly Image[] _items;
    private readonly Node[] _glows;
    private readonly Node _heading;
    private readonly Text _openHint;
    private readonly Node _continueHint;

    private PackOpenTemplate(Node root)
    {
        _night = root.AsCelebration().Night();
        _rays = root.Overlay("Shine");
        _rays.Rays(540, PackY, 1700, 12).Tinted(Tone.Violet.Top);
        _rays.Halo(540, PackY, 420, 420, Tone.Violet.Bottom, 110);
        _pack = new GiftPackFigure(root, 540, PackY, PackSize);
        // Places are measured from (540, 960) with y upwards, while node positions have y
        // downwards: a place of (100, 200) gives (640, 760). The items below use the same sum, so
        // each glow stays with its item.
        _glows =
        [
            .. PackStages.Places.Select(place => root.Halo(540 + place.X, 960 - place.Y, 210, 210, Palette.White(0.45f), 36).Node.Hidden()),
        ];
        _items = [.. PackStages.Places.Select(place => root.Image(null, 540 + place.X, 960 - place.Y, 240, 240).Named("Item").Faded(0))];
        root.Add(new PackItemMonitor
        {
            PackItems = _items,
            Channel = CelebrationAssets.PackItems,
            RenderImage = root.Overlay("Models").Add(new RawImage()),
        });

        _heading = root.Ribbon("New pack!", 540, 300, 740, 132, Tone.Pink).Node.Hidden();
        _openHint = root.Title("Tap to open", 540, HintY, 74);
        _continueHint = root.Title("Tap to continue", 540, HintY, 74).Node.Hidden();
    }

    public static void Build(Node root)
    {
        var template = new PackOpenTemplate(root);
        var timelines = new Node("Timeline", root);
        root.Add(new PackOpenCongratulationView
        {
            ItemImages = template._items,
            PackShowAnimation = timelines.Animation(template.Show(root)),
            PackOpenAnimation = timelines.Animation(template.Open()),
            PackCollectAnimation = timelines.Animation(template.Collect()),
            TapToOpen = root.Overlay("TapToOpen").Add(new Button()).OnClick(CelebrationAssets.PackTapToOpen.Raise),
            TapToContinue = root.Overlay("TapToContinue").Add(new Button()).OnClick(CelebrationAssets.PackTapToContinue.Raise),
            TapToOpenText = template._openHint,
            GraphicRaycaster = root.Require<Group>(),
        });
    }

    /// <summary>
    /// The signals find the view on the root by its type, as it is not yet added when this timeline
    /// is built. The pack starts at the place and size of its icon and arrives by 0.6. The loop
    /// returns to 0.9, past the flight and both signals, where the hint has scale 1 as it does at
    /// 2.1.
    /// </summary>
    private Timeline Show(Node root) => new Timeline("Show", 2.6f)
        .On(root).Signal<PackOpenCongratulationView>(0, view => view.OnPackOpenShow())
        .Signal<PackOpenCongratulationView>(0.6f, view => view.OnPackOpenShowFinished())
        .Sound(0, "Swish")
        .On(_night).Alpha((0, 0), (0.3f, 1))
        .On(_rays).Alpha((0.3f, 0), (0.7f, 1))
        .On(_pack.Node).OffsetX((0, PackBar.IconPlace.X - 540), (0.5f, 0, Ease.OutCubic))
        .OffsetY((0, PackY - PackBar.IconPlace.Y), (0.5f, 0, Ease.OutBack))
        .Scale((0, PackBar.IconSize / PackSize), (0.6f, 1, Ease.OutBack))
        .On(_openHint.Node).Alpha((0.6f, 0), (0.8f, 1)).Scale((0.9f, 1), (1.5f, 1.08f, Ease.InOutSine), (2.1f, 1, Ease.InOutSine))
        .Nest(0.9f, _pack.Wobbling()).Loop(2.1f, 2.5f, backTo: 0.9f);

    private Timeline Open() => new Timeline("Open", 1.6f)
        .On(_openHint.Node).Inactive()
        .Nest(0, _pack.Opening())
        .Each(_items.Length, PopOut)
        .On(_heading).Active(1).PopUp(1)
        .On(_continueHint).Active(1.4f).Alpha((1.4f, 0), (1.6f, 1));

    private void PopOut(Timeline timeline, int index)
    {
        // The last of the eight items starts at 0.96 and lands at 1.31, and its glow is full at
        // 1.46, inside the timeline's 1.6.
        var start = 0.4f + 0.08f * index;
        var place = PackStages.Places[index];
        var end = start + 0.35f;
        // Undoing the place brings each item to one common point, 80 below (540, 960): for the
        // place (100, 200) the first offset is (-100, -280).
        timeline.On(_items[index].Node).Alpha((start, 0), (start + 0.05f, 1)).Scale((start, 0.2f), (end, 1, Ease.OutBack))
            .OffsetX((start, -place.X), (end, 0, Ease.OutCubic)).OffsetY((start, -place.Y - 80), (end, 0, Ease.OutBack))
            .On(_glows[index]).Active(end - 0.15f).Scale((end - 0.15f, 0), (end + 0.15f, 1, Ease.OutQuad));
    }

    private Timeline Collect() => new Timeline("Collect", 1)
        .On(_continueHint).Inactive()
        .On(_heading).Scale((0, 1), (0.25f, 0, Ease.InBack))
        .On(_rays).Alpha((0, 1), (0.3f, 0))
        .On(_night).Alpha((0.1f, 1), (0.7f, 0))
        .Each(_items.Length, Gather)
        .Sound(0.8f, "item-claim")
        .Done<PackOpenCongratulationController>(controller => controller.OnCompleteSignalReceive());

    private void Gather(Timeline timeline, int index)
    {
        // The eighth item leaves at 0.42 and lands at 0.82, right after the sound at 0.8.
        var start = 0.06f * index;
        var end = start + 0.4f;
        // The icon's position is turned into place coordinates, and the item's own place is taken
        // away: an icon at (140, 360) gives (-400, 600), and from the place (100, 200) the way is
        // (-500, 400).
        var way = new Vector2(PackBar.IconPlace.X - 540, 960 - PackBar.IconPlace.Y) - PackStages.Places[index];
        timeline.On(_items[index].Node).Alpha((end - 0.02f, 1), (end, 0)).Scale((start, 1), (end, 0.25f, Ease.InQuad))
            .OffsetX((start, 0), (end, way.X, Ease.InSine)).OffsetY((start, 0), (end, way.Y, Ease.InBack))
            .On(_glows[index]).Scale((0, 1), (0.2f, 0));
    }
}
