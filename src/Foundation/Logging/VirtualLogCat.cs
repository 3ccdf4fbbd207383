namespace Vantrel.Foundation.Logging;

/// <summary>The entry point of the console inside the game. Whatever shows or keeps its lines listens here.</summary>
public sealed class VirtualLogCat
{
    private static readonly HostLocal<VirtualLogCat> _instance = new(() => new());
    private readonly LogHandler _handler = LogHandler.Instance;

    public static VirtualLogCat Instance => _instance.Value;

    /// <summary>Priority, tag, message and stack trace, on the thread that writes the line.</summary>
    public event Action<LogPriority, string, string, string?>? OnMessageReceivedThreaded;

    public void Log(string tag, LogPriority priority, string message, string? stackTrace)
    {
        OnMessageReceivedThreaded?.Invoke(priority, tag, message, stackTrace);
        _handler.Call(priority, tag, message);
    }
}
