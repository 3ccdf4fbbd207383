/*
 * Joins two reasons to stop in one merged token: the outer token's cancel and a timer that calls
 * Cancel here. IsTimeout asks the timer, so it tells a time-out from the other cancels.
 */
namespace Vantrel.Mediation.Runtime.Tokens;

/// <summary>Ends a single request, at its time-out or when its group is stopped.</summary>
public sealed class RequestToken(CancelToken? outerToken) : IDisposable
{
    private const int LongDelayMilliseconds = 1_800_000;

    private readonly CancelToken _mergeToken = new(outerToken);
    private ITimerSeed? _seed;

    public bool IsCancellationRequested => _mergeToken.IsCancellationRequested;
    public bool IsTimeout => _seed?.IsTimeout ?? false;

    public void Register(Action action) => _mergeToken.Register(action);

    public void Cancel() => _mergeToken.Cancel();

    public void CancelAfter(int millisecondsDelay)
    {
        _seed?.Dispose();
        // 1,800,000 ms is 30 minutes; a delay of exactly that already takes the TimerToken.
        _seed = millisecondsDelay >= LongDelayMilliseconds ? new TimerToken(Cancel) : new TimerCoroutine(Cancel);
        _seed.CancelAfter(millisecondsDelay);
    }

    public void Dispose()
    {
        _mergeToken.Dispose();
        _seed?.Dispose();
    }
}
