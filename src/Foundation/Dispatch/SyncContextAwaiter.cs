namespace Vantrel.Foundation.Dispatch;

/// <summary>An operation without a result.</summary>
/// <param name="syncContext">Whether it completes on the context of the thread that made it.</param>
public class SyncContextAwaiter(bool syncContext) : Operation(syncContext ? SynchronizationContext.Current : null)
{
    public SyncContextAwaiter GetAwaiter() => this;

    public void GetResult() => ThrowUnlessSucceeded();

    public void NotifyCompleted(Exception? exception = null) => Complete(exception);
}
