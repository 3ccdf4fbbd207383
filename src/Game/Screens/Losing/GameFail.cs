using Vantrel.Game.Core.Aspects;
using Vantrel.Game.Core.Audio;
using Vantrel.Game.Core.Messages;
using Vantrel.Game.Core.Views;
using Vantrel.Game.Screens.Leaving;
using Vantrel.Game.Tracking;

namespace Vantrel.Game.Screens.Losing;

/// <summary>The plain fail screen, which lets the player keep the stars of the lost play. Nothing in the game uses it.</summary>
public sealed class GameFail : PanelView
{
    private LostPlay Play => new(Route.Query);

    protected override void OnEnterQuery() => Tracker.SendEvent("level_failed_pv", Play.Summary);

    [SendEvent("level_failed_home_click", "Level"), Audio("Boo")]
    public void OnHomeClick() => Aspect.Run(this, () =>
    {
        KeepStarsAndClose();
        LevelExits.GoHome(Play.Stars);
    });

    [SendEvent("level_failed_retry_click", "Level"), Audio("Boo")]
    public void OnRestartClick() => Aspect.Run(this, () =>
    {
        KeepStarsAndClose();
        this.OfferRestart("level_restart", "/GameFail/SelectBoosters");
    });

    private void KeepStarsAndClose()
    {
        DisableInteract();
        new PlayerUI.AddStars(Play.Stars).Publish();
        Router.Back();
    }
}
