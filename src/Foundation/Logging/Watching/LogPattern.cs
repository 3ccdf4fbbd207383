using System.Text.RegularExpressions;

namespace Vantrel.Foundation.Logging.Watching;

/// <summary>The content of the text "LoggerFilter": more patterns for the main log file, and further files with their own.</summary>
internal sealed class LogPattern
{
    private static readonly string[] _crashes = [@"E\/.*: FATAL EXCEPTION", @"E\/Orrin: .*Exception:"];

    [Stored("patterns")] private string[] Patterns { get; init; } = [];
    [Stored("libraryWatchers")] private LibraryLoggerWatcher[] LibraryWatchers { get; init; } = [];

    /// <summary>The patterns by the path of their file, the main file first.</summary>
    public static OrderedDictionary<string, Regex[]> LoadRegex()
    {
        var filter = GetLogPattern() ?? new();
        var stem = Files.PathOf($"{Machine.Current.AppId}_{Machine.Current.Version}");
        var files = new OrderedDictionary<string, Regex[]> { [stem + ".txt"] = Compile([.. _crashes, .. filter.Patterns]) };
        foreach (var watcher in filter.LibraryWatchers.Where(watcher => watcher.Patterns.Length > 0))
            files[$"{stem}_{watcher.FileName}.txt"] = Compile(watcher.Patterns);
        return files;
    }

    private static LogPattern? GetLogPattern() => Json.Read<LogPattern>(GetJsonContent());

    private static string? GetJsonContent() => Assets.Text("LoggerFilter");

    private static Regex[] Compile(string[] patterns) => Array.ConvertAll(patterns, pattern => new Regex(pattern));

    private sealed class LibraryLoggerWatcher
    {
        [Stored("fileName")] public string FileName { get; init; } = "";
        [Stored("patterns")] public string[] Patterns { get; init; } = [];
    }
}
