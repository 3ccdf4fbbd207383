using System.Text.Json.Serialization;
using Vantrel.Mediation.Runtime;

namespace Vantrel.Mediation.Configuration;

/// <summary>The configuration server's answer. The cache file, the built-in text and the monitor file have the same form.</summary>
public sealed record Response
{
    [JsonPropertyName("status")] public string? Status { get; init; }
    [JsonPropertyName("errno")] public int Errno { get; init; }
    [JsonPropertyName("data")] public ResponseData? Data { get; init; }
}

/// <summary>A whole configuration: one controller for each placement, and the part that they share.</summary>
public sealed record ResponseData
{
    [JsonPropertyName("app_id")] public string? AppId { get; init; }

    [JsonPropertyName("controller")]
    public IReadOnlyList<MediationController> Controllers { get; init => field = value.WithoutGaps(); } = [];

    [JsonPropertyName("config_global")] public AdsGlobalConfig GlobalConfig { get; init => field = value ?? new(); } = new();
    [JsonPropertyName("ip_country")] public string? IpCountry { get; init; }
}
