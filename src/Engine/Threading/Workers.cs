namespace Vantrel.Engine.Threading;

/// <summary>
/// Work on pool threads whose end matters: quitting waits for it, and so does each frame of a headless host, which keeps tests repeatable.
/// Such work must never wait for the main thread. What must hold up neither uses <see cref="RunAside{T}"/>, and long computations for
/// later use <see cref="LongWork"/>.
/// </summary>
public static class Workers
{
    private static readonly TimeSpan _headlessPatience = TimeSpan.FromMinutes(3);
    private static readonly TimeSpan _exitPatience = TimeSpan.FromSeconds(30);
    private static readonly Tally _inProcess = new();
    private static readonly HostLocal<HeldResults> _held = new(() => new HeldResults());
    private static readonly HostLocal<Tally> _tally = new(() => new Tally());

    /// <summary>The exit waits for the workers, because it unloads the native libraries and would crash a thread still in one.</summary>
    static Workers() => AppDomain.CurrentDomain.ProcessExit += (_, _) => _inProcess.WaitUntilEmpty(_exitPatience);

    public static Task RunAside(Action work) => RunAside(() =>
    {
        work();
        return true;
    });

    /// <summary>Needs no host, and holds up only the end of the process.</summary>
    public static Task<T> RunAside<T>(Func<T> work)
    {
        _inProcess.Add(1);
        return Task.Run(() =>
        {
            try
            {
                return work();
            }
            finally
            {
                _inProcess.Add(-1);
            }
        });
    }

    public static Task Run(Action work) => Run(() =>
    {
        work();
        return true;
    });

    public static Task<T> Run<T>(Func<T> work) => Run(() => Task.FromResult(work()));

    public static Task Run(Func<Task> work) => Run(async () =>
    {
        await work().ConfigureAwait(false);
        return true;
    });

    public static Task<T> Run<T>(Func<Task<T>> work)
    {
        var tally = _tally.Value;
        var result = new TaskCompletionSource<T>();
        tally.Add(1);
        RunAside(work).Unwrap().ContinueWith(
            done =>
            {
                // The waiters' continuations are posted first, so whoever sees the tally empty finds them in the queue.
                result.SetFromTask(done);
                tally.Add(-1);
            },
            CancellationToken.None, TaskContinuationOptions.ExecuteSynchronously, TaskScheduler.Default);
        return MainThread.IsStepped && MainThread.IsCurrent ? _held.Value.Hold(result.Task, _headlessPatience) : result.Task;
    }

    internal static void WaitUntilIdle()
    {
        _held.Value.ReleaseAll();
        if (!_tally.Value.WaitUntilEmpty(_headlessPatience))
            throw Overdue();
    }

    internal static TimeoutException Overdue() => new("Work given to Workers.Run has not ended. Does it wait for the main thread?");

    /// <summary>
    /// Waits for the workers at quit. A save may continue on the main thread and then start a further write,
    /// so workers and posted work take turns until neither has anything left.
    /// </summary>
    internal static void Finish(TimeSpan patience)
    {
        // What a headless host has saved must not depend on how busy the machine is.
        var end = Environment.TickCount64 + (long)(MainThread.IsStepped ? _headlessPatience : patience).TotalMilliseconds;
        while (Environment.TickCount64 < end && HasWorkLeft())
        {
            _held.Value.ReleaseAll();
            MainThread.RunPosted();
        }
    }

    private static bool HasWorkLeft() =>
        !_tally.Value.WaitUntilEmpty(TimeSpan.FromMilliseconds(5)) || !_held.Value.IsEmpty || MainThread.HasPosted;

    private sealed class Tally
    {
        private readonly object _gate = new();
        private int _running;

        public void Add(int change)
        {
            lock (_gate)
            {
                _running += change;
                Monitor.PulseAll(_gate);
            }
        }

        public bool WaitUntilEmpty(TimeSpan patience)
        {
            lock (_gate)
            {
                while (_running > 0)
                {
                    if (!Monitor.Wait(_gate, patience))
                        return false;
                }

                return true;
            }
        }
    }
}
