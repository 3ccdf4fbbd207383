using Vantrel.Game.Core.Channels;
using Vantrel.Game.Core.Views;
using Vantrel.Game.Events.Race.Logics;
using Vantrel.Game.Tracking;

namespace Vantrel.Game.Events.Race.Screens;

/// <summary>What the offer and the progress page have in common: who opened them, and a hint that pops up over them.</summary>
public abstract class MagicRacePanel : PanelView, IPressHandler
{
    public required MagicRaceChannel MagicRaceChannel { get; set; }

    /// <summary>Raised when a panel that a celebration has opened goes back.</summary>
    public GameEvent ProgressCompleteEvent { get; } = new();

    protected string? OpenedFrom => Route.Params[MagicRaceRoutes.From];

    protected abstract Group Hint { get; }

    void IPressHandler.OnPress(PointerEvent pointer) { }

    void IPressHandler.OnRelease(PointerEvent pointer) { }

    /// <summary>A click that no button took closes the hint, unless it was on the hint.</summary>
    void IPressHandler.OnClick(PointerEvent pointer)
    {
        if (!pointer.Hit.IsBelow(Hint.Node))
            Hint.Node.SetActive(false);
    }

    protected void ShowHint()
    {
        Hint.Node.SetActive(true);
        Hint.Alpha = 0;
        Hint.Node.LocalScale = Vector3.Zero;
        Animations.DoJellyEnter(Hint.Node, Hint).Unscaled(IgnoreTimeScale).Link(Hint.Node, LinkMode.KillOnDisable);
    }

    protected void ReturnToCelebration()
    {
        Router.Back();
        ProgressCompleteEvent.Invoke();
    }

    protected void GoToLevelStart() => Router.Replace((MagicRaceRoutes.LevelStart, Route.Query));

    protected void TrackRound(string eventName) => Tracker.SendEvent(eventName, ("round", MagicRaceChannel.Round));
}
