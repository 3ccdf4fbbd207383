using Vantrel.Game.Core.Aspects;
using Vantrel.Game.Core.Audio;
using Vantrel.Game.Tracking;

namespace Vantrel.Game.Screens.Leaving;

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
