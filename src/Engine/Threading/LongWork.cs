using System.Runtime.InteropServices;

namespace Vantrel.Engine.Threading;

/// <summary>
/// Does long computations in the order of asking, on threads of its own. So the thread pool stays free for work that the game is
/// waiting for.
/// </summary>
/// <param name="threads">How many computations run at a time.</param>
/// <param name="yields">Whether everything else goes first on a computer with few cores.</param>
public sealed class LongWork(int threads, bool yields = false) : TaskScheduler
{
    /// <summary>Leaves a thread a quarter of a core that it shares with one other. On a busy computer, much less would take for ever.</summary>
    private const int Niceness = 5;

    private readonly Queue<Task> _waiting = [];
    private int _running;

    protected override void QueueTask(Task task)
    {
        lock (_waiting)
        {
            _waiting.Enqueue(task);
            if (_running == threads)
                return;
            _running++;
        }
        new Thread(WorkOff) { Name = "Long work", IsBackground = true }.Start();
    }

    private void WorkOff()
    {
        if (yields)
            StepBack();
        while (Next() is { } task)
            TryExecuteTask(task);
    }

    private Task? Next()
    {
        lock (_waiting)
        {
            if (!_waiting.TryDequeue(out var next))
                _running--;
            return next;
        }
    }

    /// <summary>On Linux the runtime's own priorities have no effect, and this concerns the calling thread alone.</summary>
    private static void StepBack()
    {
        if (OperatingSystem.IsLinux())
            _ = BeNicer(Niceness);
        else
            Thread.CurrentThread.Priority = ThreadPriority.BelowNormal;
    }

    protected override bool TryExecuteTaskInline(Task task, bool taskWasPreviouslyQueued) => false;

    protected override IEnumerable<Task> GetScheduledTasks() => _waiting;

    [DllImport("libc", EntryPoint = "nice")]
    private static extern int BeNicer(int increment);
}
