using Vantrel.Game.Core.Aspects;
using Vantrel.Game.Core.Audio;
using Vantrel.Game.Lives;
using Vantrel.Game.Tracking;

namespace Vantrel.Game.Screens.Leaving;

/// <summary>Asks before the level is left for the home screen.</summary>
public sealed class QuitConfirmView : ConfirmView
{
    private const string AdScene = "quit_confirm";

    protected override void OnViewShow() => Tracker.SendEvent("quit_confirm_pv", ("level_id", LevelId));

    [Audio("Boo")]
    public void OnQuitStayClick() => Aspect.Run(this, () => Stay("quit_confirm_no_click", AdScene));

    [Audio("Boo")]
    public void OnQuitCloseClick() => Aspect.Run(this, () => Stay("quit_confirm_close_click", AdScene));

    [Audio("Boo")]
    public void OnQuitBtnClick() => Aspect.Run(this, () => OnNegativeClick("quit_confirm_yes_click"));

    protected override void DoNegativeAction()
    {
        Router.Back();
        Log.Info("DoNegativeAction-------->");

        // Asking latches the free retry while lives are unlimited.
        PowerManager.Instance.ShouldCostPower();
        LevelExits.GoHome(stars: 0, isGivenUp: true);
    }
}
