/*
 * Builds the chest celebration for the star and the level chest. The constructor lays out the
 * nodes, then AddView makes the view, hands it those nodes and gives it four timelines: start, two
 * forms of opening, and dismissal. Control passes back and forth, since taps and buttons call the
 * view, and the timelines call view methods at set moments. When the dismissal is done, the
 * controller type named by the calling Build method is told that the step is complete.
 */
using Vantrel.Content.Sounds;
using Vantrel.Content.Views.Figures;
using Vantrel.Game.Home.Celebrations;
using Vantrel.Game.Home.Celebrations.Rewards;

namespace Vantrel.Content.Views.Home.Celebrations;

/// <summary>A chest comes to the middle of the screen, hops until it is tapped, and shows what it holds.</summary>
internal sealed class ChestOpenTemplate
{
    private const float ChestY = 1020;
    private const float ChestSize = 620;
    /// <summary>
    /// The buttons grow from here until ChestFigure.OpenSeconds, so this must stay earlier than
    /// that, or the two scale keys fall out of order.
    /// </summary>
    private const float ButtonsTime = 1.3f;
    private const string BonusLeft = "1 left";

    private readonly Node _root;
    private readonly Node _stage;
    private readonly Node _night;
    private readonly Node _glow;
    private readonly Node _rays;
    private readonly Node _title;
    private readonly Node _chestParent;
    private readonly ChestFigure _chest;
    private readonly Node _bottom;
    private readonly Node _hint;
    private readonly Button _tap;

    private ChestOpenTemplate(Node root, string skin, Tone tone)
    {
        _root = root.AsCelebration();
        _stage = root.Overlay("Stage");
        _night = _stage.Night();
        _glow = _stage.Halo(540, ChestY, 620, 620, Tone.Violet.Bottom.WithAlpha(0.7f), 130).Node;
        _rays = _stage.Overlay("Shine").Hidden();
        _rays.Halo(540, 760, 560, 560, Tone.Pink.Bottom.WithAlpha(0.5f), 110);
        _rays.Rays(540, 760, 1500, 12).Tinted(Tone.Violet.Top);
        _title = _stage.Ribbon($"{skin} Chest", 540, 250, 620, 160, tone).Node;
        _tap = _stage.Overlay("Chest").Add(new Button());
        _chestParent = _stage.Part("ChestParent", 540, ChestY);
        _chest = new ChestFigure(_chestParent, skin, ChestSize);
        _bottom = _stage.Part("Bottom", 540, ChestY + 464);
        _hint = _bottom.Title("Tap to open", 0, 0, 74).Node.Hidden();
    }

    /// <summary>
    /// The skin, the view and controller types and the entrance place must belong to the same
    /// chest, since nothing here checks that they match.
    /// </summary>
    public static void BuildStars(Node root) =>
        new ChestOpenTemplate(root, "Star", Tone.Blue).AddView<StarsChestOpenRewardView, StarOpenCongratulationController>(
            HomeScreen.StarChestPlace, controller => controller.OnCompleteSignalReceive());

    public static void BuildLevel(Node root) =>
        new ChestOpenTemplate(root, "Level", Tone.Pink).AddView<LevelChestOpenRewardView, LevelOpenCongratulationController>(
            HomeScreen.LevelChestPlace, controller => controller.OnCompleteSignalReceive());

    private void AddView<TView, TController>(Vector2 entrance, Action<TController> complete)
        where TView : ChestOpenRewardView, new()
        where TController : Component
    {
        var view = _root.Add<TView>();
        view.ChestParent = _chestParent;
        view.BottomParent = _bottom;
        view.ClickButton = _tap.OnClick(view.OnTapClick);
        view.Slots = RewardSlots.AddTo(_chestParent.Part("Rewards", 0, -200));
        // This has to run before the Open timelines are built, because their arguments read
        // AdButton, ClaimText and ClaimButton right away and would be null.
        AddButtons(view);
        view.Toast = _root.Toast(DialogParts.NoRewardText, y: 420);

        var timelines = new Node("TimeLine", _root);
        view.StartAnimation = timelines.Animation(Start(view, entrance));
        // The two openings differ only in what appears at the end: the ad button with a text claim
        // below it, or one plain claim button.
        view.OpenAnimation = timelines.Animation(Open("Open", view, view.AdButton, view.ClaimText));
        view.OpenClaimAnimation = timelines.Animation(Open("OpenClaim", view, view.ClaimButton));
        view.DismissAnimation = timelines.Animation(Dismiss(view).Done(complete));
    }

