using Vantrel.Mediation.Records;

namespace Vantrel.Mediation.Clients;

/// <summary>
/// The reports about one client's ads, from any thread. A payload is a JSON text from the plug-in, or a ready record from
/// simulated ads. The client passes them on: what a shown ad does to its watchers, and the load of a shared unit to whoever waits.
/// </summary>
public interface IAdMappingCallback
{
    void OnAdBiddingSuccess(string unitId, object mediationAd);
    void OnAdBiddingFailure(string unitId, object errorClient);
    void OnAdLoaded(string unitId, object mediationAd);
    void OnAdFailedToLoad(string unitId, object errorClient);
    void OnAdFailedToShow(string unitId, object errorClient);
    void OnAdImpression(string unitId);
    void OnAdPaid(string unitId, long valueInMicros, string currencyCode, string? jsonExtraParams);
    void OnAdClicked(string unitId);
    void OnUserEarnedReward(string unitId);
    void OnAdClosed(string unitId);
    void OnBannerDetailOpened(string unitId);
    void OnBannerDetailClosed(string unitId);
}

/// <summary>Waits for the next load result of a shared unit.</summary>
public interface ILoadCallback
{
    void OnLoadSuccess(IPluginAd pluginAd);
    void OnLoadFailed(IAdErrorClient error);
}

/// <summary>Hears what a shown ad does.</summary>
public interface IMediationAdCallback
{
    void OnAdPaid(AdValue adValue, ExtraParams? extraParams);
    void OnAdImpression();
    void OnAdClicked();
}

public interface IFullScreenCallback : IMediationAdCallback
{
    void OnAdFailedToShow(IAdErrorClient error);
    void OnAdClosed();
    void OnUserEarnedReward(Reward reward);
}

public interface IBannerCallback : IMediationAdCallback
{
    void OnAdDetailOpened();
    void OnAdDetailClosed();
}
