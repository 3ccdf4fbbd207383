/*
 * Waits in a detached task whose token is linked to the mediation's lifetime, so the end of either
 * the timer or the mediation stops the action from running.
 */
namespace Vantrel.Mediation.Runtime.Tokens;

/// <summary>A one-shot timer on the frame loop's real time.</summary>
public sealed class TimerCoroutine(Action action) : ITimerSeed
{
    private CancellationTokenSource? _running;

    public bool IsTimeout { get; private set; }

    public void CancelAfter(int millisecondsDelay)
    {
        // Ends an earlier wait, so only the latest delay counts.
        Dispose();
        _running = CancellationTokenSource.CreateLinkedTokenSource(MediationWaits.Lifetime);
        Run(millisecondsDelay / 1000f, _running.Token).Detach();
    }

    private async Task Run(float seconds, CancellationToken token)
    {
        if (await Wait.RealSeconds(seconds, token).Quiet())
            return;
        // Set before the action, so that code run by it already sees the time-out.
        IsTimeout = true;
        action();
    }

    public void Dispose()
    {
        _running?.Cancel();
        _running?.Dispose();
        _running = null;
    }
}
