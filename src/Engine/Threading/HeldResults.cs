namespace Vantrel.Engine.Threading;

/// <summary>
/// Keeps the results of a headless host's workers back until the main thread asks for them, and gives them out in the order of starting.
/// So no play depends on which thread was quicker. A blocking wait on the main thread counts as asking.
/// </summary>
internal sealed class HeldResults : TaskScheduler
{
    private readonly Queue<Task> _held = [];

    public bool IsEmpty => _held.Count == 0;

    public Task<T> Hold<T>(Task<T> work, TimeSpan patience) => Task.Factory.StartNew(
        () => Task.WaitAny([work], patience) == 0 ? work.GetAwaiter().GetResult() : throw Workers.Overdue(),
        CancellationToken.None, TaskCreationOptions.HideScheduler, this);

    public void ReleaseAll() => ReleaseUpTo(null);

    private void ReleaseUpTo(Task? last)
    {
        // With the context removed, awaiting code is posted and not run inline, just as when a pool thread ends the work.
        var context = SynchronizationContext.Current;
        SynchronizationContext.SetSynchronizationContext(null);
        while (last?.IsCompleted != true && _held.TryDequeue(out var next))
            TryExecuteTask(next);
        SynchronizationContext.SetSynchronizationContext(context);
    }

    protected override void QueueTask(Task task) => _held.Enqueue(task);

    protected override bool TryExecuteTaskInline(Task task, bool taskWasPreviouslyQueued)
    {
        if (!MainThread.IsCurrent)
            return false;
        ReleaseUpTo(task);
        return true;
    }

    protected override IEnumerable<Task> GetScheduledTasks() => _held;
}
