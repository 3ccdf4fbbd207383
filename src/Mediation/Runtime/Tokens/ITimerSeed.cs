namespace Vantrel.Mediation.Runtime.Tokens;

/// <summary>A one-shot timer that runs an action on the main thread.</summary>
public interface ITimerSeed : IDisposable
{
    bool IsTimeout { get; }

    void CancelAfter(int millisecondsDelay);
}
