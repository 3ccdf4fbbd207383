using Vantrel.Mediation.Configuration;
using Vantrel.Mediation.Facade;

namespace Vantrel.Mediation.Monitoring;

/// <summary>How one simulated source behaves: how long its bid and its load take, what succeeds, and what it is worth.</summary>
public sealed record SingleMediumLoadMonitor(
    float BiddingLoadTime, bool BiddingSuccess, bool Success, float LoadTime, float ECpm, bool ShowSuccess)
{
    private const float UnmonitoredLoadSeconds = 1;

    /// <summary>Without the ad monitor a source succeeds at everything, at its configured price.</summary>
    public static SingleMediumLoadMonitor Of(MediumExtras values) => CorvaneMediation.IsMonitorAdOn()
        ? new(
            values.BiddingLoadTime,
            values.BiddingMonitorSuccess,
            values.MonitorSuccess,
            values.LoadTime,
            values.ReturnECpm,
            values.ShowSuccess)
        : new(BiddingLoadTime: 0, BiddingSuccess: true, Success: true, UnmonitoredLoadSeconds, values.ECpm, ShowSuccess: true);
}