    private void AddButtons(ChestOpenRewardView view)
    {
        var offer = _bottom.Part("Offer", 0, 0);
        var ad = offer.Button(null, 0, 0, Tone.Green, 560).Named("Double").WithIcon("Video").WithCaption("Double").Costly()
            .OnClick(() => view.OnBonusRewardClick().Detach());
        view.AdButton = ad.Node.Hidden();
        view.AdBonusLeftText = ad.Face.Badge(BonusLeft, 510, 6, 34).Text;

        // Lies on the ad button's place with the same width and its own badge for the remaining
        // count, so one can replace the other without a shift. Both start hidden.
        view.AdLoading = offer.Plate(0, 0, 560, 170, Tone.Grey).Named("AdLoading").Node.Hidden();
        view.AdLoading.Add(new Blocker());
        view.AdLoading.TurningRing(280, 78, 96);
        view.BonusLeftText = view.AdLoading.Badge(BonusLeft, 510, 6, 34).Text;

        var claim = offer.Tappable("ClaimText", 0, 180, 400, 120).Costly().OnClick(view.OnClaimClick).OnEscape();
        claim.Face.Label("Claim", 200, 60, 62);
        view.ClaimText = claim.Node.Hidden();
        view.ClaimButton = _bottom.Button("Claim", 0, 0, Tone.Green, 560).Named("ClaimButton")
            .OnClick(view.OnClaimClick).OnEscape().Node.Hidden();
    }

    /// <summary>
    /// The chest starts on its entrance: an entrance at x 140 gives an offset of -400, and one at y
    /// 1500 gives 1020 - 1500 = -480, which is lower, as offsets grow upwards. Its first scale is
    /// 118 / 620, about 0.19. The loop goes back to 0.6, after the flight and the call at 0.5, so
    /// neither is repeated, and the hint has scale 1 both at 0.6 and from 1.8, which hides the
    /// seam.
    /// </summary>
    private Timeline Start(ChestOpenRewardView view, Vector2 entrance) => new Timeline("Start", 2.3f)
        .Sound(0, "ChestPop")
        .On(_night).Alpha((0, 0), (0.3f, 1))
        .On(_chest.Node).OffsetX((0, entrance.X - 540), (0.45f, 0, Ease.OutCubic))
        .OffsetY((0, ChestY - entrance.Y), (0.45f, 0, Ease.InOutSine))
        .Scale((0, 118 / ChestSize), (0.5f, 1, Ease.OutBack))
        .On(_glow).Scale((0, 0), (0.2f, 0), (0.6f, 1, Ease.OutQuad))
        .On(_title).PopUp(0.2f)
        .Call(0.5f, view.ShowJumpAnimation)
        .On(_hint).Active(0.5f).Scale((0.5f, 0.6f), (0.6f, 1, Ease.OutQuad), (1.2f, 1.08f, Ease.InOutSine), (1.8f, 1, Ease.InOutSine))
        .Nest(0.6f, _chest.Hopping()).Loop(1.8f, 2.2f, backTo: 0.6f);

    private Timeline Open(string name, ChestOpenRewardView view, params Node[] buttons) => new Timeline(name, ChestFigure.OpenSeconds)
        .Call(0, view.OnChestOpenShow)
        .On(_hint).Inactive()
        .Nest(0, _chest.Opening())
        .On(_rays).Active(ChestFigure.LidTime).Alpha((ChestFigure.LidTime, 0), (0.8f, 1))
        .Call(0.6f, view.ShowPropOpenAnimation)
        .Each(buttons.Length, (timeline, index) => timeline
            .On(buttons[index]).Signal(ButtonsTime, button => button.SetActive(true))
            .Scale((ButtonsTime, 0.5f), (ChestFigure.OpenSeconds, 1, Ease.OutBack)));

    /// <summary>
    /// The stage has faded out by 0.4, but the view is told only at 0.9, the timeline's end.
    /// </summary>
    private Timeline Dismiss(ChestOpenRewardView view) => new Timeline("Dismiss", 0.9f)
        .On(_bottom).Inactive()
        .On(_stage).Alpha((0, 1), (0.4f, 0)).Active(0, 0.4f)
        .On(_chest.Node).Scale((0, 1), (0.4f, 0.6f, Ease.InBack))
        .Call(0.9f, view.OnDismissed);
}
