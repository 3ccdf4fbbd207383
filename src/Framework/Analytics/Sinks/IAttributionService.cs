using Vantrel.Framework.Analytics.Records;
using Vantrel.Framework.Sdks;

namespace Vantrel.Framework.Analytics.Sinks;

/// <summary>A sink for what tells the worth of a campaign.</summary>
internal interface IAttributionService
{
    void OnTrackEvent(EventToken token);

    void OnTrackTransaction(TrackedTransaction transaction);

    void OnTrackRevenueEvent(RevenueEvent revenue);

    void OnTrackAdRevenue(AdjustAdRevenue adRevenue);
}
