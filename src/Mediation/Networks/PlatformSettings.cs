/*
 * Models the JSON settings that name the app, its tracking texts and its networks.
 * SupportedRuntimePlatforms picks the networks to start, and each PlatformInfo then finds its own
 * app key, first in the live ad configuration and then in these settings. The records are set once
 * when they are read, and missing optional values fall back to defaults or null.
 */
using System.Text.Json.Serialization;
using Vantrel.Mediation.Configuration;
using Vantrel.Mediation.Facade;
using Vantrel.Mediation.Runtime;

namespace Vantrel.Mediation.Networks;

/// <summary>The mediation's settings text: its app id, and the networks to start.</summary>
public sealed record PlatformSettings
{
    [JsonPropertyName("appId")] public string? AppId { get; init; }

    [JsonPropertyName("localizeUserTrackingUsageDescriptionSetting")]
    public bool LocalizeUserTrackingUsageDescriptionSetting { get; init; } = true;

    /// <summary>
    /// Settings that omit this property keep the built-in texts.
    /// </summary>
    [JsonPropertyName("userTrackingUsageDescriptions")]
    public IReadOnlyList<UserTrackingUsageDescription> UserTrackingUsageDescriptions { get; init; } = UserTrackingUsageDescription.Defaults;

    /// <summary>
    /// A list that is assigned goes through WithoutGaps first, so the filter below can read each
    /// entry's members. The empty default is written straight to the backing field.
    /// </summary>
    [JsonPropertyName("platforms")] public IReadOnlyList<PlatformInfo> Platforms { get; init => field = value.WithoutGaps(); } = [];

    /// <summary>
    /// Builds a new list at each call, in the settings' order. CoreFramework is left out even when
    /// it has a version name.
    /// </summary>
    public List<PlatformInfo> SupportedRuntimePlatforms() =>
        [.. Platforms.Where(entry => entry.Platform != Platform.CoreFramework && entry.IsRuntimeValid())];
}

/// <summary>
/// Each key may be absent; GetAppKey turns a missing Android key into an empty string.
/// </summary>
public sealed record MetaKey(
    [property: JsonPropertyName("android")] string? Android,
    [property: JsonPropertyName("iOS")] string? IOS,
    [property: JsonPropertyName("extraArguments")] string? ExtraArguments);

/// <summary>One network in the settings. Without a version name it is not used.</summary>
public sealed record PlatformInfo
{
    [JsonPropertyName("platformId")] public Platform Platform { get; init; }
    [JsonPropertyName("androidVersionName")] public string? AndroidVersionName { get; init; }
    [JsonPropertyName("iosVersionName")] public string? IosVersionName { get; init; }
    [JsonPropertyName("metaKeys")] public MetaKey? MetaKeys { get; init; }

    /// <summary>
    /// Only the Android version name decides; null and "" both rule the network out, whatever the
    /// iOS name says.
    /// </summary>
    public bool IsRuntimeValid() => !string.IsNullOrEmpty(AndroidVersionName);

    /// <summary>The network's app key from the ad configuration, or, when that has none, the one in the shipped settings.</summary>
    public string GetAppKey() =>
        CorvaneMediation.Instance.PlainApi.FindAppKeyForPlatform(Platform) is { Length: > 0 } key ? key : MetaKeys?.Android ?? "";
}

/// <summary>Why the app asks for tracking, in one language, for systems that show such a request.</summary>
public sealed record UserTrackingUsageDescription(
    UserTrackingUsageDescription.Key Name,
    [property: JsonPropertyName("localizationName")] string? LocalizationName,
    string? DisplayName,
    [property: JsonPropertyName("content")] string? Content)
{
    /// <summary>
    /// The list's order differs from the enum's: French stands at index 3, but Key.Fr is 5. Look a
    /// text up by its Name, not by casting the key to an index.
    /// </summary>
    public static readonly IReadOnlyList<UserTrackingUsageDescription> Defaults =
    [
        new(Key.En, "en", "User Tracking Usage Description (en)", "This uses device info for more personalized ads and content"),
        new(Key.ZhHans, "zh-Hans", "Chinese, Simplified (zh-Hans)", "我们使用设备信息来提供个性化的广告和内容。"),
        new(Key.ZhHant, "zh-Hant", "Chinese, Traditional (zh-Hant)", "我們使用設備信息來提供個性化的廣告和內容。"),
        new(Key.Fr, "fr", "French (fr)",
            "Cela permet d'utiliser les informations du téléphone pour afficher des contenus publicitaires plus pertinents."),
        new(Key.De, "de", "German (de)", "Dies benutzt Gerätinformationen für relevantere Werbeinhalte"),
        new(Key.Ja, "ja", "Japanese (ja)", "これはユーザーデータをもとに、より関連性の高い広告コンテンツをお客様に提供します"),
        new(Key.Ko, "ko", "Korean (ko)", "보다 개인화된 광고 및 콘텐츠를 위해 기기 정보를 사용합니다."),
        new(Key.Es, "es", "Spanish (es)", "Esto utiliza la información del dispositivo para anuncios y contenido más personalizados"),
    ];

    /// <summary>
    /// Values follow the order of declaration, En = 0 to Ko = 7, so inserting a key in the middle
    /// renumbers those after it.
    /// </summary>
    public enum Key { En, ZhHans, ZhHant, De, Es, Fr, Ja, Ko }
}
