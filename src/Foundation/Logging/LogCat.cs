namespace Vantrel.Foundation.Logging;

/// <summary>The system's log, which on a desktop is the console.</summary>
public static class LogCat
{
    public static void Println(LogPriority priority, string tag, string message, LogHandler? handler = null)
    {
        Console.WriteLine(Format(priority, tag, message));
        (handler ?? LogHandler.Instance).Call(priority, tag, message);
    }

    /// <summary>Gives null for a priority that the system does not know.</summary>
    public static string? Format(LogPriority priority, string tag, string message) => priority switch
    {
        LogPriority.Assert => $"Wtf/{tag} :{message}",
        >= LogPriority.Verbose and <= LogPriority.Error => $"{priority.ToString()[0]}/{tag}: {message}",
        _ => null,
    };
}
