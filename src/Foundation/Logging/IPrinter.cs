namespace Vantrel.Foundation.Logging;

/// <summary>Takes finished lines, from its level upwards.</summary>
public interface IPrinter
{
    LogPriority LoggableLevel { get; }

    bool RequiredStacktrace { get; }

    void Printf(LogPriority priority, string? tag, string message, string? stackTrace);
}
