namespace Vantrel.Game.Core.Performance;

/// <summary>Measures loading spans; any object serves as a span's key.</summary>
public interface ILoadingTimeAnnotation
{
    (string Status, bool Success) Start(object key, Annotation annotation);

    (string Status, bool Success) Stop(object key);
}

/// <summary>Logs the start and end of every loading span together with the tuner's answer.</summary>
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
