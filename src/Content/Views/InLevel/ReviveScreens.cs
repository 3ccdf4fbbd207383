/*
 * Builds the screens shown when a level is lost. AddParts makes what the revive screens have in
 * common: the dialog, the text tip, the two revive buttons and the entrance animation. A builder
 * then adds its own view to the root, and Wire joins view and parts through the base type
 * ReviveView. The Cause records supply the words and pictures that differ. The fail screen takes
 * no part in this and offers a restart or the way home.
 */
using Vantrel.Content.Configuration;
using Vantrel.Content.Shop.Cards;
using Vantrel.Game.Logic;
using Vantrel.Game.Screens.Leaving;
using Vantrel.Game.Screens.Losing;
using Vantrel.Game.Session;
using Vantrel.Game.Shop.Catalogue;
using static Vantrel.Content.Views.InLevel.LossTipsLook;

namespace Vantrel.Content.Views.InLevel;

/// <summary>The screens of a lost level: one revive screen for each way to lose, the plain one, and the plain fail screen.</summary>
internal static class ReviveScreens
{
    /// <summary>
    /// The plain revive screen uses this cause too, so a change here shows on both.
    /// </summary>
    private static readonly Cause _fullBar = new("No more space!", "FullBar", 860, 100, "Make room and play on!");
    /// <summary>
    /// The promise takes its number from the game's own constant, so the text follows when the
    /// seconds change.
    /// </summary>
    private static readonly Cause _timeOut = new("Time's up!", "TimeUp", 290, 140, $"Get {GameMixin.ReviveSeconds} more seconds!");

    public static void Register()
    {
        // This cause has a builder of its own because it adds a text to the view that the time-out
        // screen does not have.
        Assets.RegisterTemplate("Views/GameOver/OutOfBox", BuildFullBar);
        Assets.RegisterTemplate("Views/GameOver/TimeOut", root => Build(root, _timeOut));
        Assets.RegisterTemplate("Views/GameOver", BuildPlain);
        Assets.RegisterTemplate("Views/GameFail", BuildFail);
    }

    private static void BuildFullBar(Node root)
    {
        var view = Build(root, _fullBar);
        // The text can be added once Build has returned, because it hangs below the text tip that
        // the view holds. It starts empty, at y 232, between the picture at 100 and the promise at
        // 298.
        view.TimeLeftText = view.TextTip.Plain("", Middle, 232, 50, Tone.Red.Edge);
    }

    /// <summary>
    /// Returns the view so that a caller can add to it. The time-out template ignores the result.
    /// </summary>
    private static GameOverViewNew Build(Node root, Cause cause)
    {
        var parts = AddParts(root, cause);
        // The loss tips and the text tip are overlays of the same area. This one starts hidden, so
        // the text tip is what shows first.
        var content = parts.TipArea.Overlay("LossTips").Hidden();
        var tips = content.AddLossTips();
        var view = root.Add(new GameOverViewNew
        {
            Panel = parts.Dialog.Panel,
            ReviveGoldText = parts.ForGold.Price,
            TextTip = parts.TextTip,
            ContentTip = content,
            Tips = tips,
            StarColumn = tips.LostStarTip,
            StarPlaceholderColum = tips.LostStarTip.Overlay("Placeholder"),
            GameUiBoolChannel = LevelChannels.LayoutSwitch,
            BundleList = ShopAssets.ReviveList,
            BundleListForExp10GroupBC = ShopAssets.ReviveListExp10,
            BundleController = parts.Dialog.AddCard(GameOverViewNew.StoreScene),
        });
        // Wire knows the view as a ReviveView, so the click methods are handed over as delegates.
        Wire(view, parts, view.OnReviveForGoldClick, view.OnReviveClick, view.OnCloseClick);
        return view;
    }

