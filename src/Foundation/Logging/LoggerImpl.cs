namespace Vantrel.Foundation.Logging;

/// <summary>A logger over one printer.</summary>
internal sealed class LoggerImpl(LoggerPrinter printer) : ITaggedLogger
{
    public void D(string? tag, string? message, params object?[]? args) => printer.Echo(LogPriority.Debug, tag, message, null, args);
    public void I(string? tag, string? message, params object?[]? args) => printer.Echo(LogPriority.Info, tag, message, null, args);
    public void W(string? tag, string? message, params object?[]? args) => printer.Echo(LogPriority.Warning, tag, message, null, args);
    public void E(string? tag, string? message, params object?[]? args) => printer.Echo(LogPriority.Error, tag, message, null, args);
}
