namespace Vantrel.Game.Core.Performance;

/// <summary>Passes page stages and loading spans on to the platform's performance tuner.</summary>
public sealed class AndroidPerformanceTuner : IFrameTimeAnnotation, ILoadingTimeAnnotation
{
    /// <summary>The tuner's number for loading between levels.</summary>
    private const int InterLevel = 5;

    private readonly IPerformanceTuner _tuner = Devices.Get<IPerformanceTuner>(static () => new IdlePerformanceTuner());
    private readonly Dictionary<object, long> _runningSpans = [];

    public void Initialize()
    {
        Log.Info($"Performance tuner started: {_tuner.Start()}");
        _tuner.Uploaded.AddListener(request => Log.Info($"Performance tuner uploaded: {request}"));
    }

    public (string Status, bool Success) Set(Annotation annotation)
    {
        var (loadStage, pageStage) = AnnotationConvert.ConvertToFrameTimeAnnotation(annotation);
        return ConvertToResult(_tuner.SetAnnotation((int)loadStage, (int)pageStage));
    }

    public (string Status, bool Success) Start(object key, Annotation annotation)
    {
        if (_runningSpans.ContainsKey(key))
            return ("KeyAlreadyExists", false);
        var (loadStage, pageStage) = AnnotationConvert.ConvertToLoadingTimeAnnotation(annotation);
        (var code, _runningSpans[key]) = _tuner.StartLoading(InterLevel, (int)loadStage, (int)pageStage);
        return ConvertToResult(code);
    }

    public (string Status, bool Success) Stop(object key) =>
        _runningSpans.Remove(key, out var handle) ? ConvertToResult(_tuner.StopLoading(handle)) : ("KeyNotFound", false);

    private static (string, bool) ConvertToResult(TunerCode code) => (code.ToString(), code == TunerCode.Ok);
}

/// <summary>
/// Sets the stage that a measurement does not use to "none", as the tuner requires: the load stage for frame times, and the page
/// stage for loading times.
/// </summary>
public static class AnnotationConvert
{
    public static Annotation ConvertToFrameTimeAnnotation(Annotation annotation) => annotation with { LoadStage = LoadStage.None };

    public static Annotation ConvertToLoadingTimeAnnotation(Annotation annotation) => annotation with { PageStage = PageStage.None };
}
