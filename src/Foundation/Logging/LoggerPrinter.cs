/*
 * Filters, formats and delivers log lines. Echo checks the level first, then builds the message
 * and, if an adapter requires it, a stack trace, and calls Printf. Printf checks the level again,
 * since it can also be called directly, and offers the line to the adapters in array order. That
 * happens at once on the calling thread, or later on the shared logging thread in async mode.
 */
namespace Vantrel.Foundation.Logging;

/// <summary>Takes finished lines, from its level upwards.</summary>
public interface IPrinter
{
    LogPriority LoggableLevel { get; }

    bool RequiredStacktrace { get; }

    void Printf(LogPriority priority, string? tag, string message, string? stackTrace);
}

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
        // Taken before posting, because in async mode the current thread inside Print is the
        // logging thread.
        var thread = Array.Exists(_adapters, adapter => adapter.ThreadInfoRequired) ? Thread.CurrentThread : null;
        if (_dispatcher is null)
            Print();
        else
            _dispatcher.Post(Print);

        // In async mode the IsLoggable checks run on the logging thread too. An adapter that
        // throws ends the loop for this line; the exception reaches the caller only in synchronous
        // mode.
        void Print()
        {
            foreach (var adapter in _adapters)
                if (adapter.IsLoggable(priority, tag))
                    adapter.Log(priority, tag, message, stackTrace, thread);
        }
    }
}

/// <summary>The default printer, and the formatting step that comes before any printer.</summary>
public static class LoggerObjects
{
    private static readonly HostLocal<IPrinter> _default = new(() => new LoggerPrinter([new VirtualConsoleAdapter("OrrinLog")]));

    public static IPrinter DefaultPrinter => _default.Value;

    /// <summary>A line below the printer's level costs neither its formatting nor a stack trace.</summary>
    public static void Echo(
        IPrinter? printer, LogPriority priority, string? tag, string? message, Exception? exception = null, params object?[]? args)
    {
        if (printer is null || priority < printer.LoggableLevel)
            return;
        // Without arguments the text stays as it is, so braces in it are not read as placeholders.
        if (message is not null && args is { Length: > 0 })
            message = string.Format(message, args);
        // With an exception, a null message becomes a line break plus the exception text and
        // passes CheckNotNull; without one, null throws there.
        if (exception is not null)
            message = $"{message}\n{exception}";
        printer.Printf(priority, tag, CheckNotNull(message), printer.RequiredStacktrace ? Environment.StackTrace : null);
    }

    private static string CheckNotNull(string? message) => message ?? throw new ArgumentException("object checked is null.");
}
