using System.Text.Json.Serialization;
using Vantrel.Mediation.Configuration;
using Vantrel.Mediation.Facade;

namespace Vantrel.Mediation.Networks;

/// <summary>One network in the settings. Without a version name it is not used.</summary>
public sealed record PlatformInfo
{
    [JsonPropertyName("platformId")] public Platform Platform { get; init; }
    [JsonPropertyName("androidVersionName")] public string? AndroidVersionName { get; init; }
    [JsonPropertyName("iosVersionName")] public string? IosVersionName { get; init; }
    [JsonPropertyName("metaKeys")] public MetaKey? MetaKeys { get; init; }

    public bool IsRuntimeValid() => !string.IsNullOrEmpty(AndroidVersionName);

    /// <summary>The network's app key from the ad configuration, or, when that has none, the one in the shipped settings.</summary>
    public string GetAppKey() =>
        CorvaneMediation.Instance.PlainApi.FindAppKeyForPlatform(Platform) is { Length: > 0 } key ? key : MetaKeys?.Android ?? "";
}
