namespace Vantrel.Game.Core.Performance;

/// <summary>The label under which the performance tuner groups frame times and loading times.</summary>
public sealed record Annotation(LoadStage LoadStage = LoadStage.Invalid, PageStage PageStage = PageStage.Invalid);

public enum LoadStage { Invalid, None, LevelResLoad }

public enum PageStage { Invalid, None, Main, ModelDown, Ufo, ExtraTime, MagicHat, Play, Success, Revive, Fail, Pause, ResumeCountDown }

/// <summary>Labels the frames from now on.</summary>
public interface IFrameTimeAnnotation
{
    (string Status, bool Success) Set(Annotation annotation);
}

/// <summary>Measures loading spans; any object serves as a span's key.</summary>
public interface ILoadingTimeAnnotation
{
    /// <summary>The key of the span from the press on play to the filled board: the home screen starts it, and the level ends it.</summary>
    public const string GameNext = "GameNext";

    (string Status, bool Success) Start(object key, Annotation annotation);

    (string Status, bool Success) Stop(object key);
}
