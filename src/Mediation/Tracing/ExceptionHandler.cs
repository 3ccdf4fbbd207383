/*
 * Listens, once Install has run, to two sources: task exceptions that nobody observed and log
 * lines of the kind Exception. Both go through DispatchException, which moves to the main thread,
 * drops a repeat of the previous report and raises ExceptionEvent. Dispose detaches both sources.
 */
namespace Vantrel.Mediation.Tracing;

/// <summary>Collects exceptions that would pass unnoticed and hands each one, once, to its subscribers on the main thread.</summary>
public sealed class ExceptionHandler : IDisposable
{
    private static readonly HostLocal<ExceptionHandler> _instance = new(() => new ExceptionHandler());

    private bool _installed;
    private string? _lastExceptionKey;

    public event ExceptionCallback? ExceptionEvent;

    public static ExceptionHandler Instance => _instance.Value;

    public void Install()
    {
        // A second subscription would make both handlers run twice for each report.
        if (_installed)
            return;
        _installed = true;
        TaskScheduler.UnobservedTaskException += OnUnobserved;
        Log.Written += OnLogLine;
    }

    private void OnUnobserved(object? sender, UnobservedTaskExceptionEventArgs report)
    {
        // One report goes out per inner exception, each with the full text of the whole exception
        // before its own message.
        foreach (var inner in report.Exception.InnerExceptions)
            DispatchException(ExceptionType.Unobserved, $"{report.Exception}******{inner.Message}", inner.StackTrace);
    }

    private void OnLogLine(LogEntry line)
    {
        if (line.Kind == LogKind.Exception)
            DispatchException(ExceptionType.Observed, line.Text, line.StackTrace);
    }

    private void DispatchException(ExceptionType type, string condition, string? stackTrace) => MainThread.Run(() =>
    {
        // Only the last key is kept, so A, A, B, A reaches the subscribers as A, B, A. The check
        // runs inside MainThread.Run, which keeps the key to one thread.
        if (_lastExceptionKey == condition + stackTrace)
            return;
        _lastExceptionKey = condition + stackTrace;
        ExceptionEvent?.Invoke(type, condition, stackTrace ?? "");
    });

    public void Dispose()
    {
        TaskScheduler.UnobservedTaskException -= OnUnobserved;
        Log.Written -= OnLogLine;
    }
}

public delegate void ExceptionCallback(ExceptionType type, string condition, string stackTrace);

public enum ExceptionType { Observed, Unobserved }
