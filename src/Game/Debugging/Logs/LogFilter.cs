/*
 * Tests an entry's tag and message against the console's search text, first with a pattern built
 * once per filter, then as a case-sensitive substring.
 */
using System.Text.RegularExpressions;

namespace Vantrel.Game.Debugging.Logs;

/// <summary>The console's search. A pattern that is invalid, or has once taken too long, counts as plain text.</summary>
internal sealed class LogFilter(string text, bool isRegex)
{
    private static readonly TimeSpan _patience = TimeSpan.FromSeconds(1);

    private Regex? _pattern = isRegex ? TryBuild(text) : null;

    private static Regex? TryBuild(string pattern)
    {
        try
        {
            return new(pattern, RegexOptions.None, _patience);
        }
        catch (ArgumentException)
        {
            return null;
        }
    }

    public bool Is(string otherText, bool otherIsRegex) => (text, isRegex) == (otherText, otherIsRegex);

    public bool Passes(LogEntry entry) => string.IsNullOrWhiteSpace(text) || Matches(entry.Tag) || Matches(entry.Message);

    private bool Matches(string searched)
    {
        try
        {
            if (_pattern?.IsMatch(searched) == true)
                return true;
        }
        catch (RegexMatchTimeoutException)
        {
            // Dropped for good, so that later texts do not each wait a second too.
            _pattern = null;
        }
        // Also reached when a valid pattern misses: the regex a+b does not match the text a+b, but
        // this does.
        return searched.Contains(text, StringComparison.Ordinal);
    }
}
