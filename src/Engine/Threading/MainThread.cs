using System.Collections.Concurrent;
using System.Runtime.CompilerServices;

namespace Vantrel.Engine.Threading;

/// <summary>The thread of the frame loop, on which all game code runs.</summary>
public static class MainThread
{
    private static readonly HostLocal<MainContext> _context = new(() => new MainContext());

    /// <summary>One object for the whole run, so it can be compared by reference.</summary>
    public static SynchronizationContext Context => _context.Value;

    public static int Id => _context.Value.ThreadId;

    public static bool IsCurrent => Environment.CurrentManagedThreadId == Id;

    /// <summary>Frames are stepped by hand, as on a headless host, so the thread can afford to wait for others.</summary>
    internal static bool IsStepped => _context.Value.IsStepped;

    internal static bool HasPosted => !_context.Value.Posted.IsEmpty;

    public static void Check()
    {
        if (!IsCurrent)
            throw new InvalidOperationException("Current Execute Not On Orrin Thread!");
    }

    /// <summary>Runs the action at the next update step, in posting order.</summary>
    public static void Post(Action? action)
    {
        if (action is not null)
            Context.Post(static call => ((Action)call!)(), action);
    }

    /// <summary>Runs the action inside the call on the main thread, and posts it from any other.</summary>
    public static void Run(Action? action)
    {
        if (IsCurrent)
            action?.Invoke();
        else
            Post(action);
    }

    public static Switcher Switch() => default;

    internal static void Install(bool isStepped)
    {
        _context.Value.IsStepped = isStepped;
        SynchronizationContext.SetSynchronizationContext(Context);
    }

    /// <summary>Work that is posted meanwhile waits for the next frame.</summary>
    internal static void RunPosted()
    {
        var posted = _context.Value.Posted;
        for (var left = posted.Count; left > 0 && posted.TryDequeue(out var work); left--)
            Log.Guard(work, static entry => entry.Callback(entry.State));
    }

    public readonly struct Switcher : INotifyCompletion
    {
        public bool IsCompleted => IsCurrent;

        public Switcher GetAwaiter() => this;

        public void OnCompleted(Action continuation) => Post(continuation);

        public void GetResult()
        {
        }
    }

    private sealed class MainContext : SynchronizationContext
    {
        public readonly int ThreadId = Environment.CurrentManagedThreadId;
        public readonly ConcurrentQueue<(SendOrPostCallback Callback, object? State)> Posted = [];
        public bool IsStepped;

        public override void Post(SendOrPostCallback callback, object? state) => Posted.Enqueue((callback, state));

        public override SynchronizationContext CreateCopy() => this;
    }
}
