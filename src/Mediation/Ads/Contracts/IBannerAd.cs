namespace Vantrel.Mediation.Ads.Contracts;

/// <summary>One loaded banner.</summary>
public interface IBannerAd : IMediationAd, IBannerAdContentEvent;

/// <summary>What a banner reports about the page behind it.</summary>
public interface IBannerAdContentEvent
{
    event Action? OnAdDetailOpenedEvent;

    event Action? OnAdDetailClosedEvent;
}
