namespace Vantrel.Foundation.Dispatch;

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

    // The last arrival may come from another thread between an awaiter's look at the count and its registration.
    // The completion is then still on its way and will find the continuation.
    private protected override bool IsTooLateToQueue => HasFinished || initCount <= 0;
}
