namespace Vantrel.Foundation.Logging;

/// <summary>One destination of a printer's lines.</summary>
public interface ILogAdapter
{
    bool StacktraceRequired => false;
    bool ThreadInfoRequired => false;

    bool IsLoggable(LogPriority priority, string? tag) => true;

    void Log(LogPriority priority, string? tag, string message, string? stackTrace, Thread? thread);
}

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

/// <summary>The system's log, which on a desktop is the console.</summary>
public static class LogCat
{
    public static void Println(LogPriority priority, string tag, string message, LogHandler? handler = null)
    {
        Console.WriteLine(Format(priority, tag, message));
        (handler ?? LogHandler.Instance).Call(priority, tag, message);
    }

    /// <summary>Gives null for a priority that the system does not know.</summary>
    public static string? Format(LogPriority priority, string tag, string message) => priority switch
    {
        LogPriority.Assert => $"Wtf/{tag} :{message}",
        >= LogPriority.Verbose and <= LogPriority.Error => $"{priority.ToString()[0]}/{tag}: {message}",
        _ => null,
    };
}

/// <summary>Writes to the console inside the game. Nothing in the game uses it.</summary>
public sealed class VirtualConsoleAdapter(string baseTag) : ILogAdapter
{
    private readonly VirtualLogCat _console = VirtualLogCat.Instance;

    public void Log(LogPriority priority, string? tag, string message, string? stackTrace, Thread? thread)
    {
        var fullTag = string.IsNullOrEmpty(tag) || tag == baseTag ? baseTag : baseTag.Length == 0 ? tag : $"{baseTag}-{tag}";
        _console.Log(fullTag, priority, message, stackTrace);
    }
}

/// <summary>The entry point of the console inside the game. Whatever shows or keeps its lines listens here.</summary>
public sealed class VirtualLogCat
{
    private static readonly HostLocal<VirtualLogCat> _instance = new(() => new());
    private readonly LogHandler _handler = LogHandler.Instance;

    public static VirtualLogCat Instance => _instance.Value;

    /// <summary>Priority, tag, message and stack trace, on the thread that writes the line.</summary>
    public event Action<LogPriority, string, string, string?>? OnMessageReceivedThreaded;

    public void Log(string tag, LogPriority priority, string message, string? stackTrace)
    {
        OnMessageReceivedThreaded?.Invoke(priority, tag, message, stackTrace);
        _handler.Call(priority, tag, message);
    }
}

/// <summary>Announces every line that an adapter writes, on the thread that writes it.</summary>
public sealed class LogHandler
{
    private static readonly HostLocal<LogHandler> _instance = new(() => new());

    public static LogHandler Instance => _instance.Value;

    public event LogMessageHandler? LogMessageReceived;

    public void Call(LogPriority priority, string tag, string message) => LogMessageReceived?.Invoke(priority, tag, message);
}

public delegate void LogMessageHandler(LogPriority priority, string tag, string message);
