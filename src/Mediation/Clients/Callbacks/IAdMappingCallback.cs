namespace Vantrel.Mediation.Clients.Callbacks;

/// <summary>
/// The reports about one client's ads, from any thread. A payload is a JSON text from the plug-in, or a ready record from
/// simulated ads.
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
