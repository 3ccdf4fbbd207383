using System.Runtime.CompilerServices;
using System.Runtime.ExceptionServices;

namespace Vantrel.Foundation.Dispatch;

/// <summary>Something awaitable that another party completes. Its continuations run once, in order of registration.</summary>
/// <param name="home">The context on which it completes; without one it completes on the thread that says so.</param>
public abstract class Operation(SynchronizationContext? home) : INotifyCompletion
{
    private readonly Lock _gate = new();
    private Action? _continuations;
    private Exception? _exception;

    public virtual bool IsCompleted => HasFinished;

    private protected bool HasFinished { get; private set; }

    private protected virtual bool KeepsOnlyLastContinuation => false;

    public virtual void OnCompleted(Action continuation)
    {
        if (!TryQueue(continuation))
            throw new InvalidOperationException("Method [OnCompleted] Called after completed in class CoroutineAwaiter.");
    }

    /// <summary>Like <see cref="OnCompleted"/>, but runs the continuation at once when the operation is already complete.</summary>
    public void Listen(Action? continuation)
    {
        if (continuation is not null && !TryQueue(continuation))
            continuation();
    }

    private protected virtual bool IsTooLateToQueue => IsCompleted;

    private bool TryQueue(Action continuation)
    {
        lock (_gate)
        {
            if (IsTooLateToQueue)
                return false;
            _continuations = KeepsOnlyLastContinuation ? continuation : _continuations + continuation;
            return true;
        }
    }

    private protected void Complete(Exception? exception, Action? storeResult = null)
    {
        if (home is not null && SynchronizationContext.Current != home)
            home.Post(_ => Finish(exception, storeResult), null);
        else
            Finish(exception, storeResult);
    }

    private void Finish(Exception? exception, Action? storeResult)
    {
        Action? continuations;
        lock (_gate)
        {
            storeResult?.Invoke();
            _exception = exception;
            HasFinished = true;
            continuations = _continuations;
            _continuations = null;
        }
        continuations?.Invoke();
    }

    private protected void ThrowUnlessSucceeded()
    {
        if (!IsCompleted)
            throw new InvalidOperationException("Can not call [GetResult] method before completed.");
        if (_exception is not null)
            ExceptionDispatchInfo.Throw(_exception);
    }
}

/// <summary>An operation without a result.</summary>
/// <param name="syncContext">Whether it completes on the context of the thread that made it.</param>
public class SyncContextAwaiter(bool syncContext) : Operation(syncContext ? SynchronizationContext.Current : null)
{
    public SyncContextAwaiter GetAwaiter() => this;

    public void GetResult() => ThrowUnlessSucceeded();

    public void NotifyCompleted(Exception? exception = null) => Complete(exception);
}

/// <summary>An operation that one callback completes. Nothing in the game uses it.</summary>
public sealed class CallbackOperation(bool syncContext = true) : SyncContextAwaiter(syncContext)
{
    public void Callback() => NotifyCompleted();
}

/// <summary>An operation that one callback completes with a result. Nothing in the game uses it.</summary>
public class CallbackOperation<T> : Operation
{
    private T _result = default!;

    public CallbackOperation(bool syncContext = true) : base(syncContext ? SynchronizationContext.Current : null) { }

    private protected CallbackOperation(SynchronizationContext home) : base(home) { }

    public CallbackOperation<T> GetAwaiter() => this;

    public T GetResult()
    {
        ThrowUnlessSucceeded();
        return _result;
    }

    public void NotifyCompleted(T result, Exception? exception = null) => Complete(exception, () => _result = result);
}

/// <summary>An operation that is complete after a number of arrivals; with a count of 0, from the start.</summary>
public sealed class CountOperation(int initCount, bool requireThreadSafe = true, bool syncContext = true) : SyncContextAwaiter(syncContext)
{
    private int _arrivals;

    public override bool IsCompleted => Volatile.Read(ref _arrivals) >= initCount;

    public void Sync()
    {
        if ((requireThreadSafe ? Interlocked.Increment(ref _arrivals) : ++_arrivals) >= initCount)
            NotifyCompleted();
    }

    // The last arrival may come from another thread after an awaiter has looked at the count but before it registers its continuation.
    // The count is then full while the completion is still on its way, so queueing must stay allowed until that has really run.
    private protected override bool IsTooLateToQueue => HasFinished || initCount <= 0;
}
