/*
 * Collects log lines from two sources into one bounded queue that the debug console reads. Start
 * subscribes to both: engine lines pass through LogCallback, which maps their kind to a level, and
 * library lines through the PushLog overload that takes a priority. Both end in State.Add, which
 * stores the entry and its count under a lock on the state and then raises the event. Readers take
 * the same lock. Lines are dropped while IsEnable is false, as it is before Initialized.
 */
using System.Diagnostics;
using Vantrel.Foundation.Logging;

namespace Vantrel.Game.Debugging.Logs;

/// <summary>Keeps the newest lines of the engine's log and of the logging library for the console. Any thread may push.</summary>
public static class LogCache
{
    public const int Capacity = 20_000;

    private static readonly HostLocal<State> _state = new(() => new State());

    /// <summary>Raised after each recorded line, on the thread that wrote it.</summary>
    public static event Action? DataChanged
    {
        add => _state.Value.Changed += value;
        remove => _state.Value.Changed -= value;
    }

    public static IReadOnlyList<LogLevel> AllLogLevels { get; } = Enum.GetValues<LogLevel>();

    public static bool IsEnable
    {
        get => _state.Value.IsEnable;
        set => _state.Value.IsEnable = value;
    }

    /// <summary>A copy of the entries, oldest first.</summary>
    public static LogEntry[] LOGEntries
    {
        get
        {
            lock (_state.Value)
                return [.. _state.Value.Entries];
        }
    }

    public static int LogsCount(LogLevel level)
    {
        // Counts only the entries still in the queue. A level with none, or a combination of
        // levels, gives 0.
        lock (_state.Value)
            return _state.Value.Counts.GetValueOrDefault(level);
    }

    /// <summary>The first call switches the cache on; later ones leave it as the tester has set it.</summary>
    public static void Initialized()
    {
        if (_state.Value.IsInitialized)
            return;
        IsEnable = _state.Value.IsInitialized = true;
        Start();
    }

    public static void Start()
    {
        // Removing a handler that is not there does nothing, so stopping first lets Start run
        // twice without recording each line twice.
        Stop();
        Log.Written += OnEngineLine;
        VirtualLogCat.Instance.OnMessageReceivedThreaded += PushLog;
        Log.TracesEveryLine = true;
    }

    public static void Stop()
    {
        Log.Written -= OnEngineLine;
        VirtualLogCat.Instance.OnMessageReceivedThreaded -= PushLog;
        Log.TracesEveryLine = false;
    }

    private static void OnEngineLine(Engine.Diagnostics.LogEntry line) => LogCallback(line.Text, line.StackTrace, line.Kind);

    public static void LogCallback(string message, string stackTrace, LogKind type)
    {
        if (!IsEnable)
            return;
        var level = type switch
        {
            LogKind.Error or LogKind.Exception => LogLevel.Error,
            LogKind.Assert => LogLevel.Assert,
            LogKind.Warning => LogLevel.Warning,
            LogKind.Log => LogLevel.Debug,
            _ => throw new ArgumentOutOfRangeException(nameof(type)),
        };
        PushLog(new LogEntry(level, "", message, stackTrace, DebugLog: true));
    }

    public static void PushLog(LogPriority priority, string tag, string message, string? stackTrace)
    {
        if (!IsEnable)
            return;
        if (!Enum.IsDefined(priority))
            throw new ArgumentOutOfRangeException(nameof(priority));
        // The distance from Verbose is the index, so both enums must run in the same order without
        // gaps: Verbose gives 0 and LogLevel.Verbose, the next priority gives 1 and
        // LogLevel.Debug.
        var level = AllLogLevels[priority - LogPriority.Verbose];
        // Skipping one frame leaves out this method, so a rendered trace begins with its caller.
        PushLog(new LogEntry(level, tag, message, stackTrace ?? Render(new StackTrace(skipFrames: 1)), DebugLog: false));
    }

    /// <summary>One line for each frame that is not the logging library's own.</summary>
    private static string Render(StackTrace trace) => string.Concat(
        from frame in trace.GetFrames()
        let method = frame.GetMethod()
        where method is not null
        let type = method.ReflectedType ?? method.DeclaringType
        where type?.Namespace != typeof(VirtualLogCat).Namespace
        let parameters = string.Join(',', method.GetParameters().Select(parameter => parameter.ParameterType.Name))
        select $"{type?.FullName ?? "Unknown"}:{method.Name} ({parameters}) \n");

    public static void PushLog(LogEntry logEntry)
    {
        if (IsEnable)
            _state.Value.Add(logEntry);
    }

    /// <summary>Fills the list with the entries of these levels that pass the filter, oldest first.</summary>
    public static void GetLogEntries(List<LogEntry> listEntries, LogLevel logLevel, bool isRegex, string searchFilter)
    {
        var state = _state.Value;
        // The filter is kept between calls, so a regex is built only when the search changes, and
        // one that timed out stays off.
        if (!state.Filter.Is(searchFilter, isRegex))
            state.Filter = new(searchFilter, isRegex);
        listEntries.Clear();
        // Matching runs on the copy, outside the lock, so a slow pattern does not hold up writers.
        // A mask of 24 lets through Warning (8) and Error (16).
        listEntries.AddRange(LOGEntries.Where(entry => (logLevel & entry.Level) != 0 && state.Filter.Passes(entry)));
    }

    public static void Clear()
    {
        lock (_state.Value)
        {
            // No DataChanged is raised for this, so a caller must empty its own list.
            _state.Value.Entries.Clear();
            _state.Value.Counts.Clear();
        }
    }

    private sealed class State
    {
        public readonly Queue<LogEntry> Entries = [];
        public readonly Dictionary<LogLevel, int> Counts = [];
        public LogFilter Filter = new("", isRegex: false);
        public volatile bool IsEnable;
        public bool IsInitialized;

        public event Action? Changed;

        public void Add(LogEntry entry)
        {
            lock (this)
            {
                // At 20,000 entries the oldest leaves first and its level's count drops with it,
                // so the counts keep adding up to the queue's length.
                if (Entries.Count == Capacity)
                    Counts[Entries.Dequeue().Level]--;
                Entries.Enqueue(entry);
                Counts[entry.Level] = Counts.GetValueOrDefault(entry.Level) + 1;
            }
            // Raised after the lock is released, so a slow handler does not block other threads
            // that push or read.
            Changed?.Invoke();
        }
    }
}
