namespace Vantrel.Engine.Time;

/// <summary>
/// Waits on the frame loop. The frame in which a wait begins does not count.
/// A cancelled wait throws, and resumes its waiter inside the call that cancels it.
/// </summary>
public static class Wait
{
    public static Task NextFrame(CancellationToken token = default) => Until(static () => true, token);

    /// <summary>On scaled time. A wait of 0 or less ends at the next update.</summary>
    public static Task Seconds(double seconds, CancellationToken token = default)
    {
        var due = Clock.Ticks + Clock.ToTicks(seconds);
        return Until(() => Clock.Ticks >= due, token);
    }

    /// <summary>On real time. A wait of 0 or less is complete at once.</summary>
    public static Task RealSeconds(double seconds, CancellationToken token = default)
    {
        if (seconds <= 0 && !token.IsCancellationRequested)
            return Task.CompletedTask;
        var due = Clock.RealTicks + Clock.ToTicks(seconds);
        return Until(() => Clock.RealTicks >= due, token);
    }

    public static Task While(Func<bool> condition, CancellationToken token = default) => Until(() => !condition(), token);

    public static Task Until(Func<bool> condition, CancellationToken token = default)
    {
        var wait = new PendingWait(condition, token);
        Scheduler.Update.Add(wait);
        return wait.Task;
    }

    private sealed class PendingWait : TaskCompletionSource, IPolled
    {
        private readonly Func<bool> _isDue;
        private readonly CancellationTokenRegistration _cancellation;

        public PendingWait(Func<bool> isDue, CancellationToken token)
        {
            _isDue = isDue;
            _cancellation = token.UnsafeRegister(static (wait, cancelled) => ((PendingWait)wait!).TrySetCanceled(cancelled), this);
        }

        public bool Poll()
        {
            try
            {
                if (!Task.IsCompleted && !_isDue())
                    return true;
                TrySetResult();
            }
            catch (Exception error)
            {
                TrySetException(error);
            }

            _cancellation.Unregister();
            return false;
        }
    }
}
