/*
 * Pairs each supported language with the text shown when tracking permission is asked for, and
 * holds the built-in set of these texts. Key identifies the language in code, while
 * LocalizationName carries its language tag, such as "zh-Hans".
 */
using System.Text.Json.Serialization;

namespace Vantrel.Mediation.Networks;

/// <summary>Why the app asks for tracking, in one language, for systems that show such a request.</summary>
public sealed record UserTrackingUsageDescription(
    UserTrackingUsageDescription.Key Name,
    [property: JsonPropertyName("localizationName")] string? LocalizationName,
    string? DisplayName,
    [property: JsonPropertyName("content")] string? Content)
{
    /// <summary>
    /// One shared list with one entry for each Key. A new language needs both a key and an entry
    /// here.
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
    /// The numbers come from the order of declaration, so a new key belongs at the end if existing
    /// values are to stay the same.
    /// </summary>
    public enum Key { En, ZhHans, ZhHant, De, Es, Fr, Ja, Ko }
}
