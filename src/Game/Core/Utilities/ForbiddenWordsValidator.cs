using System.Text.RegularExpressions;

namespace Vantrel.Game.Core.Utilities;

/// <summary>Checks a nickname against lists of forbidden words.</summary>
public sealed class ForbiddenWordsValidator : SettingsAsset
{
    private readonly HashSet<string> _malformedPatterns = [];

    public IReadOnlyList<ForbiddenWordsAsset> ForbiddenWordsAssets { get; set; } = [];

    /// <summary>True when the name is acceptable.</summary>
    public bool IsValidate(string value)
    {
        var lower = value.ToLowerInvariant();
        return !ForbiddenWordsAssets.SelectMany(asset => asset.Patterns).Any(pattern => Matches(lower, pattern));
    }

    private bool Matches(string text, string pattern)
    {
        try
        {
            return Regex.IsMatch(text, pattern);
        }
        catch (RegexParseException error)
        {
            if (_malformedPatterns.Add(pattern))
                Logger.LogError($"A forbidden-word pattern is ignored: {error.Message}");
            return false;
        }
    }
}

/// <summary>Regular expressions, written for lower-case text, that a nickname must not match.</summary>
public sealed class ForbiddenWordsAsset : SettingsAsset
{
    public IReadOnlyList<string> Patterns { get; set; } = [];
}
