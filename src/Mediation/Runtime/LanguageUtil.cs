namespace Vantrel.Mediation.Runtime;

/// <summary>The system's language in the codes of the configuration server.</summary>
public static class LanguageUtil
{
    // The index is the platform's number for the language. The last entry stands for every language that is not listed.
    private static readonly string[] _codes =
    [
        "af", "ar", "eu", "be", "bg", "ca", "zh", "cs", "da", "nl", "en", "et", "fo", "fi", "fr",
        "de", "el", "he", "hu", "is", "in", "it", "ja", "ko", "lv", "lt", "no", "pl", "pt", "ro",
        "ru", "sr", "sk", "sl", "es", "sv", "th", "tr", "uk", "vi", "zh_CN", "zh-HK", "en",
    ];

    public static string GetLanguageCode()
    {
        var language = Machine.Current.Language;
        return _codes.ElementAtOrDefault(language) ?? throw new ArgumentOutOfRangeException(nameof(language), language, null);
    }
}
