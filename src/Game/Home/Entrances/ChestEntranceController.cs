/*
 * Wires a chest entrance's claim button to three reactions on one click event: a route push, a
 * click-audio handler and a tracking event. The sealed controllers only supply the route and the
 * event name. The presenters work apart from them: on enable they copy the saved chest's counters
 * into a reactive presentation and bind the entrance to it. Saved chest and presentation come from
 * different stores, so each subclass has to name the same chest in both.
 */
using R3;
using Vantrel.Game.Core.Routing;
using Vantrel.Game.Core.State;
using Vantrel.Game.Core.Views;
using Vantrel.Game.LevelScene.Utilities;
using Vantrel.Game.Screens.HomePage;
using Vantrel.Game.Session;
using Vantrel.Game.Tracking;
using SavedChest = Vantrel.Game.Model.Profile.Chest;

namespace Vantrel.Game.Home.Entrances;

/// <summary>Makes a chest entrance's claim button open the chest's reward panel. Nothing in the game uses it.</summary>
public abstract class ChestEntranceController(string rewardRoute, string clickEvent) : Controller
{
    public required Button ClaimButton { get; set; }

    /// <summary>
    /// The handlers are joined into one disposable, so disposing the result releases them together.
    /// </summary>
    protected override IDisposable AddHandler() => Disposable.Combine(
        new RouteHandler(ClaimButton.Clicked, rewardRoute),
        new ButtonClickAudioHandler(ClaimButton.Clicked),
        new TrackHandler(ClaimButton.Clicked, clickEvent));

    private sealed class RouteHandler(GameEvent clicked, string route) : OrrinEventHandler(clicked)
    {
        /// <summary>
        /// The router is read at the click, not at the wiring, so the push goes to whichever is
        /// current then.
        /// </summary>
        protected override void OnEventRaise() => Router.Current.Push(route);
    }

    private sealed class TrackHandler(GameEvent clicked, string eventName) : OrrinEventHandler(clicked)
    {
        protected override void OnEventRaise() => Tracker.SendEvent(eventName);
    }
}

public sealed class LevelChestEntranceController() : ChestEntranceController("/RewardPanel/LevelChest", "level_chest_click");

public sealed class StarChestEntranceController() : ChestEntranceController("/RewardPanel/StarChest", "star_chest_click");

/// <summary>Shows a saved chest on its entrance whenever it is enabled. Nothing in the game uses it.</summary>
public abstract class ChestEntrancePresenter : Component
{
    public required ChestEntrance ChestEntrance { get; set; }

    protected override void OnEnable()
    {
        // The values are written before the bind, so the entrance doesn't start from numbers left
        // by an earlier enable.
        UpdatePresentation();
        BindPresentation();
    }

    protected abstract void UpdatePresentation();

    protected void Present(SavedChest chest)
    {
        // GetPresentation is called anew for each use, so it has to return the same object every
        // time, or values would land on one the entrance isn't bound to.
        GetPresentation().SetCount(chest.CanUnlockCount);
        GetPresentation().SetProgress(chest.OverflowValue, chest.UnlockRequired);
    }

    private void BindPresentation() => ChestEntrance.Bind(GetPresentation());

    protected abstract ChestPresentation GetPresentation();
}

public sealed class LevelChestEntrancePresenter : ChestEntrancePresenter
{
    protected override void UpdatePresentation() => Present(GetLevelChest());

    private static SavedChest GetLevelChest() => Director.Instance.Store.Player.LevelChest;

    protected override ChestPresentation GetPresentation() => ReactStore.Store.Instance.Player.LevelChest;
}

public sealed class StarChestEntrancePresenter : ChestEntrancePresenter
{
    protected override void UpdatePresentation() => Present(GetStarChest());

    private static SavedChest GetStarChest() => Director.Instance.Store.Player.StarChestProgress;

    protected override ChestPresentation GetPresentation() => ReactStore.Store.Instance.Player.StarChest;
}
