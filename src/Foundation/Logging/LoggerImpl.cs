namespace Vantrel.Foundation.Logging;

/// <summary>A logger over one printer.</summary>
internal sealed class LoggerImpl(IPrinter printer) : ITaggedLogger
{
    public void D(string? tag, string? message, params object?[]? args) =>
        LoggerObjects.Echo(printer, LogPriority.Debug, tag, message, null, args);
    public void I(string? tag, string? message, params object?[]? args) =>
        LoggerObjects.Echo(printer, LogPriority.Info, tag, message, null, args);
    public void W(string? tag, string? message, params object?[]? args) =>
        LoggerObjects.Echo(printer, LogPriority.Warning, tag, message, null, args);
    public void E(string? tag, string? message, params object?[]? args) =>
        LoggerObjects.Echo(printer, LogPriority.Error, tag, message, null, args);
}
