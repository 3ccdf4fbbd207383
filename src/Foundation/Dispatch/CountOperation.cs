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

    // The last arrival may come from another thread after an awaiter has looked at the count but before it registers its continuation.
    // The count is then full while the completion is still on its way, so queueing must stay allowed until that has really run.
    private protected override bool IsTooLateToQueue => HasFinished || initCount <= 0;
}