    private static void BuildPlain(Node root)
    {
        var parts = AddParts(root, _fullBar);
        // The strip is 840 wide, so x 420 centres the line and the row of stars in it. It starts
        // hidden above the text tip, and the view gets its group as LoseTips.
        var tip = parts.TipArea.Strip(Middle, Height / 2, 840, 316).Node.Hidden();
        tip.Plain("You will lose your stars!", 420, 246, 50);
        var stars = tip.Row(420, 116);
        stars.Icon("Star", 0, 0, 170);
        var view = root.Add(new GameOverView
        {
            Panel = parts.Dialog.Panel,
            LoseTips = tip.Add(new Group()),
            LoseStars = stars.Label("0", 0, 0, 100, Tone.Red),
        });
        Wire(view, parts, view.OnReviveForGoldClick, view.OnReviveClick, view.OnCloseClick);
    }

    /// <summary>
    /// Runs before the view exists, because the view's initializer reads the parts. Nothing is
    /// clickable until Wire attaches the handlers.
    /// </summary>
    private static Parts AddParts(Node root, Cause cause)
    {
        var dialog = root.Dialog(cause.Title, height: 944, top: 470);
        var area = dialog.TipArea();
        var textTip = area.Overlay("TextTip");
        textTip.Picture(cause.Picture, Middle, cause.PictureY, cause.PictureWidth);
        textTip.Plain(cause.Promise, Middle, 298, 50);
        // Both buttons read "Revive", so their node names and prices are what tell them apart. The
        // fee comes from GameOverView for both kinds of view.
        var forGold = dialog.Panel.Button("Revive", 540, dialog.SheetTop + 452, Tone.Green, height: 176)
            .WithPrice("GoldCoins", $"{GameOverView.Fee}").Named("ReviveForGold");
        var forAd = dialog.Panel.Button("Revive", 540, dialog.SheetTop + 650, Tone.Blue, height: 160)
            .WithPrice("Video", "Free").Named("ReviveForAd");
        // The shake handed to the entrance animation belongs to the ad button, not to the gold
        // one.
        var entrance = dialog.Panel.Add(new GameOverEnterAnimation
        {
            Panel = dialog.Panel,
            PanelCanvasGroup = root.Require<Group>(),
            DarkClouds = dialog.AddStorm(),
            PlayableDirector = forAd.AddShake(),
        });
        return new Parts(dialog, area, textTip, forGold, forAd, entrance);
    }

    /// <summary>
    /// The view must already be added to a node, since the gold counter, the ad layers and the
    /// toast are built on view.Node.
    /// </summary>
    private static void Wire(ReviveView view, Parts parts, Action forGold, Action forAd, Action close)
    {
        view.GoldReviveCommand = LevelAssets.GoldReviveCommand;
        view.ReviveCommand = LevelAssets.ReviveCommand;
        view.GoldReviveButton = parts.ForGold;
        view.ReviveButton = parts.ForAd;
        view.EnterAnimation = parts.Entrance;
        view.ExitAnimation = parts.Dialog.AddExit();
        view.Node.AddGold();
        view.AddAdLayers();
        view.GoldToast = view.Node.Toast(DialogParts.NoGoldText);
        parts.ForGold.OnClick(forGold);
        parts.ForAd.OnClick(forAd);

        // Giving up may start an interstitial, so the button counts as costly.
        view.CloseButton = parts.Dialog.CloseButton(close).Costly().NeverGrey();
    }

    private static void BuildFail(Node root)
    {
        var dialog = root.Dialog("Level failed", height: 1060);
        var view = root.Add(new GameFail { Panel = dialog.Panel });
        dialog.Panel.Picture("StarSad", 540, dialog.SheetTop + 236, 410);
        dialog.Panel.Button("Try again", 540, dialog.SheetTop + 566, Tone.Green, height: 176).OnClick(view.OnRestartClick);
        dialog.Panel.Button("Home", 540, dialog.SheetTop + 764, Tone.Blue, height: 160).OnClick(view.OnHomeClick);
    }

    /// <summary>
    /// Width comes before Y, and both are floats, so swapped values would still compile. For the
    /// full bar, 860 is the width and 100 the position.
    /// </summary>
    private sealed record Cause(string Title, string Picture, float PictureWidth, float PictureY, string Promise);

    /// <summary>
    /// Carries what AddParts has built to the view's initializer and to Wire. The two buttons have
    /// the same type, so their order matters.
    /// </summary>
    private sealed record Parts(
        Dialog Dialog, Node TipArea, Node TextTip, KitButton ForGold, KitButton ForAd, GameOverEnterAnimation Entrance);
}
