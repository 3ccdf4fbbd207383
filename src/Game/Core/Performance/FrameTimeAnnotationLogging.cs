/*
 * Decorates a frame labelling service: the inner call comes first because its status goes into the
 * log line, and its result returns unchanged.
 */
namespace Vantrel.Game.Core.Performance;

/// <summary>Logs every frame label together with the tuner's answer.</summary>
public sealed class FrameTimeAnnotationLogging(IFrameTimeAnnotation inner, IServiceLogger logger) : IFrameTimeAnnotation
{
    public (string Status, bool Success) Set(Annotation annotation)
    {
        var result = inner.Set(annotation);
        logger.Debug($"FrameTimeAnnotation : Set : [{result.Status}] : {{{AnnotationFormatter.Format(annotation)}}}");
        return result;
    }
}
