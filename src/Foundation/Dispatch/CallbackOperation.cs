/*
 * Turns a single callback into something awaitable, with or without a result. The awaiting code
 * resumes once NotifyCompleted has gone through Operation.Complete.
 */
namespace Vantrel.Foundation.Dispatch;

/// <summary>An operation that one callback completes.</summary>
public sealed class CallbackOperation(bool syncContext = true) : SyncContextAwaiter(syncContext)
{
    public void Callback() => NotifyCompleted();
}

/// <summary>An operation that one callback completes with a result.</summary>
public class CallbackOperation<T> : Operation
{
    private T _result = default!;

    /// <summary>
    /// The context is captured here, so the thread that constructs the operation decides where it
    /// completes.
    /// </summary>
    public CallbackOperation(bool syncContext = true) : base(syncContext ? SynchronizationContext.Current : null) { }

    private protected CallbackOperation(SynchronizationContext home) : base(home) { }

    public CallbackOperation<T> GetAwaiter() => this;

    public T GetResult()
    {
        // Checked first, so a failed operation throws its exception and never hands out the stored
        // result.
        ThrowUnlessSucceeded();
        return _result;
    }

    /// <summary>
    /// The result is stored inside Finish, before the continuations run, so they can read it at
    /// once.
    /// </summary>
    public void NotifyCompleted(T result, Exception? exception = null) => Complete(exception, () => _result = result);
}
