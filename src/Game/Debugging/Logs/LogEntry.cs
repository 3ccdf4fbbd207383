using System.Globalization;

namespace Vantrel.Game.Debugging.Logs;

/// <summary>One line of the console. <paramref name="DebugLog"/> is true for the engine's lines, false for the logging library's.</summary>
public sealed record LogEntry(LogLevel Level, string Tag, string Message, string Stacktrace, bool DebugLog)
{
    /// <summary>The local time at which it was written.</summary>
    public string Datetime { get; } = Clock.ToLocal(Clock.LiveUtcNow).ToString("HH:mm:ss.fff", CultureInfo.InvariantCulture);
}
