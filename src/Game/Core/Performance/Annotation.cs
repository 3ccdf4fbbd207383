namespace Vantrel.Game.Core.Performance;

public enum LoadStage { Invalid, None, LevelResLoad }

public enum PageStage { Invalid, None, Main, ModelDown, Ufo, ExtraTime, MagicHat, Play, Success, Revive, Fail, Pause, ResumeCountDown }

/// <summary>The label under which the performance tuner groups frame times and loading times.</summary>
public sealed record Annotation(LoadStage LoadStage = LoadStage.Invalid, PageStage PageStage = PageStage.Invalid);

/// <summary>
/// Sets the stage that a measurement does not use to "none", as the tuner requires: the load stage for frame times, and the page
/// stage for loading times.
/// </summary>
public static class AnnotationConvert
{
    public static Annotation ConvertToFrameTimeAnnotation(Annotation annotation) => annotation with { LoadStage = LoadStage.None };

    public static Annotation ConvertToLoadingTimeAnnotation(Annotation annotation) => annotation with { PageStage = PageStage.None };
}

public static class AnnotationFormatter
{
    public static string Format(Annotation annotation) => $"LoadStage:{annotation.LoadStage}, PageStage:{annotation.PageStage}";
}
