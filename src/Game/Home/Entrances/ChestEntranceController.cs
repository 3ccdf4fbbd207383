using R3;
using Vantrel.Game.Core.Controllers;
using Vantrel.Game.Core.Routing;
using Vantrel.Game.LevelScene.Utilities;
using Vantrel.Game.Tracking;

namespace Vantrel.Game.Home.Entrances;

/// <summary>Makes a chest entrance's claim button open the chest's reward panel.</summary>
public abstract class ChestEntranceController(string rewardRoute, string clickEvent) : Controller
{
    public required Button ClaimButton { get; set; }

    protected override IDisposable AddHandler() => Disposable.Combine(
        new RouteHandler(ClaimButton.Clicked, rewardRoute),
        new ButtonClickAudioHandler(ClaimButton.Clicked),
        new TrackHandler(ClaimButton.Clicked, clickEvent));

    private sealed class RouteHandler(GameEvent clicked, string route) : OrrinEventHandler(clicked)
    {
        protected override void OnEventRaise() => Router.Current.Push(route);
    }

    private sealed class TrackHandler(GameEvent clicked, string eventName) : OrrinEventHandler(clicked)
    {
        protected override void OnEventRaise() => Tracker.SendEvent(eventName);
    }
}
