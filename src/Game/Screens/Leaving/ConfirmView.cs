/*
 * Runs the shared course of a confirmation dialog and leaves OnViewShow and DoNegativeAction to
 * subclasses. Entry takes the stars and the level from the route's query and shows a tip. A button
 * sends its event, then resumes the level or, unless Tips has another loss to show first, gives it
 * up.
 */
using Vantrel.Game.Core.Routing;
using Vantrel.Game.Core.Views;
using Vantrel.Game.Tracking;

namespace Vantrel.Game.Screens.Leaving;

/// <summary>Asks before a level is given up, shows what that would lose, and holds the player back at most once.</summary>
public abstract class ConfirmView : PanelView
{
    public required LossTips Tips { get; set; }

    public required AnimationFactory EnterAnimation { get; set; }

    public required AnimationFactory ExitAnimation { get; set; }

    public string CurrentScene => Tips.Step ?? "unset";

    protected int LevelId { get; private set; }

    protected override void OnMock()
    {
        Route.Query["Stars"] = "200";
        OnRouteEnterAsync().Detach();
    }

    protected override void OnEnterQuery()
    {
        // The stars go in before a tip shows, because the tip for them depends on the count.
        Tips.Stars = Route.Query.GetInt("Stars");
        LevelId = Route.Query.GetInt("NextLevel");
        Tips.ShowNext();
        OnViewShow();
    }

    protected abstract void OnViewShow();

    protected override Tween DoEnterAnimation() => EnterAnimation.Create();

    protected void Stay(string eventName, string adScene)
    {
        SendClick(eventName);
        this.ContinueGame(adScene);
    }

    protected void OnNegativeClick(string eventName)
    {
        // Sent before the tip changes, so that the event's scene is the tip the player answered.
        SendClick(eventName);
        if (Tips.NeedRetain())
            Tips.ShowStartTipFromHat();
        else
            DoNegativeAction();
    }

    private void SendClick(string eventName) => Tracker.SendEvent(eventName, ("level_id", LevelId), ("scene", CurrentScene));

    protected abstract void DoNegativeAction();

    protected override Tween DoExitAnimation() => ExitAnimation.Create();
}
