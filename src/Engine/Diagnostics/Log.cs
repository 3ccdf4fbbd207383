namespace Vantrel.Engine.Diagnostics;

/// <summary>The one log that everything ends in. Any thread may write to it.</summary>
public static class Log
{
    private const int KeptLines = 2000;

    private static readonly HostLocal<Journal> _journal = new(() => new Journal());

    /// <summary>Raised for every line, on the thread that wrote it.</summary>
    public static event Action<LogEntry> Written
    {
        add
        {
            lock (_journal.Value)
                _journal.Value.Listeners += value;
        }
        remove
        {
            lock (_journal.Value)
                _journal.Value.Listeners -= value;
        }
    }

    /// <summary>Errors always carry their call stack; other lines only while a console wants it, since it is slow to take.</summary>
    public static bool TracesEveryLine
    {
        get => _journal.Value.TracesEveryLine;
        set => _journal.Value.TracesEveryLine = value;
    }

    /// <summary>The latest lines, oldest first.</summary>
    public static LogEntry[] Recent => Copy(_journal.Value.Lines);

    /// <summary>The latest errors and exceptions, oldest first.</summary>
    public static LogEntry[] Errors => Copy(_journal.Value.Errors);

    private static LogEntry[] Copy(Queue<LogEntry> entries)
    {
        lock (_journal.Value)
            return [.. entries];
    }

    public static void Info(string text, string? tag = null) => Write(LogKind.Log, text, tag);

    public static void Warning(string text, string? tag = null) => Write(LogKind.Warning, text, tag);

    public static void Error(string text, string? tag = null) => Write(LogKind.Error, text, tag);

    public static void Exception(Exception error, string? tag = null)
    {
        var cause = error.InnerException is { } inner ? $"\nCaused by {inner}" : "";
        Publish(new LogEntry(Tagged($"{error.GetType().Name}: {error.Message}", tag), error.StackTrace + cause, LogKind.Exception));
    }

    public static void Write(LogKind kind, string text, string? tag = null)
    {
        var traced = kind is not (LogKind.Log or LogKind.Warning) || TracesEveryLine;
        Publish(new LogEntry(Tagged(text, tag), traced ? Environment.StackTrace : "", kind));
    }

    private static string Tagged(string text, string? tag) => tag is null ? text : $"{tag}: {text}";

    /// <summary>Calls the action; what it throws is logged and ends only that call.</summary>
    public static void Guard(Action action) => Guard(action, static call => call());

    /// <inheritdoc cref="Guard(Action)"/>
    public static void Guard<T>(T state, Action<T> action)
    {
        try
        {
            action(state);
        }
        catch (Exception error)
        {
            Exception(error);
        }
    }

    private static void Publish(LogEntry entry)
    {
        var journal = _journal.Value;
        lock (journal)
        {
            Keep(journal.Lines, entry);
            if (entry.IsError)
                Keep(journal.Errors, entry);
        }

        journal.Listeners?.Invoke(entry);
    }

    private static void Keep(Queue<LogEntry> entries, LogEntry entry)
    {
        if (entries.Count == KeptLines)
            entries.Dequeue();
        entries.Enqueue(entry);
    }

    private sealed class Journal
    {
        public readonly Queue<LogEntry> Lines = [];
        public readonly Queue<LogEntry> Errors = [];
        public Action<LogEntry>? Listeners;
        public bool TracesEveryLine;
    }
}
