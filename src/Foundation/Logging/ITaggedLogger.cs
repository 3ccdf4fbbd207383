namespace Vantrel.Foundation.Logging;

public enum LogPriority { Verbose = 2, Debug, Info, Warning, Error, Assert }

/// <summary>Writes tagged lines at four priorities. The message is a format only when there are arguments.</summary>
public interface ITaggedLogger
{
    void D(string? tag, string? message, params object?[]? args);
    void I(string? tag, string? message, params object?[]? args);
    void W(string? tag, string? message, params object?[]? args);
    void E(string? tag, string? message, params object?[]? args);
}
