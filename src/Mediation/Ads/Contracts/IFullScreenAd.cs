namespace Vantrel.Mediation.Ads.Contracts;

/// <summary>One loaded interstitial or rewarded ad.</summary>
public interface IFullScreenAd : IMediationAd, IFullScreenAdContentEvent;
