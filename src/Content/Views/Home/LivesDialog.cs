/*
 * Builds the dialog in which lives are refilled for gold or by watching a video, with a shop card
 * below it. Build creates the view with its panel, and then hands it the counter, buttons, loading
 * layer and toasts as they are made; the view's own handlers do the refilling.
 */
using Vantrel.Content.Shop.Cards;
using Vantrel.Game.Screens.Lives;
using Vantrel.Game.Shop.Catalogue;

namespace Vantrel.Content.Views.Home;

/// <summary>The dialog that refills the lives.</summary>
internal static class LivesDialog
{
    public static void Register() => Assets.RegisterTemplate("Views" + PowerPurchaseView.Path, Build);

    private static void Build(Node root)
    {
        var dialog = root.Dialog("Lives", height: 1030, top: 380);
        var panel = dialog.Panel;
        var view = root.Add(new PowerPurchaseView
        {
            Panel = panel,
            TitleText = dialog.Title,
            LivesList = ShopAssets.LivesList,
            LivesListForExp10GroupBC = ShopAssets.LivesListExp10,
            BundleController = panel.EmbeddedCard(540, 1610, "hp_home_pv"),
        });
        root.AddGold();
        AddLives(view, panel);
        view.GoldRefill = panel.Button("Refill", 540, 1060, Tone.Green).Named("RefillForGold")
            .WithPrice("GoldCoins", $"{PowerPurchaseView.Price}").OnClick(view.RefillForGold);
        view.AdRefill = panel.Button("Refill", 540, 1254, Tone.Blue, height: 160).Named("RefillForAd")
            .WithPrice("Video", "Free").OnClick(view.RefillForReward);
        // Added after the buttons, so that it lies over them.
        view.AdLoading = panel.LoadingLayer();
        dialog.CloseButton(view.OnCloseClick);
        view.PowerToast = root.Toast(Counters.LivesFullText, y: 270);
        view.AdToast = root.Toast(DialogParts.NoRewardText, y: 270);
        view.GoldToast = root.Toast(DialogParts.NoGoldText, y: 270);
    }

    private static void AddLives(PowerPurchaseView view, Node panel)
    {
        panel.Halo(540, 680, 280, 240, Tone.Pink.Top.WithAlpha(0.6f), 36);
        (view.PowerIcon, view.PowerAmount) = panel.Heart(540, 684, 270);
        // Unscaled time keeps the heart beating even when game time is stopped.
        view.PowerIcon.Node.Add(StatePlayer.Looping(Heartbeat())).Unscaled = true;
        panel.Inset(540, 884, 660, 104);
        // The caption starts at 260 and the clock ends at 820, each 50 inside the inset, which
        // spans 210 to 870.
        view.CounterCaption = panel.Plain("Next life in", 260, 884).Left();
        view.PowerCounter = panel.Label("00:00", 820, 884, 60).AsClock().Right();
    }

    /// <summary>
    /// A strong beat to 1.07 and a weaker one to 1.04 are over by 0.62, and the heart rests for the
    /// remaining 0.98 seconds.
    /// </summary>
    private static Timeline Heartbeat() => new Timeline("Beat", 1.6f)
        .On("").Scale((0, 1), (0.12f, 1.07f, Ease.OutQuad), (0.26f, 1, Ease.InOutSine),
            (0.38f, 1.04f, Ease.OutQuad), (0.62f, 1, Ease.InOutSine));
}
