using Vantrel.Game.Core;
using Vantrel.Game.Core.Routing;
using Vantrel.Game.Core.State;
using Vantrel.Game.Logic.Routers;
using Vantrel.Game.Model.Inventory;
using Vantrel.Game.Model.Messages;
using Vantrel.Game.Model.Profile;
using Vantrel.Game.Model.Rules;
using Vantrel.Game.Screens.Hats;
using Vantrel.Game.Screens.Leaving;
using Vantrel.Game.Screens.LevelStart;
using Vantrel.Game.Screens.Lives;
using Vantrel.Game.Session;
using Vantrel.Game.Shop;

namespace Vantrel.Game.Connectors;

/// <summary>
/// The screens of the level scene, and what opening or closing each does to the play.
/// A push asks no leave guard, so the game stays paused under a shop that opens over a dialog.
/// </summary>
internal sealed class LevelRoutes(MainGameConnector scene, LevelProps props) : PlayRoutes(scene)
{
    private static Player Player => Director.Instance.Store.Player;

    public IEnumerable<RouteRecord> Table(string root)
    {
        var hasHat = Player.MainGameLevel >= UnlockLevels.WizardHat;
        var levelStart = hasHat ? $"{SelectBoostersView}/WizardHat" : SelectBoostersView;
        return
        [
            $"/{root}",
            new(PausePath, beforeEnter: BeforePauseEnter, beforeLeave: Accept(BeforePauseLeave)),
            new(QuitConfirmPath, beforeEnter: Accept(BeforeQuitConfirmEnter), beforeLeave: Accept(BeforeQuitConfirmLeave)),
            new("/PackUnlock", beforeEnter: Accept(BeforePackUnlockEnter)),
            new("/NewPack", beforeLeave: Accept(BeforeNewPackLeave)),
            new(SelectBoosters.Path, levelStart,
                beforeEnter: Accept(BeforeSelectBoostersEnter), beforeLeave: Accept(BeforeSelectBoostersLeave)),
            new("/GameFail", $"{SelectBoostersView}/Fail", beforeEnter: Accept(BeforeGameFailEnter)),
            "/LevelClear",
            new("/PropsNotEnough/:Props", beforeEnter: Accept(BeforePropsNotEnoughEnter), beforeLeave: Accept(BeforePropsNotEnoughLeave)),
            new(RestartConfirmPath, beforeEnter: Accept(BeforeQuitConfirmEnter), beforeLeave: Accept(BeforeRestartConfirmLeave)),
            new("/AdLoading", beforeEnter: Accept(BeforeAdLoadingEnter)),
            PowerPurchaseView.Path,
            .. ShopRoutes.All,
            new(RemoveADBundleController.Path, "Views/RemoveAdBundleDialog"),
            new("/PigBankSnap", "Views/PigBankDialogSnap"),
            Pausing(ComposeBundleView.RecallPath),
            Pausing(ComposeBundleView.Path),
            Pausing(ChargingBundleView.Path),
            .. hasHat ? (RouteRecord[])[WizardHatRoute.Path] : [],
        ];
    }

    /// <summary>The route of a screen that opens directly over the board: the play and its countdown stand until it closes.</summary>
    private RouteRecord Pausing(string path) => new(path, beforeEnter: Accept(BeforeEnterCommon), beforeLeave: Accept(BeforeLeaveCommon));

    private void BeforeEnterCommon() => Game?.Pause();

    private void BeforeLeaveCommon() => Game?.Resume();

    /// <summary>No guard undoes this: whoever shows an advert goes on to unpause, restart or leave.</summary>
    private void BeforeAdLoadingEnter() => Game?.Pause();

    private void BeforePauseLeave(RouteLocation to, RouteLocation from)
    {
        if (to.Path == PauseView.RestartPath)
            GiveUpForRetry(to);
        if (to.Path is QuitConfirmPath or RestartConfirmPath)
            PlayPause.RunClock();
        else
            Game?.Resume();
    }

    private void GiveUpForRetry(RouteLocation to)
    {
        if (Game is null)
            return;
        OfferSameLevel(to);
        scene.GiveUp();
    }

    private void BeforeQuitConfirmEnter() => Confirm(needPause: true);

    private void BeforeQuitConfirmLeave() => Confirm(needPause: false);

    private void BeforeRestartConfirmLeave(RouteLocation to, RouteLocation from)
    {
        if (from.Query["NextStep"] == "SelectBoosters")
            GiveUpForRetry(to);
        Confirm(needPause: false);
    }

    private void BeforeSelectBoostersEnter()
    {
        Game?.Pause();
        OfferBoosters();
    }

    private void OfferBoosters()
    {
        UpdateBoosterUIData();
        UpdateWizardLevelUIData();
        props.BindBoosterCommand(Player.MainGameLevel);
    }

    private static void UpdateBoosterUIData() => Director.Instance.SyncData([ItemNames.GoldCoins, .. BoosterUsage.AllItems]);

    private static void UpdateWizardLevelUIData() => ReactStore.Store.Instance.Player.WizardLevel = Player.WizardHatLevel;

    public static void ResetWizardLevelUIData() => ReactStore.Store.Instance.Player.WizardLevel = 0;

    private void BeforeSelectBoostersLeave() => Game?.Resume();

    private void BeforeGameFailEnter(RouteLocation to, RouteLocation from)
    {
        OfferBoosters();
        PublishGameFail(to, from);
    }

    /// <summary>
    /// The revive screen has closed by the time that it opens the fail screen, so it passes the cause of the loss in the query.
    /// </summary>
    private static void PublishGameFail(RouteLocation to, RouteLocation from)
    {
        var form = GameOverRouterLogic.ReadForm(to.Query) ?? GameOverRouterLogic.ReadForm(from.Params) ?? GameOverForm.OutOfBox;
        new GameFail(form).Publish();
    }

    private static void BeforePackUnlockEnter() => ShowPackStage();

    private static void BeforeNewPackLeave() => RemovePackStage();

    private void BeforePropsNotEnoughEnter(RouteLocation to, RouteLocation from)
    {
        var name = to.Params["Props"] ?? "";
        var price = PriceList.GetPrice(name);
        Game?.Pause();
        to.Query["Count"] = "1";
        to.Query["Price"] = $"{price}";
        props.OfferForGold(name, count: 1, price);
    }

    /// <summary>The play goes on when the dialog closes, unless it closes onto the level-start screen, where boosters are bought.</summary>
    private void BeforePropsNotEnoughLeave(RouteLocation to, RouteLocation from)
    {
        if (!to.Path.EndsWith("/SelectBoosters", StringComparison.Ordinal))
            Game?.Resume();
    }
}
