namespace Vantrel.Game.Core.Performance;

/// <summary>Labels the frames from now on.</summary>
public interface IFrameTimeAnnotation
{
    (string Status, bool Success) Set(Annotation annotation);
}
