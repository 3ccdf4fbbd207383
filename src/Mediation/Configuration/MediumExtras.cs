using System.Text.Json.Serialization;
using Vantrel.Mediation.Facade;

namespace Vantrel.Mediation.Configuration;

/// <summary>A source's configured price, and the six values that simulated ads and house ads act out.</summary>
public sealed record MediumExtras
{
    [JsonPropertyName("ecpm")] public float ECpm { get; init; }
    [JsonPropertyName("biddingLoadTime")] public float BiddingLoadTime { get; init; }
    [JsonPropertyName("biddingMonitorSuccess")] public bool BiddingMonitorSuccess { get; init; }
    [JsonPropertyName("loadTime")] public float LoadTime { get; init; }
    [JsonPropertyName("monitorSuccess")] public bool MonitorSuccess { get; init; }
    [JsonPropertyName("returnECpm")] public float ReturnECpm { get; init; }
    [JsonPropertyName("showSuccess")] public bool ShowSuccess { get; init; }

    /// <summary>The price of an ad whose network reports none.</summary>
    public float AssumedPrice() => CorvaneMediation.IsMonitorAdOn() ? ReturnECpm : ECpm;

    public override string ToString() => CorvaneMediation.IsMonitorAdOn()
        ? $"ecpm: {ECpm}, biddingLoadTime: {BiddingLoadTime}, biddingMonitorSuccess: {BiddingMonitorSuccess}, loadTime: {LoadTime}, "
          + $"monitorSuccess: {MonitorSuccess}, returnECpm: {ReturnECpm}, showSuccess: {ShowSuccess}"
        : $"ecpm: {ECpm}";
}
