namespace Vantrel.Mediation.Loaders;

/// <summary>Gives up a rewarded trigger that still waits for its ad. Once the ad is being shown it does nothing.</summary>
public interface ICancelToken
{
    bool IsCancelled { get; }

    void Cancel();
}
