/*
 * Listens to two log sources and saves the lines that match. Initialize starts the watch only if
 * the switch file exists; StartWatch then makes a writer thread and subscribes to Log.Written and
 * LogHandler. Both handlers bring their line into the same prefix/tag form and call Select, which
 * matches on the calling thread and leaves the file writing to the writer. Dispose undoes this,
 * and StartWatch may be called again afterwards.
 */
using System.Globalization;
using System.Text.RegularExpressions;

namespace Vantrel.Foundation.Logging.Watching;

/// <summary>
/// Copies the log lines that match its patterns into text files of the data directory, so that they can be collected from
/// a player's machine. It runs only when a file named "log-watch.on" lies there at the start.
/// </summary>
public sealed class LoggerWatcher : IDisposable
{
    public const string SwitchFile = "log-watch.on";
    private const string Tag = "LoggerWatcher";

    private static readonly HostLocal<LoggerWatcher> _instance = new(() => new());
    private readonly OrderedDictionary<string, Regex[]> _patternsByPath = LogPattern.LoadRegex();
    private readonly LogHandler _library = LogHandler.Instance;
    /// <summary>
    /// Doubles as the started flag; volatile because handlers read it on whichever thread writes a
    /// line.
    /// </summary>
    private volatile AsyncDispatcher? _writer;

    public static LoggerWatcher Instance => _instance.Value;

    public bool Started => _writer is not null;

    public static void Initialize()
    {
        var isOn = File.Exists(Files.PathOf(SwitchFile));
        Log.Info($"Is Start watch = {isOn}");
        ShowLogStatus();
        if (isOn)
            Instance.StartWatch();
    }

    private static void ShowLogStatus()
    {
        if (IsDebugPackage())
            new Node(nameof(LogStateScript)).Add(new LogStateScript());
    }

    public static bool IsDebugPackage() => Machine.IsTestBuild || Machine.Current.AppId.Contains("sample");

    public void StartWatch()
    {
        Log.Info("开始监听日志", Tag);
        if (Started)
            return;
        // Set before subscribing, because Select drops a matching line while there is no writer.
        _writer = new(Tag);
        Log.Written += LogConsoleMessage;
        _library.LogMessageReceived += LoggerConsoleMessage;
    }

    private void LogConsoleMessage(LogEntry entry)
    {
        var prefix = entry.Kind switch { LogKind.Log => "I", LogKind.Warning => "W", LogKind.Assert => "Wtf", _ => "E" };
        var text = $"{prefix}/Orrin: {entry.Text}";
        // The stack trace is searched for every entry but written only for an error that has one,
        // so a saved line may have matched on text that is not in the file.
        var traced = $"{text}\n{entry.StackTrace}";
        Select(traced, entry.IsError && !string.IsNullOrWhiteSpace(entry.StackTrace) ? traced : text);
    }

    private void LoggerConsoleMessage(LogPriority priority, string tag, string message)
    {
        if (LogCat.Format(priority, tag, message) is { } text)
            Select(text, text);
    }

    private void Select(string searched, string written)
    {
        // The time is taken here, not in the posted action, so a waiting queue does not shift it.
        // A line goes once into each file that has a matching pattern.
        var line = $"{Clock.ToLocal(Clock.LiveUtcNow).ToString("yyyy-MM-dd HH:mm:ss.fff", CultureInfo.InvariantCulture)} {written}\n";
        foreach (var (path, patterns) in _patternsByPath)
            if (patterns.Any(pattern => pattern.IsMatch(searched)))
                _writer?.Post(() => File.AppendAllText(path, line));
    }

    /// <summary>Returns when the lines selected so far are in their files.</summary>
    public void StopWatch()
    {
        Log.Info("停止捕捉日志", Tag);
        Dispose();
    }

    public void Dispose()
    {
        // Unsubscribing first stops new lines; the writer's Dispose then waits until its queue is
        // written.
        Log.Written -= LogConsoleMessage;
        _library.LogMessageReceived -= LoggerConsoleMessage;
        _writer?.Dispose();
        _writer = null;
    }
}
