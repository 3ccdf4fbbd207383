/*
 * Turns each of the four logging calls into one LoggerObjects.Echo call with a fixed priority, and
 * Echo does the level check and formatting before the printer sees the line.
 */
namespace Vantrel.Foundation.Logging;

/// <summary>
/// The order matters: levels are compared with &lt;, and LogCat.Format tests the range from Verbose
/// (2) to Error (6), with Assert (7) apart.
/// </summary>
public enum LogPriority { Verbose = 2, Debug, Info, Warning, Error, Assert }

/// <summary>Writes tagged lines at four priorities. The message is a format only when there are arguments.</summary>
public interface ITaggedLogger
{
    void D(string? tag, string? message, params object?[]? args);
    void I(string? tag, string? message, params object?[]? args);
    void W(string? tag, string? message, params object?[]? args);
    void E(string? tag, string? message, params object?[]? args);
}

/// <summary>A logger over one printer.</summary>
internal sealed class LoggerImpl(IPrinter printer) : ITaggedLogger
{
    /// <summary>
    /// The null stands for no exception, so that args reaches Echo's last parameter as the array
    /// itself.
    /// </summary>
    public void D(string? tag, string? message, params object?[]? args) =>
        LoggerObjects.Echo(printer, LogPriority.Debug, tag, message, null, args);
    public void I(string? tag, string? message, params object?[]? args) =>
        LoggerObjects.Echo(printer, LogPriority.Info, tag, message, null, args);
    public void W(string? tag, string? message, params object?[]? args) =>
        LoggerObjects.Echo(printer, LogPriority.Warning, tag, message, null, args);
    public void E(string? tag, string? message, params object?[]? args) =>
        LoggerObjects.Echo(printer, LogPriority.Error, tag, message, null, args);
}
