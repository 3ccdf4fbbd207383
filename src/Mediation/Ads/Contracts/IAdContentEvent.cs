/*
 * Declares the paid, impression and click events that IMediationAd inherits, so every ad format
 * reports them alike.
 */
using Vantrel.Mediation.Records;
using Vantrel.Mediation.Records.Revenue;

namespace Vantrel.Mediation.Ads.Contracts;

/// <summary>What any shown ad reports.</summary>
public interface IAdContentEvent
{
    event Action<AdValue, ExtraParams?>? OnAdPaidEvent;

    event Action? OnAdImpressionEvent;

    event Action? OnAdClickedEvent;
}
