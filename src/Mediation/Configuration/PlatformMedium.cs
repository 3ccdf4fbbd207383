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
