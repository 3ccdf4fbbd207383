namespace Vantrel.Mediation.Runtime;

/// <summary>A cancellation token for the main thread. Unlike .NET's it runs its actions in the order of registration.</summary>
public sealed class CancelToken : IDisposable
{
    private Action? _cancelAction;

    public CancelToken(params ReadOnlySpan<CancelToken?> parents)
    {
        foreach (var parent in parents)
            parent?.Register(Cancel);
    }

    public bool IsCancellationRequested { get; private set; }

    public void Register(Action action)
    {
        if (IsCancellationRequested)
            action();
        else
            _cancelAction += action;
    }

    public void Cancel()
    {
        if (IsCancellationRequested)
            return;
        IsCancellationRequested = true;
        _cancelAction?.Invoke();
    }

    /// <summary>Drops the actions; the flag stays and still follows the parents.</summary>
    public void Dispose() => _cancelAction = null;
}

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
        _seed = millisecondsDelay >= LongDelayMilliseconds ? new TimerToken(Cancel) : new TimerCoroutine(Cancel);
        _seed.CancelAfter(millisecondsDelay);
    }

    public void Dispose()
    {
        _mergeToken.Dispose();
        _seed?.Dispose();
    }
}

/// <summary>A one-shot timer that runs an action on the main thread.</summary>
public interface ITimerSeed : IDisposable
{
    bool IsTimeout { get; }

    void CancelAfter(int millisecondsDelay);
}

/// <summary>A one-shot timer on the host's real-time timers, for delays of half an hour and more. Nothing in the game uses it.</summary>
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

/// <summary>A one-shot timer on the frame loop's real time.</summary>
public sealed class TimerCoroutine(Action action) : ITimerSeed
{
    private CancellationTokenSource? _running;

    public bool IsTimeout { get; private set; }

    public void CancelAfter(int millisecondsDelay)
    {
        Dispose();
        _running = CancellationTokenSource.CreateLinkedTokenSource(MediationWaits.Lifetime);
        Run(millisecondsDelay / 1000f, _running.Token).Detach();
    }

    private async Task Run(float seconds, CancellationToken token)
    {
        if (await Wait.RealSeconds(seconds, token).Quiet())
            return;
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
