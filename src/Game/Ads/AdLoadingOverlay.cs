/*
 * Covers the wait before an interstitial. PreProcessingFunc hides the banner, opens the loading
 * route and returns an awaiter, which Release completes after the delay. HideAdLoading undoes this
 * on focus loss or when the owner gets the ad's result.
 */
using Vantrel.Game.Core.Routing;
using Vantrel.Mediation.Loaders;
using Vantrel.Mediation.Runtime;

namespace Vantrel.Game.Ads;

/// <summary>Shows "Loading ad..." for a second before an interstitial. It closes when the ad has taken the focus, or has failed.</summary>
internal sealed class AdLoadingOverlay(Advertiser advertiser)
{
    private const float Seconds = 1;

    public bool IsShown { get; private set; }

    public BKSyncContextAwaiter? PreProcessingFunc(bool hasAd)
    {
        if (!hasAd)
            return null;
        advertiser.HideBanner();
        Router.Current.Push("/AdLoading");
        IsShown = true;
        var ready = new BKSyncContextAwaiter();
        Release(ready).Detach();
        return ready;
    }

    private async Task Release(BKSyncContextAwaiter ready)
    {
        await MediationWaits.RealSeconds(Seconds);
        // Registered before the awaiter completes, so the focus loss that the ad causes is not
        // missed.
        App.FocusChanged.AddListener(OnApplicationFocusChange);
        ready.NotifyCompletion();
    }

    private void OnApplicationFocusChange(bool focused)
    {
        if (focused)
            return;
        Exp12Tool.LogInfo("ShowInterstitialAsync : HideAdLoading OnApplicationFocusChange");
        HideAdLoading();
        Exp12Tool.Instance.AddInterstitialShowCount();
    }

    public void HideAdLoading()
    {
        // Focus loss and the ad's result both lead here, and the flag keeps the second call from
        // popping another route.
        if (!IsShown)
            return;
        IsShown = false;
        App.FocusChanged.RemoveListener(OnApplicationFocusChange);
        advertiser.RestoreBanner();
        Router.Current.Back();
    }
}
