using System.Text.Json.Serialization;
using Vantrel.Mediation.Facade;

namespace Vantrel.Mediation.Configuration;

/// <summary>One ad source: a unit of a network, with its price.</summary>
public sealed record PlatformMedium
{
    [JsonPropertyName("platform_id")] public Platform Platform { get; init; }
    [JsonPropertyName("placement_app_id")] public string? SdkAppID { get; init; }
    [JsonPropertyName("placement_id")] public string SdkUnitId { get; init => field = value ?? ""; } = "";
    [JsonPropertyName("extra_data")] public MediumExtras ExtraData { get; init => field = value ?? new(); } = new();

    /// <summary>The position in the controller's list, set when the configuration is installed.</summary>
    [JsonIgnore] public int Index { get; init; }

    /// <summary>What tells sources apart: the same unit id may be used with two networks.</summary>
    [JsonIgnore] public (Platform, string) Key => (Platform, SdkUnitId);

    public PlatformMedium Clone2Adx() => this with
    {
        Platform = Platform.Adx,
        Index = 0,
        ExtraData = CorvaneMediation.IsMonitorAdOn() ? ExtraData with { MonitorSuccess = false } : ExtraData,
    };

    public override string ToString() =>
        $"platform_id: {(int)Platform}, placement_app_id: {SdkAppID}, placement_id: {SdkUnitId}, extra_data: {ExtraData}";
}

/// <summary>The ad networks, under the numbers that the configuration and the plug-in use.</summary>
public enum Platform
{
    CoreFramework = 0,
    Facebook = 50001,
    Admob = 50002,
    Applovin = 50027,
    Aps = 50030,
    Adx = 50025,
}

/// <summary>Only running networks are asked for ads.</summary>
public enum PlatformStatus { Running, Paused, Discard }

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
