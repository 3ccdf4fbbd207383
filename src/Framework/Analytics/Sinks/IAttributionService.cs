using Vantrel.Framework.Analytics.Records;
using Vantrel.Framework.Sdks;

namespace Vantrel.Framework.Analytics.Sinks;

/// <summary>A sink for attribution: the events and revenues by which an advertising campaign is judged.</summary>
internal interface IAttributionService
{
    void OnTrackEvent(EventToken token);

    void OnTrackTransaction(TrackedTransaction transaction);

    void OnTrackRevenueEvent(RevenueEvent revenue);

    void OnTrackAdRevenue(AdjustAdRevenue adRevenue);
}
