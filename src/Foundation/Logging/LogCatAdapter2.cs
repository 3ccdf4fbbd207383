namespace Vantrel.Foundation.Logging;

public delegate bool Filter(LogPriority priority, string? tag);

/// <summary>Writes to the system's log, under a base tag joined with the line's own.</summary>
public sealed class LogCatAdapter2(string baseTag, string separator, Filter? filter = null) : ILogAdapter
{
    private readonly LogHandler _handler = LogHandler.Instance;

    public bool IsLoggable(LogPriority priority, string? tag) => filter?.Invoke(priority, tag) ?? true;

    public void Log(LogPriority priority, string? tag, string message, string? stackTrace, Thread? thread)
    {
        var fullTag = string.IsNullOrEmpty(tag) || tag == baseTag ? baseTag : baseTag + separator + tag;
        LogCat.Println(priority, fullTag, message, _handler);
    }
}
