/*
 * Turns ad callbacks into analytics events named by format and action, such as a "fill" or a
 * "click". Each callback builds the fields of its own step, adds the shared ones through the
 * CommonParameters extensions and ends in Send, which makes the name and adds the build fields.
 * SendNeighbours goes round that naming for its two "bi_" events. The state kept between calls is
 * _lastActions, which lets a trigger report how the format was last used.
 */
using Vantrel.Mediation.Ads;
using Vantrel.Mediation.Configuration;
using Vantrel.Mediation.Consent;
using Vantrel.Mediation.Facade;
using Vantrel.Mediation.Records;
using Vantrel.Mediation.Runtime;
using Vantrel.Mediation.Tracing;

namespace Vantrel.Mediation.Reporting;

/// <summary>Sends one event for each step in an ad's life, named by its format and the step.</summary>
public sealed class AnalyticsEventHandler : IEventHandler
{
    private const int LongestError = 100;

    /// <summary>
    /// Filled for each defined style up front, so the callbacks can index it without a check.
    /// </summary>
    private readonly Dictionary<ADStyle, AdLastActionTime> _lastActions =
        Enum.GetValues<ADStyle>().ToDictionary(style => style, _ => new AdLastActionTime());

    private static long Now => GameTime.GetTimestamps();

    public void OnLoadAdSingle(ADStyle adStyle) => _lastActions[adStyle].LastReqTime = Now;

    public void OnAdRequest(RequestParameter request)
    {
        var own = new AnalysisParamsBuilder { { "request_scene", request.GetScene() } };
        if (request.Style != ADStyle.Banner)
            own.Add("cache", AdCacheHolder.GetInstance(request.Style).GetCacheInfo());
        Send(request.Style, "request", own.AddRequest(request));
    }

    public void OnAdLoaded(IMediationAd ad, long costTime)
    {
        // A banner's result makes no event here or in OnAdLoadFailed, although its request does in
        // OnAdRequest.
        if (ad.ReqParam.Style != ADStyle.Banner)
            Send(ad.ReqParam.Style, "fill", LoadEnded(ad.ReqParam, costTime).AddRequest(ad.ReqParam).AddSource(ad));
    }

    public void OnAdLoadFailed(RequestParameter request, long costTime, IAdErrorClient error)
    {
        if (request.Style != ADStyle.Banner)
            Send(request.Style, "failed", AddError(LoadEnded(request, costTime), error).AddRequest(request));
    }

    private static AnalysisParamsBuilder LoadEnded(RequestParameter request, long costTime) =>
        new() { { "request_scene", request.GetScene() }, { "request_time", costTime } };

    public void OnFullScreenTrigger(FullScreenTrigger trigger)
    {
        var style = trigger.Style;
        var ad = trigger.Ad;
        var own = new AnalysisParamsBuilder
        {
            { "cache", trigger.CacheInfo },
            { "requesting", trigger.Requesting },
            { "impression_scene", trigger.Scene },
        };
        // The placement comes from the trigger, not the ad, so it is reported even when there is
        // no ad to show.
        own.AddUnlessEmpty("request_key", ad?.ReqParam.RequestKey).Add("placement_id", trigger.PlacementId);
        if (ad is not null)
            own.Add("ad_storage_time", Now - ad.GetCreatedTime());
        var last = _lastActions[style];
        // Read before LastTriggerTime is overwritten below, so the event carries the previous
        // trigger. With triggers at 5000 and 9000, the second reports 5000; the first has only 0,
        // which AddIfPositive is there to leave out.
        own.AddIfPositive("last_req_time", last.LastReqTime);
        own.AddIfPositive("last_trigger_time", last.LastTriggerTime);
        own.AddIfPositive("last_imp_time", last.LastImpTime);
        last.LastTriggerTime = Now;
        // Added only when initialisation is incomplete and consent does not allow requests, so a
        // missing field does not prove that consent was given.
        if (!CorvaneMediation.Instance.IsInitialComplete() && !UmpController.Instance.CanRequestAds)
            own.Add("UMP_not_allowed", "TRUE");
        own.AddUnlessEmpty("current_lid", trigger.ExtraLocalParams?.CurrentLid);
        // AddController is used instead of AddRequest because request_key and placement_id are
        // already among the fields.
        Send(style, "trigger", ad is null ? own : own.AddSource(ad).AddController(ad.ReqParam.Controller).AddNetwork(ad));
    }

    public void OnAdShow(IMediationAd ad) => SendShown(ad, "show", SinceLoad(ad));

