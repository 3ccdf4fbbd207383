namespace Vantrel.Foundation.Dispatch.Routines;

/// <summary>Awaits a routine. It keeps one continuation only, which runs on the main thread.</summary>
public sealed class CoroutineAwaiter() : Operation(MainThread.Context)
{
    private protected override bool KeepsOnlyLastContinuation => true;

    public CoroutineAwaiter GetAwaiter() => this;

    public void GetResult() => ThrowUnlessSucceeded();

    public void NotifyCompleted(Exception? exception = null) => Complete(exception);
}

/// <summary>A <see cref="CoroutineAwaiter"/> with a result.</summary>
public sealed class CoroutineAwaiter<T>() : CallbackOperation<T>(MainThread.Context)
{
    private protected override bool KeepsOnlyLastContinuation => true;
}
