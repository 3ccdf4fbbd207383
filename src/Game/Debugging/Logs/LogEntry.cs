using System.Globalization;

namespace Vantrel.Game.Debugging.Logs;

/// <summary>One line of the console. <paramref name="DebugLog"/> is true for the engine's lines, false for the logging library's.</summary>
public sealed record LogEntry(LogLevel Level, string Tag, string Message, string Stacktrace, bool DebugLog)
{
    /// <summary>The local time at which it was written.</summary>
    public string Datetime { get; } = Clock.ToLocal(Clock.LiveUtcNow).ToString("HH:mm:ss.fff", CultureInfo.InvariantCulture);
}

[Flags]
public enum LogLevel { Verbose = 1, Debug = 2, Info = 4, Warning = 8, Error = 16, Assert = 32 }

/// <summary>How the console shows each level.</summary>
public static class LogLevelExtension
{
    public static Color Color(this LogLevel level) => LookOf(level).Color;

    public static string Mark(this LogLevel level) => LookOf(level).Mark;

    private static (Color Color, string Mark) LookOf(LogLevel level) => level switch
    {
        LogLevel.Verbose => (new(0.5f, 0.5f, 0.5f), "【叮嘱】"),
        LogLevel.Debug => (new(1, 1, 1), "【调试】"),
        LogLevel.Info => (new(0, 1, 0), "【信息】"),
        LogLevel.Warning => (new(1, 0.92f, 0.016f), "【警告】"),
        LogLevel.Error => (new(1, 0, 0), "【错误】"),
        LogLevel.Assert => (new(1, 0, 1), "【断言】"),
        _ => throw new ArgumentOutOfRangeException(nameof(level)),
    };
}
