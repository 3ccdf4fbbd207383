using System.Text.Json.Serialization;
using Vantrel.Mediation.Configuration;
using Vantrel.Mediation.Runtime;

namespace Vantrel.Mediation.Networks;

/// <summary>The mediation's settings text: its app id, and the networks to start.</summary>
public sealed record PlatformSettings
{
    [JsonPropertyName("appId")] public string? AppId { get; init; }

    [JsonPropertyName("localizeUserTrackingUsageDescriptionSetting")]
    public bool LocalizeUserTrackingUsageDescriptionSetting { get; init; } = true;

    [JsonPropertyName("userTrackingUsageDescriptions")]
    public IReadOnlyList<UserTrackingUsageDescription> UserTrackingUsageDescriptions { get; init; } = UserTrackingUsageDescription.Defaults;

    [JsonPropertyName("platforms")] public IReadOnlyList<PlatformInfo> Platforms { get; init => field = value.WithoutGaps(); } = [];

    public List<PlatformInfo> SupportedRuntimePlatforms() =>
        [.. Platforms.Where(entry => entry.Platform != Platform.CoreFramework && entry.IsRuntimeValid())];
}

public sealed record MetaKey(
    [property: JsonPropertyName("android")] string? Android,
    [property: JsonPropertyName("iOS")] string? IOS,
    [property: JsonPropertyName("extraArguments")] string? ExtraArguments);
