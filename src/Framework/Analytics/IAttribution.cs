using Vantrel.Framework.Analytics.Records;
using Vantrel.Framework.Kernel.Markers;
using Vantrel.Framework.Sdks;

namespace Vantrel.Framework.Analytics;

/// <summary>Reports to the attribution service. Calls made before analytics has started go out afterwards, in order.</summary>
[API]
public interface IAttribution
{
    event Action<EventToken>? OnTrackEvent;
    event Action<TrackedTransaction>? OnTrackTransaction;
    event Action<RevenueEvent>? OnTrackRevenueEvent;
    event Action<AdjustAdRevenue>? OnTrackAdjustAdRevenue;

    void TrackEvent(string eventToken);
    void TrackTransaction(string transactionId, string eventToken, double revenue, string currency);
    void TrackRevenue(string eventToken, double revenue, string currency);
    void TrackAdRevenue(AdjustAdRevenue adRevenue);
}
