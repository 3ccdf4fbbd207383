/*
 * Lets a printer ask a destination whether it wants a line; by default it accepts every line and
 * needs neither stack trace nor thread.
 */
namespace Vantrel.Foundation.Logging;

/// <summary>One destination of a printer's lines.</summary>
public interface ILogAdapter
{
    bool StacktraceRequired => false;
    bool ThreadInfoRequired => false;

    bool IsLoggable(LogPriority priority, string? tag) => true;

    void Log(LogPriority priority, string? tag, string message, string? stackTrace, Thread? thread);
}
