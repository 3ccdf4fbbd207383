namespace Vantrel.Game.Core.Performance;

/// <summary>
/// Sets the stage that a measurement does not use to "none", as the tuner requires: the load stage for frame times, and the page
/// stage for loading times.
/// </summary>
public static class AnnotationConvert
{
    public static Annotation ConvertToFrameTimeAnnotation(Annotation annotation) => annotation with { LoadStage = LoadStage.None };

    public static Annotation ConvertToLoadingTimeAnnotation(Annotation annotation) => annotation with { PageStage = PageStage.None };
}
