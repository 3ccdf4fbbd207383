/*
 * Answers Ok throughout and keeps only the last annotated page stage and a handle counter.
 */
namespace Vantrel.Engine.Platform.StandIns;

/// <summary>Accepts every call and measures nothing.</summary>
public sealed class IdlePerformanceTuner : IPerformanceTuner
{
    private long _lastHandle;

    public GameEvent<string> Uploaded { get; } = new();

    public int PageStage { get; private set; }

    public TunerCode Start() => TunerCode.Ok;

    public TunerCode SetAnnotation(int loadStage, int pageStage)
    {
        PageStage = pageStage;
        return TunerCode.Ok;
    }

    /// <summary>
    /// The counter rises before it is returned, so the first handle is 1 and each loading gets its
    /// own.
    /// </summary>
    public (TunerCode Code, long Handle) StartLoading(int loadingState, int loadStage, int pageStage) => (TunerCode.Ok, ++_lastHandle);

    public TunerCode StopLoading(long handle) => TunerCode.Ok;
}
