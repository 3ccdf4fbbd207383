namespace Vantrel.Engine.Platform;

public enum TunerCode { Ok, NotInitialized }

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
