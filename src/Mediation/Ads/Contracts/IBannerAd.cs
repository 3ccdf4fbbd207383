namespace Vantrel.Mediation.Ads.Contracts;

/// <summary>One loaded banner.</summary>
public interface IBannerAd : IMediationAd, IBannerAdContentEvent;
