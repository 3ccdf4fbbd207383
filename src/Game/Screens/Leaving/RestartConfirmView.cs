using Vantrel.Game.Core.Aspects;
using Vantrel.Game.Core.Audio;
using Vantrel.Game.Lives;
using Vantrel.Game.Tracking;

namespace Vantrel.Game.Screens.Leaving;

/// <summary>Asks before the level is given up to be started again.</summary>
public sealed class RestartConfirmView : ConfirmView
{
    private const string AdScene = "restart_confirm";

    protected override void OnViewShow() => Tracker.SendEvent("restart_confirm_pv", ("level_id", LevelId));

    [Audio("Boo")]
    public void OnRestartStayClick() => Aspect.Run(this, () => Stay("restart_confirm_no_click", AdScene));

    [Audio("Boo")]
    public void OnRestartCloseClick() => Aspect.Run(this, () => Stay("restart_confirm_close_click", AdScene));

    [Audio("Boo")]
    public void OnRestartBtnClick() => Aspect.Run(this, () => OnNegativeClick("restart_confirm_yes_click"));

    protected override void DoNegativeAction()
    {
        // Asking latches the free retry while lives are unlimited.
        PowerManager.Instance.ShouldCostPower();
        DisableInteract();

        // By this the route's leave guard knows that the level is given up and not resumed.
        Route.Query["NextStep"] = "SelectBoosters";
        Router.Back();
        this.OfferRestart(AdScene, "/Pause/SelectBoosters");
    }
}
