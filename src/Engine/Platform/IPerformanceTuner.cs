namespace Vantrel.Engine.Platform;

public enum TunerCode { Ok, NotInitialized, InvalidAnnotation, InvalidLoadingHandle }

/// <summary>A service that groups frame times and loading times by the stage numbers that the game gives it.</summary>
public interface IPerformanceTuner
{
    /// <summary>Raised with the request's name whenever measurements were uploaded.</summary>
    GameEvent<string> Uploaded { get; }

    TunerCode Start();

    TunerCode SetAnnotation(int loadStage, int pageStage);

    (TunerCode Code, long Handle) StartLoading(int loadingState, int loadStage, int pageStage);

    TunerCode StopLoading(long handle);
}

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

    public (TunerCode Code, long Handle) StartLoading(int loadingState, int loadStage, int pageStage) => (TunerCode.Ok, ++_lastHandle);

    public TunerCode StopLoading(long handle) => TunerCode.Ok;
}
