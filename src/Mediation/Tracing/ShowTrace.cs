/*
 * Follows a shown ad by subscribing to its events and writing one trace line through L.Do for
 * each. LogAdBehaviorOnCallShow hooks only the call to show, and Follow attaches the other
 * handlers when that call comes, so an ad that is never shown adds no lines.
 */
using Vantrel.Mediation.Ads;
using Vantrel.Mediation.Facade;
using Vantrel.Mediation.Records;

namespace Vantrel.Mediation.Tracing;

/// <summary>Writes the trace lines of a shown ad.</summary>
public static class ShowTrace
{
    public static void LogAdBehaviorOnCallShow(IMediationAd ad)
    {
        // This is asked once, at subscription: an ad that passes here while the log is off stays
        // untraced.
        if (CorvaneMediation.IsShowLog())
            ad.OnCallShowMethodEvent += () => Follow(ad);
    }

    private static void Follow(IMediationAd ad)
    {
        // Reads the ad's properties at each event, not at subscription.
        void Write(string behavior, AdValue? paid = null, IAdErrorClient? error = null) =>
            L.Do(L.Out, behavior, ad.ReqParam, ad.AdParam, ad.GetValue(), paid, error);

        Write("CallShowAd");
        ad.OnAdPaidEvent += (paid, _) => Write("OnAdPaid", paid);
        ad.OnAdImpressionEvent += () => Write("OnAdImpression");
        ad.OnAdClickedEvent += () => Write("OnAdClicked");
        if (ad is IBannerAd banner)
        {
            banner.OnAdDetailOpenedEvent += () => Write("OnAdDetailOpened");
            banner.OnAdDetailClosedEvent += () => Write("OnAdDetailClose");
        }
        else if (ad is IFullScreenAd fullScreen)
        {
            fullScreen.OnAdFailedToShowEvent += error => Write("OnAdFailedToShow", error: error);
            fullScreen.OnAdClosedEvent += () => Write("OnAdClosed");
            fullScreen.OnUserEarnedRewardEvent += _ => Write("OnUserEarnedReward");
        }
    }
}
