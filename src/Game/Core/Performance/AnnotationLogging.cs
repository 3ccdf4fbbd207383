/*
 * Wraps the two annotation services in decorators that call the inner service first, log its
 * status and hand its result back unchanged. They write through Debug on IServiceLogger, whose
 * default body calls Log; DebugLogger then picks the game log's method by level.
 */
namespace Vantrel.Game.Core.Performance;

/// <summary>The log gets every frame label, and the start and end of every loading span, together with the tuner's answer.</summary>
public sealed class FrameTimeAnnotationLogging(IFrameTimeAnnotation inner, IServiceLogger logger) : IFrameTimeAnnotation
{
    public (string Status, bool Success) Set(Annotation annotation)
    {
        var result = inner.Set(annotation);
        // The label appears as the caller gave it, before any conversion in the inner service: an
        // annotation made with only the page stage Main prints {LoadStage:Invalid,
        // PageStage:Main}. The outer braces are literal.
        logger.Debug($"FrameTimeAnnotation : Set : [{result.Status}] : {{{AnnotationFormatter.Format(annotation)}}}");
        return result;
    }
}

public sealed class LoadingTimeAnnotationLogging(ILoadingTimeAnnotation inner, IServiceLogger logger) : ILoadingTimeAnnotation
{
    public (string Status, bool Success) Start(object key, Annotation annotation)
    {
        var result = inner.Start(key, annotation);
        logger.Debug($"LoadingTimeAnnotation : Start({key}): [{result.Status}] : {AnnotationFormatter.Format(annotation)}");
        return result;
    }

    public (string Status, bool Success) Stop(object key)
    {
        var result = inner.Stop(key);
        logger.Debug($"LoadingTimeAnnotation : Stop({key}): [{result.Status}]");
        return result;
    }
}

public static class AnnotationFormatter
{
    public static string Format(Annotation annotation) => $"LoadStage:{annotation.LoadStage}, PageStage:{annotation.PageStage}";
}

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
    /// <summary>
    /// Implemented explicitly, so that the name Log inside this class still means the static game
    /// log and not this method. Debug lines come out through Info.
    /// </summary>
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
                // A level outside the enum throws instead of silently losing the line.
                throw new ArgumentOutOfRangeException(nameof(logLevel), logLevel, null);
        }
    }
}
