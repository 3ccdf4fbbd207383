using Vantrel.Game.Core.Aspects;
using Vantrel.Game.Core.Audio;
using Vantrel.Game.Core.Routing;
using Vantrel.Game.Core.Views;
using Vantrel.Game.Lives;
using Vantrel.Game.Tracking;

namespace Vantrel.Game.Screens.Leaving;

/// <summary>The pause dialog. The guards of its route stop and resume the level.</summary>
public sealed class PauseView : PanelView
{
    /// <summary>The level-start screen, when the play is given up to begin again.</summary>
    public const string RestartPath = "/Pause/SelectBoosters";

    private bool _needShowConfirmDialog;

    [SendEvent("pause_dialog_pv", "Level")]
    protected override void OnEnterQuery() => Aspect.Run(this, CheckConfirmDialog);

    /// <summary>
    /// The lives are checked first so that the check is never skipped. While lives are unlimited it also makes
    /// this level's retries free, even if the unlimited time runs out before the player restarts.
    /// </summary>
    private void CheckConfirmDialog() =>
        _needShowConfirmDialog = PowerManager.Instance.ShouldCostPower() || Store.Player.WizardLevel > 0 || Route.Query.GetInt("Stars") > 0;

    [SendEvent("pause_dialog_close", "Level"), Audio("Boo")]
    public void OnCloseClick() => Aspect.Run(this, () => this.ContinueGame("level_resume"));

    [SendEvent("pause_dialog_resume", "Level"), Audio("Boo")]
    public void OnPlayClick() => Aspect.Run(this, () => this.ContinueGame("level_resume"));

    [SendEvent("pause_dialog_home", "Level"), Audio("Boo")]
    public void OnHomeClick() => Aspect.Run(this, () => Leave("/QuitConfirm", () => LevelExits.GoHome(stars: 0, isGivenUp: true)));

    [SendEvent("pause_dialog_retry", "Level"), Audio("Boo")]
    public void OnRestartClick() =>
        Aspect.Run(this, () => Leave("/RestartConfirm", () => this.OfferRestart("level_restart", RestartPath)));

    private void Leave(string confirmation, Action unconfirmed)
    {
        DisableInteract();
        if (_needShowConfirmDialog)
        {
            Router.Replace((confirmation, Route.Query));
            return;
        }

        Router.Back();
        unconfirmed();
    }
}
