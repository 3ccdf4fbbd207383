namespace Vantrel.Game.Core.Performance;

/// <summary>The logger that the service collection hands to its services.</summary>
public interface IServiceLogger
{
    void Log(string message, ServiceLogLevel logLevel);

    void Debug(string message) => Log(message, ServiceLogLevel.Debug);
}
