namespace Vantrel.Foundation.Logging;

/// <summary>The default printer, and the formatting step that comes before any printer.</summary>
public static class LoggerObjects
{
    private static readonly HostLocal<IPrinter> _default = new(() => new LoggerPrinter([new VirtualConsoleAdapter("OrrinLog")]));

    public static IPrinter DefaultPrinter => _default.Value;

    /// <summary>A line below the printer's level costs neither its formatting nor a stack trace.</summary>
    public static void Echo(
        IPrinter? printer, LogPriority priority, string? tag, string? message, Exception? exception = null, params object?[]? args)
    {
        if (printer is null || priority < printer.LoggableLevel)
            return;
        if (message is not null && args is { Length: > 0 })
            message = string.Format(message, args);
        if (exception is not null)
            message = $"{message}\n{exception}";
        printer.Printf(priority, tag, CheckNotNull(message), printer.RequiredStacktrace ? Environment.StackTrace : null);
    }

    private static string CheckNotNull(string? message) => message ?? throw new ArgumentException("object checked is null.");
}
