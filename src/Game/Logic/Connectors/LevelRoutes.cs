/*
 * Builds the route table of the level scene and holds the guards that tie its screens to the
 * running game. Entering a screen may pause the game, publish a message or prepare an offer;
 * leaving it resumes play or gives the level up for a retry. The guards share the scene's current
 * game, which may be null, and a game that is given up is no longer paused or resumed by
 * SetPaused.
 */
using Vantrel.Game.Core;
using Vantrel.Game.Core.Messages;
using Vantrel.Game.Core.Routing;
using Vantrel.Game.Core.State;
using Vantrel.Game.Logic.Messages;
using Vantrel.Game.Logic.Routers;
using Vantrel.Game.Model.Inventory;
using Vantrel.Game.Model.Profile;
using Vantrel.Game.Model.Rules;

namespace Vantrel.Game.Logic.Connectors;

/// <summary>
/// The screens of the level scene, and what opening or closing each does to the play.
/// A push asks no leave guard, so the game stays paused under a shop that opens over a dialog.
/// </summary>
internal sealed class LevelRoutes(MainGameConnector scene, LevelProps props) : PlayRoutes(scene)
{
    private static Player Player => Director.Instance.Store.Player;

    public IEnumerable<RouteRecord> Table(string root)
    {
        // The level is read once, while the table is built. The hat's booster view and its
        // instructions route therefore stay as chosen here until Table is called again.
        var hasHat = Player.MainGameLevel >= MainGameConnector.FirstHatLevel;
        // The confirm guard publishes NeedPause true on entering; the two confirm screens publish
        // false when they are left, so the messages come in pairs.
        NavigationGuard pause = Accept(Pause), unpause = Accept(Unpause), confirm = Accept(() => new GameUI.Confirm(NeedPause: true).Publish());
        return
        [
            $"/{root}",
            new(PausePath, beforeEnter: BeforePauseEnter, beforeLeave: Accept(BeforePauseLeave)),
            new(QuitConfirmPath, beforeEnter: confirm, beforeLeave: Accept(BeforeQuitConfirmLeave)),
            new("/PackUnlock", beforeEnter: Accept(ShowPackStage)),
            new("/NewPack", beforeLeave: Accept(RemovePackStage)),
            new(SelectBoostersPath, hasHat ? $"{SelectBoostersView}/WizardHat" : SelectBoostersView, beforeEnter: Accept(BeforeSelectBoostersEnter), beforeLeave: unpause),
            new("/GameFail", $"{SelectBoostersView}/Fail", beforeEnter: Accept(BeforeGameFailEnter)),
            "/LevelClear",
            new("/PropsNotEnough/:Props", beforeEnter: Accept(BeforePropsNotEnoughEnter), beforeLeave: Accept(BeforePropsNotEnoughLeave)),
            new(RestartConfirmPath, beforeEnter: confirm, beforeLeave: Accept(BeforeRestartConfirmLeave)),
            new("/AdLoading", beforeEnter: pause),
            "/PowerPurchase",
            new("/BundleSuccess", "Views/BundleSuccessDialog"),
            new("/RemoveAdDialog", "Views/RemoveAdBundleDialog"),
            "/Store",
            "/MarketPage",
            new("/PigBankSnap", "Views/PigBankDialogSnap"),
            new("/RecallBundleDialog", beforeEnter: pause, beforeLeave: unpause),
            new("/ComposeBundleDialog", beforeEnter: pause, beforeLeave: unpause),
            new("/ChargingBundleDialog", beforeEnter: pause, beforeLeave: unpause),
            .. hasHat ? (RouteRecord[])["/Instructions/WizardHat1"] : [],
        ];
    }

    private void Pause() => SetPaused(true);

    private void Unpause() => SetPaused(false);

    private void SetPaused(bool isPaused)
    {
        // The pattern also fails for null, so nothing happens without a game.
        if (Game is { IsGivenUp: false })
            Game.IsPaused = isPaused;
    }

    private void BeforePauseLeave(RouteLocation to, RouteLocation from)
    {
        // Going on to a confirm screen keeps the pause, because that screen's own leave guard ends
        // it. Other targets resume play, except the booster selection, which gives the level up.
        if (to.Path == "/Pause/SelectBoosters")
            GiveUpForRetry(to);
        else if (to.Path is not (QuitConfirmPath or RestartConfirmPath))
            Game?.IsPaused = false;
        SetTimeScale(1);
    }

    private void GiveUpForRetry(RouteLocation to)
    {
        if (Game == null)
            return;
        OfferSameLevel(to);
        scene.GiveUp();
    }

    private void BeforeQuitConfirmLeave()
    {
        Game?.IsPaused = false;
        new GameUI.Confirm(NeedPause: false).Publish();
    }

    private void BeforeRestartConfirmLeave(RouteLocation to, RouteLocation from)
    {
        // The step is read from the route being left, not from the target. Only "SelectBoosters"
        // gives the level up; a missing or different value resumes play.
        if (from.Query["NextStep"] == "SelectBoosters")
            GiveUpForRetry(to);
        else
            Game?.IsPaused = false;
        new GameUI.Confirm(NeedPause: false).Publish();
    }

    private void BeforeSelectBoostersEnter()
    {
        // Leaving this screen runs the unpause guard, which undoes this pause.
        Pause();
        OfferBoosters();
    }

    private void OfferBoosters()
    {
        Director.Instance.SyncData(ItemNames.GoldCoins, ItemNames.Stopwatch, ItemNames.Magnet);
        ReactStore.Store.Instance.Player.WizardLevel = Player.WizardHatLevel;
        props.BindBoosterCommand(Player.MainGameLevel);
    }

    private void BeforeGameFailEnter(RouteLocation to, RouteLocation from)
    {
        // The form of losing is looked for in the target's query, then in the parameters of the
        // route being left; OutOfBox is used if neither has one.
        OfferBoosters();
        // The revive screen has closed by now, and has passed the way of losing on in the query.
        new GameFail(GameOverRouterLogic.ReadForm(to.Query) ?? GameOverRouterLogic.ReadForm(from.Params) ?? GameOverForm.OutOfBox).Publish();
    }

    private void BeforePropsNotEnoughEnter(RouteLocation to, RouteLocation from)
    {
        // A path without the item gives an empty name, not null. The offer is for one piece: at a
        // price of 900, the query gets Count "1" and Price "900".
        var name = to.Params["Props"] ?? "";
        var price = PriceList.GetPrice(name);
        Pause();
        (to.Query["Count"], to.Query["Price"]) = ("1", $"{price}");
        props.OfferForGold(name, count: 1, price);
    }

    private void BeforePropsNotEnoughLeave()
    {
        Unpause();
        Clock.TimeScale = 1;
    }
}
