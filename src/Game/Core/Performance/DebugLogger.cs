namespace Vantrel.Game.Core.Performance;

/// <summary>The logger that the service collection hands to its services.</summary>
public interface IServiceLogger
{
    void Log(string message, ServiceLogLevel logLevel);

    void Debug(string message) => Log(message, ServiceLogLevel.Debug);
}

public enum ServiceLogLevel { Debug, Warning, Error }

/// <summary>Passes the services' lines on to the game's log.</summary>
public sealed class DebugLogger : IServiceLogger
{
    void IServiceLogger.Log(string message, ServiceLogLevel logLevel)
    {
        switch (logLevel)
        {
            case ServiceLogLevel.Debug:
                Log.Info(message);
                break;
            case ServiceLogLevel.Warning:
                Log.Warning(message);
                break;
            case ServiceLogLevel.Error:
                Log.Error(message);
                break;
            default:
                throw new ArgumentOutOfRangeException(nameof(logLevel), logLevel, null);
        }
    }
}