    public void OnAdImpression(IMediationAd ad)
    {
        _lastActions[ad.ReqParam.Style].LastImpTime = Now;
        SendShown(ad, "impression", SinceLoad(ad));
        // OfBid gives a result only for a Facebook ad under the modes that IsCsV10Plus accepts.
        // For such an ad the impression also triggers the revenue report.
        if (PriceNeighbours.OfBid(ad) is { } neighbours)
        {
            // With neighbours at an eCPM of 10 and 4, the estimate is (4 × 0.75 + 10) × 0.5 = 6.5.
            // It goes to CorvaneMediation only; the "paid" event sent next carries -1 as revenue,
            // which keeps an estimate apart from a reported value.
            var estimate = AdValue.FromECpm(neighbours.EstimateECpm());
            CorvaneMediation.OnAdPaidEvent(ad.AdParam.SdkUnitId, ad.ReqParam.Style, ad.AdParam.Platform, estimate, null);
            OnAdPaid(ad, new AdValue(-1, AdValue.Dollars), null);
        }

        SendNeighbours(ad, "bi_ad_impression", SinceLoad(ad));
    }

    public void OnAdClick(IMediationAd ad)
    {
        SendShown(ad, "click", SinceShow(ad));
        SendNeighbours(ad, "bi_ad_click", SinceShow(ad));
    }

    public void OnAdPaid(IMediationAd ad, AdValue adValue, ExtraParams? extraParams)
    {
        var own = InScene(ad).Add("revenue", adValue.Value).Add("currency", adValue.CurrencyCode ?? "unknown");
        // For Applovin the network is taken from the extras of this callback, not from the ad's
        // ExtraData.
        if (ad.AdParam.Platform == Platform.Applovin && extraParams is not null)
            own.AddNetwork($"{extraParams.NetworkId()}", extraParams.NetworkName(), extraParams.NetworkPlacement());
        Send(ad.ReqParam.Style, "paid", own.AddRequest(ad.ReqParam).AddSource(ad).AddLocal(ad));
    }

    public void OnRewardOver(IMediationAd ad, bool hadGotReward) => SendShown(ad, "over", SinceShow(ad).Add("rewarded", $"{hadGotReward}"));

    public void OnAdClose(IMediationAd ad) => SendShown(ad, "closed", SinceShow(ad));

    // "display_faile" is no slip: the dashboards know the rewarded format's event by this shortened name.
    public void OnAdDisplayFailed(IMediationAd ad, IAdErrorClient error) =>
        SendShown(ad, ad.ReqParam.Style == ADStyle.Reward ? "display_faile" : "display_failed", AddError(InScene(ad), error));

    private static AnalysisParamsBuilder InScene(IMediationAd ad) => new() { { "impression_scene", ad.GetImpressionScene() } };

    private static AnalysisParamsBuilder SinceLoad(IMediationAd ad) => InScene(ad).Add("ad_storage_time", Now - ad.GetCreatedTime());

    /// <summary>
    /// Counts from the call to show, not from the impression, so any delay before the ad appears is
    /// included.
    /// </summary>
    private static AnalysisParamsBuilder SinceShow(IMediationAd ad) => InScene(ad).Add("impression_time", Now - ad.GetCallShowTime());

    /// <summary>
    /// Code 3 with the message "No fill" becomes "3_No fill"; the limit applies to the joined text.
    /// </summary>
    private static AnalysisParamsBuilder AddError(AnalysisParamsBuilder own, IAdErrorClient error) =>
        own.Add("error_massage", $"{error.GetCode()}_{error.GetMessage()}".Cut(LongestError));

    private static void SendNeighbours(IMediationAd ad, string eventName, AnalysisParamsBuilder own)
    {
        if (!ad.ReqParam.Controller.Concurrent.IsCsV10Plus() || ad.AdParam.Platform is not (Platform.Admob or Platform.Facebook))
            return;
        // These event names carry no format, so the style travels as a number.
        own.Add("ad_style", (int)ad.ReqParam.Style);
        // An Admob ad gets no neighbours from OfBid, so its event lacks both fields. For a
        // Facebook bid, "highest" means that no tier was found above it and "lowest" that none was
        // found below.
        if (PriceNeighbours.OfBid(ad) is { } neighbours)
            own.Add("value_higher", neighbours.Higher?.SdkUnitId ?? "highest").Add("value_lower", neighbours.Lower?.SdkUnitId ?? "lowest");
        AnalysisModule.SendEvent(eventName, own.AddShownAd(ad).AddBuild());
    }

    private static void SendShown(IMediationAd ad, string action, AnalysisParamsBuilder own) =>
        Send(ad.ReqParam.Style, action, own.AddShownAd(ad));

    private static void Send(ADStyle style, string action, AnalysisParamsBuilder parameters)
    {
        // A style without a name throws before anything is sent, and the exception reaches whoever
        // raised the callback.
        if (style.StyleName() is not { Length: > 0 } format)
            throw new NotSupportedException($"The style [{style}] is not support.");
        AnalysisModule.SendEvent($"{format}_ad_{action}", parameters.AddBuild());
    }
}

/// <summary>When a format was last requested, triggered and seen, in milliseconds since 1970; 0 means never.</summary>
internal sealed class AdLastActionTime
{
    /// <summary>
    /// Set by OnLoadAdSingle; OnAdRequest does not touch it.
    /// </summary>
    public long LastReqTime { get; set; }

    public long LastTriggerTime { get; set; }

    public long LastImpTime { get; set; }
}
