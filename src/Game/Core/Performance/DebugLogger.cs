namespace Vantrel.Game.Core.Performance;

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
