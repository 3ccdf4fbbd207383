namespace Vantrel.Mediation.Ads.Contracts;

/// <summary>What a banner reports about the page behind it.</summary>
public interface IBannerAdContentEvent
{
    event Action? OnAdDetailOpenedEvent;

    event Action? OnAdDetailClosedEvent;
}
