using Vantrel.Game.Core.Aspects;
using Vantrel.Game.Core.Audio;
using Vantrel.Game.Core.Routing;
using Vantrel.Game.Core.Views;
using Vantrel.Game.Lives;
using Vantrel.Game.Tracking;

namespace Vantrel.Game.Screens.Leaving;

/// <summary>Asks before a level is given up, shows what that would lose, and holds the player back at most once.</summary>
public abstract class ConfirmView : PanelView
{
    public const string QuitSceneHat = LossTips.HatStep, QuitSceneStar = LossTips.StarStep, QuitSceneUnset = "unset";

    public required LossTips Tips { get; set; }

    /// <summary>This sound and the view below are for a countdown before the level goes on. The game has none and loads neither.</summary>
    public AssetRef<SoundClip>? CountDownAudioAsset { get; set; }

    public AssetRef<Template>? ReadyViewAsset { get; set; }

    public required AnimationFactory EnterAnimation { get; set; }

    public required AnimationFactory ExitAnimation { get; set; }

    public string CurrentScene => Tips.Step ?? QuitSceneUnset;

    protected int LevelId { get; private set; }

    protected override void OnMock()
    {
        Route.Query["Stars"] = "200";
        OnRouteEnterAsync().Detach();
    }

    protected override void OnEnterQuery()
    {
        Tips.Stars = Route.Query.GetInt("Stars");
        LevelId = Route.Query.GetInt("NextLevel");
        Tips.ShowLoseTip();
        OnViewShow();
    }

    protected abstract void OnViewShow();

    protected override Tween DoEnterAnimation() => EnterAnimation.Create();

    /// <summary>Sends a button's event, and then does what the button is for.</summary>
    protected void Answer(string eventName, Action action)
    {
        Tracker.SendEvent(eventName, ("level_id", LevelId), ("scene", CurrentScene));
        action();
    }

    protected void ContinueGame(string adScene) => LevelExits.ContinueGame(this, adScene);

    protected void OnNegativeClick()
    {
        if (Tips.NeedRetain())
            Tips.ShowLoseTips();
        else
            DoNegativeAction();
    }

    protected abstract void DoNegativeAction();

    /// <summary>Has a side effect that callers rely on: called while lives are unlimited, it makes this level's retries free.</summary>
    protected static bool ShouldCostPower() => PowerManager.Instance.ShouldCostPower();

    protected override Tween DoExitAnimation() => ExitAnimation.Create();
}

/// <summary>Asks before the level is left for the home screen.</summary>
public sealed class QuitConfirmView : ConfirmView
{
    private const string AdScene = "quit_confirm";

    protected override void OnViewShow() => Tracker.SendEvent("quit_confirm_pv", ("level_id", LevelId));

    [Audio("Boo")]
    public void OnQuitStayClick() => Aspect.Run(this, () => Answer("quit_confirm_no_click", Stay));

    [Audio("Boo")]
    public void OnQuitCloseClick() => Aspect.Run(this, () => Answer("quit_confirm_close_click", Stay));

    [Audio("Boo")]
    public void OnQuitBtnClick() => Aspect.Run(this, () => Answer("quit_confirm_yes_click", OnNegativeClick));

    private void Stay() => ContinueGame(AdScene);

    protected override void DoNegativeAction()
    {
        Router.Back();
        Log.Info("DoNegativeAction-------->");
        ShouldCostPower();
        LevelExits.GoHome(stars: 0, isGivenUp: true);
    }
}

/// <summary>Asks before the level is given up to be started again.</summary>
public sealed class RestartConfirmView : ConfirmView
{
    private const string AdScene = "restart_confirm";

    protected override void OnViewShow() => Tracker.SendEvent("restart_confirm_pv", ("level_id", LevelId));

    [Audio("Boo")]
    public void OnRestartStayClick() => Aspect.Run(this, () => Answer("restart_confirm_no_click", Stay));

    [Audio("Boo")]
    public void OnRestartCloseClick() => Aspect.Run(this, () => Answer("restart_confirm_close_click", Stay));

    [Audio("Boo")]
    public void OnRestartBtnClick() => Aspect.Run(this, () => Answer("restart_confirm_yes_click", OnNegativeClick));

    private void Stay() => ContinueGame(AdScene);

    protected override void DoNegativeAction()
    {
        ShouldCostPower();
        DisableInteract();

        // This tells the route's leave guard that the level is being given up, so that it does not resume it.
        Route.Query["NextStep"] = "SelectBoosters";
        Router.Back();
        this.OfferRestart(AdScene, PauseView.RestartPath);
    }
}
