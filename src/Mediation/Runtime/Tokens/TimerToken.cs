namespace Vantrel.Mediation.Runtime.Tokens;

/// <summary>A one-shot timer on the host's real-time timers, for delays of half an hour and more.</summary>
public sealed class TimerToken : ITimerSeed
{
    private readonly CancellationTokenSource _source;
    private bool _isDisposed;

    public TimerToken(Action action)
    {
        _source = new CancellationTokenSource(Timeout.InfiniteTimeSpan, Clock.RealTimer);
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
