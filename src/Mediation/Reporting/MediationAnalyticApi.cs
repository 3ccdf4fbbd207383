using Vantrel.Mediation.Ads;
using Vantrel.Mediation.Facade;
using Vantrel.Mediation.Records;
using Vantrel.Mediation.Results;
using Vantrel.Mediation.Runtime;
using Vantrel.Mediation.Tracing;

namespace Vantrel.Mediation.Reporting;

/// <summary>Wraps the request API to report every load, and ties shown ads to the ad analytics.</summary>
public sealed class MediationAnalyticApi(IMediationApi originApi) : IMediationApi
{
    private static readonly HostLocal<AnalyticsEventHandler> _handler = new(() => new AnalyticsEventHandler());

    private static AnalyticsEventHandler Handler => _handler.Value;

    public static void Proxy() => CorvaneMediation.Instance.SetApiDelegate(new MediationAnalyticApi(CorvaneMediation.Instance.Api));

    public void LoadBanner(BannerRequestParameter parameter, Action<SessionResult>? onSessionCallback) =>
        originApi.LoadBanner(parameter, Report(parameter) + onSessionCallback);

    public IAdPopper LoadFullScreen(RequestParameter parameter, Action<IFullScreenAd>? onSingleLoadedEvent, Action<SessionResult>? onSessionCallback) =>
        originApi.LoadFullScreen(parameter, onSingleLoadedEvent, Report(parameter) + onSessionCallback);

    /// <summary>Reports the request, and gives the handler that will report its result.</summary>
    private static Action<SessionResult> Report(RequestParameter parameter)
    {
        Handler.OnAdRequest(parameter);
        var start = GameTime.GetTimestamps();
        return result => Handler.OnLoadEnded(result, GameTime.GetTimestamps() - start);
    }

    public static void CallLoadAdEventSingle(ADStyle adStyle) => Handler.OnLoadAdSingle(adStyle);

    public static void CallFullScreenTriggerEvent(FullScreenTrigger trigger)
    {
        Handler.OnFullScreenTrigger(trigger);
        if (trigger.Ad is not null)
            TrackAdBehaviorOnCallShow(trigger.Ad);
    }

    public static void CallShowBanner(IBannerAd ad) => TrackAdBehaviorOnCallShow(ad);

    public static void CallShowBannerEveryTime(IBannerAd ad) => Handler.OnAdShow(ad);

    private static void TrackAdBehaviorOnCallShow(IMediationAd ad)
    {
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
        var rewarded = false;
        ad.OnAdFailedToShowEvent += error => Handler.OnAdDisplayFailed(ad, error);
        ad.OnUserEarnedRewardEvent += _ => rewarded = true;
        ad.OnAdClosedEvent += ad.ReqParam.Style == ADStyle.Reward ? () => Handler.OnRewardOver(ad, rewarded) : () => Handler.OnAdClose(ad);
    }
}
