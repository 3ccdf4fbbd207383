namespace Vantrel.Mediation.Requests.Tokens;

/// <summary>A one-shot timer of the thread pool, for delays too long to be worth a look in every frame.</summary>
public sealed class TimerToken : ITimerSeed
{
    private readonly CancellationTokenSource _source;
    private bool _isDisposed;

    public TimerToken(Action action, TimeProvider time)
    {
        _source = new CancellationTokenSource(Timeout.InfiniteTimeSpan, time);
        _source.Token.Register(() => MainThread.Run(action));
    }

    public bool IsTimeout => _source.IsCancellationRequested;

    public void CancelAfter(int millisecondsDelay)
    {
        if (!_isDisposed)
            _source.CancelAfter(millisecondsDelay);
    }

    public void Dispose()
    {
        _isDisposed = true;
        _source.Dispose();
    }
}
