namespace Vantrel.Foundation.Logging;

/// <summary>Hands the lines that reach its level to each adapter that wants them.</summary>
public sealed class LoggerPrinter(IEnumerable<ILogAdapter> adapters, bool asyncMode = false) : IPrinter
{
    private readonly ILogAdapter[] _adapters = [.. adapters];
    private readonly AsyncDispatcher? _dispatcher = asyncMode ? AsyncDispatcher.Default : null;

    public LogPriority LoggableLevel { get; set; } = LogPriority.Verbose;
    public bool RequiredStacktrace => Array.Exists(_adapters, adapter => adapter.StacktraceRequired);

    public void SetLogPriority(LogPriority priority) => LoggableLevel = priority;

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
