/*
 * Joins the tags and passes the line to VirtualLogCat, which announces it to its listeners.
 */
namespace Vantrel.Foundation.Logging;

/// <summary>Writes to the console inside the game.</summary>
public sealed class VirtualConsoleAdapter(string baseTag) : ILogAdapter
{
    private readonly VirtualLogCat _console = VirtualLogCat.Instance;

    public void Log(LogPriority priority, string? tag, string message, string? stackTrace, Thread? thread)
    {
        // With base "OrrinLog", the tag "Net" gives "OrrinLog-Net"; an empty base leaves the tag
        // without a leading hyphen.
        var fullTag = string.IsNullOrEmpty(tag) || tag == baseTag ? baseTag : baseTag.Length == 0 ? tag : $"{baseTag}-{tag}";
        _console.Log(fullTag, priority, message, stackTrace);
    }
}
