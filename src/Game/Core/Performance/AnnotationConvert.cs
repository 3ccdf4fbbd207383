namespace Vantrel.Game.Core.Performance;

/// <summary>The tuner wants the stage that a measurement is not about set to "none".</summary>
public static class AnnotationConvert
{
    public static Annotation ConvertToFrameTimeAnnotation(Annotation annotation) => annotation with { LoadStage = LoadStage.None };

    public static Annotation ConvertToLoadingTimeAnnotation(Annotation annotation) => annotation with { PageStage = PageStage.None };
}
