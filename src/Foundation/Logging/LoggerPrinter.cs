namespace Vantrel.Foundation.Logging;

/// <summary>Formats the lines that reach its level and hands them to each adapter that wants them.</summary>
public sealed class LoggerPrinter(IEnumerable<ILogAdapter> adapters, bool asyncMode = false)
{
    private static readonly HostLocal<LoggerPrinter> _default = new(() => new([new VirtualConsoleAdapter("OrrinLog")]));
    private readonly ILogAdapter[] _adapters = [.. adapters];
    private readonly AsyncDispatcher? _dispatcher = asyncMode ? AsyncDispatcher.Default : null;

    public static LoggerPrinter Default => _default.Value;

    public LogPriority LoggableLevel { get; set; } = LogPriority.Verbose;
    public bool RequiredStacktrace => Array.Exists(_adapters, adapter => adapter.StacktraceRequired);

    public void Echo(LogPriority priority, string? tag, string? message, Exception? exception = null, params object?[]? args)
    {
        if (priority < LoggableLevel)
            return;
        if (message is not null && args is { Length: > 0 })
            message = string.Format(message, args);
        if (exception is not null)
            message = $"{message}\n{exception}";
        Printf(priority, tag, message ?? throw new ArgumentException("object checked is null."), RequiredStacktrace ? Environment.StackTrace : null);
    }

    public void Printf(LogPriority priority, string? tag, string message, string? stackTrace)
    {
        if (priority < LoggableLevel)
            return;
        var thread = Array.Exists(_adapters, adapter => adapter.ThreadInfoRequired) ? Thread.CurrentThread : null;
        if (_dispatcher is null)
            Print();
        else
            _dispatcher.Post(Print);

        void Print()
        {
            foreach (var adapter in _adapters)
                if (adapter.IsLoggable(priority, tag))
                    adapter.Log(priority, tag, message, stackTrace, thread);
        }
    }
}
