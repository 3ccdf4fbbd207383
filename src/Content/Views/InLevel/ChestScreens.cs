/*
 * Builds the same reward screen for two chests, which differ in title, picture and tone. Build
 * lays out a dark layer that takes taps, a glow and a panel with the chest, the reward slots and
 * the buttons. It then adds the view with handles to these parts, and binds the handlers last
 * because they are the view's own methods.
 */
using Vantrel.Game.Core.Widgets.Boosters;
using Vantrel.Game.Home;
using Vantrel.Game.Screens.Chests;

namespace Vantrel.Content.Views.InLevel;

/// <summary>The screen on which a full chest is opened, once for each kind of chest.</summary>
internal static class ChestScreens
{
    private const float RewardY = 860;

    public static void Register()
    {
        Assets.RegisterTemplate("Views/RewardPanel/LevelChest", root => Build(root, "Level Chest", "Chest/Level", Tone.Pink));
        Assets.RegisterTemplate("Views/RewardPanel/StarChest", root => Build(root, "Star Chest", "Chest/Star", Tone.Blue));
    }

    private static void Build(Node root, string title, string chest, Tone tone)
    {
        var darkLayer = root.AsScreen().Overlay("Dark").Add(new Image { Color = Palette.Dusk.WithAlpha(0.86f) }).Node;
        // The dark layer answers Escape with OnConfirmClick. The close button has its own answer
        // to Escape turned off below, so that one key press doesn't reach both handlers.
        var dark = darkLayer.Add(new Button()).OnEscape();
        root.Halo(540, RewardY, 640, 640, tone.Top.WithAlpha(0.5f), 120);
        var panel = root.Overlay("Panel");
        panel.Ribbon(title, 540, 380, height: 168, tone: tone);
        var open = panel.Button("Tap to open", 540, 1380, Tone.Green, 620);
        // Bonus and Claim share the middle 540, 1290, and Open lies only 90 lower, so the three
        // overlap and can't sensibly be shown together.
        var bonus = panel.Button("Bonus", 540, 1290, Tone.Gold, 680, 186).WithPrice("Video", "2 left");
        var claim = panel.Button("Claim", 540, 1290, Tone.Green, 600, 186);
        var close = panel.CloseButton(968, 170).With(button => button.AnswersEscape = false);
        // The rays are created while this initializer runs, after the ribbon and the buttons, so
        // they are moved to the front of the child order to lie behind them.
        var view = root.Add(new ChestReward
        {
            Panel = panel,
            BonusRewardsCommand = HomeAssets.BonusRewardsCommand,
            BoxRadiateLight = panel.Rays(540, RewardY, 1200, degreesPerSecond: 0).With(rays => rays.Node.SetAsFirstSibling()),
            ChestImage = panel.Picture(chest, 540, RewardY, 560),
            Slots = new RewardSlots { RewardItems2 = Row(panel, 290, [-170, 170]), RewardItems3 = Row(panel, 264, [-300, 0, 300]) },
            ClaimText = panel.Title("Tap to claim", 540, 1500, 60),
            OpenCanvasGroup = open.Node.Add(new Group()),
            BonusRewardsCanvasGroup = bonus.Node.Add(new Group()),
            BonusLeftText = bonus.Price,
            ClaimButton = claim.Node,
            CloseImage = close.Node.Add(new Group()),
        });
        view.AddBonusAdLayers();
        // Raised only after AddBonusAdLayers, so that nothing added to the panel until now covers
        // the close button.
        close.OnClick(view.OnCloseClick).Node.SetAsLastSibling();
        dark.OnClick(view.OnConfirmClick);
        open.OnClick(view.OnOpenClick);
        bonus.OnClick(view.OnBonusRewardsClick);
        claim.OnClick(view.OnClaimClick);
    }

    /// <summary>
    /// The places are offsets from the screen's middle. Two slots of 290 stand at 370 and 710 with
    /// a gap of 50, and three of 264 stand at 240, 540 and 840 with a gap of 36.
    /// </summary>
    private static RewardItem[] Row(Node panel, float size, float[] places) =>
        Array.ConvertAll(places, x => panel.RewardSlot(540 + x, RewardY, size));
}
