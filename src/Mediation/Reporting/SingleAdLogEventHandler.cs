/*
 * Logs the steps of one request as "adslog" events that share a fixed set of describing fields.
 * The owner creates it when the request starts, calls OnRequest and then passes on the bidding,
 * load or error result. From OnLoaded on, it listens to the ad itself for show failures, the
 * impression and clicks. Each duration is measured from an earlier step, so the stored times must
 * be set in that order. Events leave through AdsLogAnalyticsExecutor, not at once.
 */
using Vantrel.Mediation.Ads;
using Vantrel.Mediation.Configuration;
using Vantrel.Mediation.Records;
using Vantrel.Mediation.Requests.Tiers;
using Vantrel.Mediation.Runtime;
using Vantrel.Mediation.Tracing;

namespace Vantrel.Mediation.Reporting;

/// <summary>Logs one source from its request to its click. Durations are in milliseconds.</summary>
internal sealed class SingleAdLogEventHandler(IRequest request)
{
    /// <summary>
    /// Built once and read by each queued send, so it must not change after construction.
    /// </summary>
    private readonly AnalysisParamsBuilder _baseParameters = Describe(request.ReqParam, request.AdParam);
    /// <summary>
    /// Taken at construction, which is why the logger has to be created in the request event and
    /// not earlier.
    /// </summary>
    private readonly long _requestTime = Now;
    private long _fillTime;
    private long? _impressionTime;

    private static long Now => GameTime.GetTimestamps();

    /// <summary>
    /// The request_id joins the load's key and the step: key "abc" with step 2 gives "abc_2", which
    /// tells apart the sources of one load. A missing config or app id is sent as empty text, while
    /// an empty request_type is left out.
    /// </summary>
    private static AnalysisParamsBuilder Describe(RequestParameter load, AdParameter source) => new AnalysisParamsBuilder
    {
        { "config_id", load.Controller.ConfId ?? "" },
        { "ad_format", (int)load.Style },
        { "load_method", (int)load.Controller.Concurrent },
        { "placement_id", load.PlacementId },
        { "request_id", $"{load.RequestKey}_{source.AdStep}" },
        { "platform", (int)source.Platform },
        { "step", source.AdStep },
        { "sdk_app_id", source.SdkAppID ?? "" },
        { "sdk_unit_id", source.SdkUnitId },
    }.AddUnlessEmpty("request_type", source.RequestType);

    public void OnRequest(CsConfProvider.Conf? tiers)
    {
        AnalysisParamsBuilder own = [];
        // Tier fields make sense only if both the tier configuration and this source are Admob. A
        // source missing from the optimised list gets -1 as its cs_order.
        if (tiers?.CsPlatform == Platform.Admob && request.AdParam.Platform == Platform.Admob)
            own.Add("admob_cs_tier", tiers.Level).Add("cs_order", tiers.OptimizedSelectCsPlatformRequests.IndexOf(request.AdParam));
        Send("adslog_request", own);
    }

    public void OnBiddingSuccess(IMediationAd bid)
    {
        Send("adslog_bidding_response", new() { { "duration", Now - _requestTime } });
        // This may fire long after the bid, so it is sent as its own event. Reasons other than
        // WinBeforeWaiting are reported as "after_waiting".
        bid.OnBiddingCreativeRequestEvent += reason => Send("adslog_bidding_ad_request", new()
        {
            { "request_opportunity", reason == RequestFacebookCreativeReason.WinBeforeWaiting ? "win_before_waiting" : "after_waiting" },
        });
    }

    public void OnLoaded(IFullScreenAd ad)
    {
        // One clock reading serves both the fill duration and the start of the impression's
        // duration.
        _fillTime = Now;
        Send("adslog_filled", WithValue(new() { { "duration", _fillTime - _requestTime } }, ad));
        // OnError measures from the request, so a show failure's duration includes the load and
        // the time the ad was stored.
        ad.OnAdFailedToShowEvent += error => OnError(AdsErrorType.ImpressionError, error);
        ad.OnAdImpressionEvent += () => OnImpression(ad);
        // Subtraction binds tighter than ??, so a click without an impression gives null and then
        // -1. An impression at 1000 and a click at 4500 give 3500.
        ad.OnAdClickedEvent += () => Send("adslog_click", new()
        {
            { "scene", ad.GetImpressionScene() },
            { "duration", Now - _impressionTime ?? -1 },
        });
    }

    private void OnImpression(IMediationAd ad)
    {
        _impressionTime = Now;
        var own = new AnalysisParamsBuilder { { "scene", ad.GetImpressionScene() }, { "duration", Now - _fillTime } };
        if (ad.ReqParam.Controller.Concurrent == ConcurrentMode.CsMax)
            own.Add("upward", (int)ad.ExtraData.MaxAdImpressionType4CsMax);
        Send("adslog_imp", WithValue(own, ad));
    }

    public void OnError(AdsErrorType type, IAdErrorClient error) => Send("adslog_error", new()
    {
        { "duration", Now - _requestTime },
        { "err_type", (int)type },
        { "err_msg", $"{error.GetCode()}_{error.GetMessage()}".Cut(AnalysisModule.LongestText) },
    });

    /// <summary>
    /// The value is added only for Applovin and Admob and only above zero, so a missing price is
    /// not logged as a price of 0.
    /// </summary>
    private static AnalysisParamsBuilder WithValue(AnalysisParamsBuilder own, IMediationAd ad) =>
        ad.AdParam.Platform is Platform.Applovin or Platform.Admob && ad.GetValue() > 0 ? own.Add("filled_value", ad.GetValue()) : own;

    /// <summary>
    /// The two builders are merged when the queue runs the action. Durations in own were computed
    /// before this call, so waiting in the queue does not stretch them.
    /// </summary>
    private void Send(string eventName, AnalysisParamsBuilder own) =>
        AdsLogAnalyticsExecutor.Execute(() => AnalysisModule.SendEvent(eventName, new() { _baseParameters, own }));
}

/// <summary>
/// Sent as numbers in err_type: 0 for load, 1 for bidding and 2 for impression. Reordering the
/// members would change the reported values.
/// </summary>
internal enum AdsErrorType { LoadError, BiddingError, ImpressionError }
