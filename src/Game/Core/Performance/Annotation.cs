namespace Vantrel.Game.Core.Performance;

public enum LoadStage { Invalid, None, LevelResLoad }

public enum PageStage { Invalid, None, Main, ModelDown, Ufo, ExtraTime, MagicHat, Play, Success, Revive, Fail, Pause, ResumeCountDown }

/// <summary>The label under which the performance tuner groups frame times and loading times.</summary>
public sealed record Annotation(LoadStage LoadStage = LoadStage.Invalid, PageStage PageStage = PageStage.Invalid);
