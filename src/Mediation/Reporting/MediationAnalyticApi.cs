/*
 * Sits in front of the request API and reports loads, triggers and shows to one shared
 * IEventHandler. Proxy installs it as the delegate; from then on each load is reported at its
 * start and, through a wrapped session callback, at its end. The static Call methods are the entry
 * points for showing: they report a trigger or a banner, and subscribe the handler to the ad's own
 * events.
 */
using Vantrel.Mediation.Ads;
using Vantrel.Mediation.Configuration;
using Vantrel.Mediation.Facade;
using Vantrel.Mediation.Records;
using Vantrel.Mediation.Runtime;
using Vantrel.Mediation.Tracing;

namespace Vantrel.Mediation.Reporting;

/// <summary>Wraps the request API to report every load, and ties shown ads to the ad analytics.</summary>
public sealed class MediationAnalyticApi : MergeMediationApi
{
    private static readonly HostLocal<IEventHandler> _handler = new(() => new AnalyticsEventHandler());

    private static IEventHandler Handler => _handler.Value;

    public static void Proxy() => CorvaneMediation.Instance.SetApiDelegate(new MediationAnalyticApi());

    /// <summary>
    /// Report runs while the arguments are evaluated, so the request event goes out before the load
    /// begins. The reporting callback is first in the combined delegate and runs before the
    /// caller's; a null onSessionCallback simply adds nothing.
    /// </summary>
    public override void LoadBanner(BannerRequestParameter parameter, Action<SessionResult>? onSessionCallback) =>
        OriginApi.LoadBanner(parameter, Report(parameter) + onSessionCallback);

    public override IAdPopper LoadInterstitial(
        RequestParameter parameter, Action<IFullScreenAd>? onSingleLoadedEvent, Action<SessionResult>? onSessionCallback) =>
        OriginApi.LoadInterstitial(parameter, onSingleLoadedEvent, Report(parameter) + onSessionCallback);

    public override IAdPopper LoadReward(
        RequestParameter parameter, Action<IFullScreenAd>? onSingleLoadedEvent, Action<SessionResult>? onSessionCallback) =>
        OriginApi.LoadReward(parameter, onSingleLoadedEvent, Report(parameter) + onSessionCallback);

    /// <summary>Reports the request, and gives the handler that will report its result.</summary>
    private static Action<SessionResult> Report(RequestParameter parameter)
    {
        Handler.OnAdRequest(parameter);
        // Captured by the returned callback, so parallel loads keep separate start times.
        var start = GameTime.GetTimestamps();
        return result =>
        {
            // An ad takes precedence over an error, and a result with neither is not reported.
            if (result.GetResult() is { } ad)
                Handler.OnAdLoaded(ad, GameTime.GetTimestamps() - start);
            else if (result.GetError() is { } error)
                Handler.OnAdLoadFailed(parameter, GameTime.GetTimestamps() - start, error);
        };
    }

    public static void CallLoadAdEventSingle(ADStyle adStyle) => Handler.OnLoadAdSingle(adStyle);

    public static void CallFullScreenTriggerEvent(FullScreenTrigger trigger)
    {
        Handler.OnFullScreenTrigger(trigger);
        if (trigger.Ad is not null)
            TrackAdBehaviorOnCallShow(trigger.Ad);
    }

    public static void CallShowBanner(IBannerAd ad) => TrackAdBehaviorOnCallShow(ad);

    /// <summary>
    /// Sends the "show" event for banners, since the tracking behind CallShowBanner sends one only
    /// for full-screen ads.
    /// </summary>
    public static void CallShowBannerEveryTime(IBannerAd ad) => Handler.OnAdShow(ad);

    private static void TrackAdBehaviorOnCallShow(IMediationAd ad)
    {
        // The subscriptions are made when the show method is called, so earlier events of the ad
        // are not reported here. They are added each time this event fires; one report per step
        // relies on it firing once for an ad.
        ad.OnCallShowMethodEvent += () =>
        {
            ad.OnAdImpressionEvent += () => Handler.OnAdImpression(ad);
            ad.OnAdClickedEvent += () => Handler.OnAdClick(ad);
            ad.OnAdPaidEvent += (value, extras) => Handler.OnAdPaid(ad, value, extras);
            if (ad is IFullScreenAd fullScreen)
                TrackFullScreenShow(fullScreen);
        };
        ShowTrace.LogAdBehaviorOnCallShow(ad);
    }

    private static void TrackFullScreenShow(IFullScreenAd ad)
    {
        Handler.OnAdShow(ad);
        // Shared by the reward and close handlers below. The reward must arrive before the close
        // for "over" to report it.
        var rewarded = false;
        ad.OnAdFailedToShowEvent += error => Handler.OnAdDisplayFailed(ad, error);
        ad.OnUserEarnedRewardEvent += _ => rewarded = true;
        // A rewarded ad ends with "over" and the reward flag, other full-screen ads with "closed".
        ad.OnAdClosedEvent += ad.ReqParam.Style == ADStyle.Reward ? () => Handler.OnRewardOver(ad, rewarded) : () => Handler.OnAdClose(ad);
    }
}
