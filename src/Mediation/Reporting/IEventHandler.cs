using Vantrel.Mediation.Ads;
using Vantrel.Mediation.Configuration;
using Vantrel.Mediation.Records;

namespace Vantrel.Mediation.Reporting;

/// <summary>Hears each step in an ad's life. Times are in milliseconds.</summary>
public interface IEventHandler
{
    void OnLoadAdSingle(ADStyle adStyle);

    void OnAdRequest(RequestParameter request);

    void OnAdLoaded(IMediationAd ad, long costTime);

    void OnAdLoadFailed(RequestParameter request, long costTime, IAdErrorClient error);

    void OnFullScreenTrigger(FullScreenTrigger trigger);

    void OnAdShow(IMediationAd ad);

    void OnAdDisplayFailed(IMediationAd ad, IAdErrorClient error);

    void OnAdImpression(IMediationAd ad);

    void OnAdClick(IMediationAd ad);

    void OnAdPaid(IMediationAd ad, AdValue adValue, ExtraParams? extraParams);

    void OnRewardOver(IMediationAd ad, bool hadGotReward);

    void OnAdClose(IMediationAd ad);
}

/// <summary>What a loader knows at the moment the game asks for a full-screen ad. The ad is absent when there is none to show.</summary>
public sealed record FullScreenTrigger(
    ADStyle Style,
    string Scene,
    string PlacementId,
    string CacheInfo,
    bool Requesting,
    IFullScreenAd? Ad,
    ExtraLocalParams? ExtraLocalParams);
