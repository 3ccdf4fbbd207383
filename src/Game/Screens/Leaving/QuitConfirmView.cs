/*
 * Resumes the level for both the stay and the close button, which differ only in their event, and
 * sends the quit button through OnNegativeClick, which may show one more tip before
 * DoNegativeAction goes home.
 */
using Vantrel.Game.Core.Aspects;
using Vantrel.Game.Core.Audio;
using Vantrel.Game.Tracking;

namespace Vantrel.Game.Screens.Leaving;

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
        // The result is dropped; the call matters because, while lives are unlimited, it makes
        // this level's retries free.
        ShouldCostPower();
        LevelExits.GoHome(stars: 0, isGivenUp: true);
    }
}
