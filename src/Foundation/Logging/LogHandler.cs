namespace Vantrel.Foundation.Logging;

public delegate void LogMessageHandler(LogPriority priority, string tag, string message);

/// <summary>Announces every line that an adapter writes, on the thread that writes it.</summary>
public sealed class LogHandler
{
    private static readonly HostLocal<LogHandler> _instance = new(() => new());

    public static LogHandler Instance => _instance.Value;

    public event LogMessageHandler? LogMessageReceived;

    public void Call(LogPriority priority, string tag, string message) => LogMessageReceived?.Invoke(priority, tag, message);
}
