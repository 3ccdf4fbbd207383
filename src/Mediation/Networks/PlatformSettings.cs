using System.Text.Json.Serialization;
using Vantrel.Mediation.Facade;
using Vantrel.Mediation.Records;
using Vantrel.Mediation.Runtime;

namespace Vantrel.Mediation.Networks;

/// <summary>The mediation's settings text: its app id, and the networks to start.</summary>
public sealed record PlatformSettings
{
    [JsonPropertyName("appId")] public string? AppId { get; init; }
    [JsonPropertyName("localizeUserTrackingUsageDescriptionSetting")] public bool LocalizeUserTrackingUsageDescriptionSetting { get; init; } = true;

    [JsonPropertyName("userTrackingUsageDescriptions")]
    public IReadOnlyList<UserTrackingUsageDescription> UserTrackingUsageDescriptions { get; init; } = UserTrackingUsageDescription.Defaults;

    [JsonPropertyName("platforms")] public IReadOnlyList<PlatformInfo> Platforms { get; init => field = value.WithoutGaps(); } = [];

    public List<PlatformInfo> SupportedRuntimePlatforms() =>
        [.. Platforms.Where(entry => entry.Platform != Platform.CoreFramework && entry.IsRuntimeValid())];
}

/// <summary>One network in the settings. Without a version name it is not used.</summary>
public sealed record PlatformInfo
{
    [JsonPropertyName("platformId")] public Platform Platform { get; init; }
    [JsonPropertyName("androidVersionName")] public string? AndroidVersionName { get; init; }
    [JsonPropertyName("iosVersionName")] public string? IosVersionName { get; init; }
    [JsonPropertyName("metaKeys")] public MetaKey? MetaKeys { get; init; }

    public bool IsRuntimeValid() => !string.IsNullOrEmpty(AndroidVersionName);

    /// <summary>The server's key for the network comes before the one that was shipped.</summary>
    public string GetAppKey() => CorvaneMediation.Instance.PlainApi.FindAppKeyForPlatform(Platform) is { Length: > 0 } key ? key : MetaKeys?.Android ?? "";
}

public sealed record MetaKey(
    [property: JsonPropertyName("android")] string? Android,
    [property: JsonPropertyName("iOS")] string? IOS,
    [property: JsonPropertyName("extraArguments")] string? ExtraArguments);
