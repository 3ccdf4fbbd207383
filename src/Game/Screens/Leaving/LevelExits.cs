using Vantrel.Game.Ads;
using Vantrel.Game.Core.Messages;
using Vantrel.Game.Core.Routing;
using Vantrel.Game.Core.Utilities;
using Vantrel.Game.Core.Views;

namespace Vantrel.Game.Screens.Leaving;

/// <summary>
/// The ways out of a level's dialogs. Each first shows an interstitial if one is due,
/// and carries on afterwards even though the dialog has closed by then.
/// </summary>
internal static class LevelExits
{
    /// <summary>The dialog is gone before the ad, but the level goes on only after it.</summary>
    public static void ContinueGame(this BaseView dialog, string adScene) => ContinueAsync(dialog, adScene).Detach();

    private static async Task ContinueAsync(BaseView dialog, string adScene)
    {
        dialog.OnRouteLeaveAsync().Detach();
        await Advertiser.Instance.InterstitialCheckAsync(adScene);
        await Wait.NextFrame();
        dialog.Router.Back();
    }

    public static void GoHome(int stars, bool isGivenUp = false)
    {
        SceneWatcher.Default.StartWatchSceneChange();
        AfterInterstitial("home_back", new ToHome(stars, isGivenUp).Publish);
    }

    /// <summary>Opens a level-start screen with the dialog's own query.</summary>
    public static void OfferRestart(this View dialog, string adScene, string path) =>
        AfterInterstitial(adScene, () => dialog.Router.Push((path, dialog.Route.Query)));

    public static void AfterInterstitial(string adScene, Action next) => RunAsync(adScene, next).Detach();

    private static async Task RunAsync(string adScene, Action next)
    {
        await Advertiser.Instance.InterstitialCheckAsync(adScene);
        next();
    }
}
