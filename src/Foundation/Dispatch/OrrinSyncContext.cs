using System.Runtime.CompilerServices;

namespace Vantrel.Foundation.Dispatch;

/// <summary>The way back to the main thread, for code that plug-ins and pool tasks call. Nothing in the game uses it.</summary>
public static class OrrinSyncContext
{
    public static SynchronizationContext Context => MainThread.Context;

    public static bool IsOrrinThread => MainThread.IsCurrent;

    /// <summary>Runs the action inside the call on the main thread, and posts it from any other.</summary>
    public static void Post(Action? action) => MainThread.Run(action);

    public static OrrinContextAwaiter WaitForOrrinThread() => new(Context);

    public static void CheckOrrinContext() => MainThread.Check();
}

/// <summary>Continues its awaiter on a context: at once when already there, else by a post. Nothing in the game uses it.</summary>
public readonly struct OrrinContextAwaiter(SynchronizationContext context) : INotifyCompletion
{
    public bool IsCompleted => SynchronizationContext.Current == context;

    public OrrinContextAwaiter GetAwaiter() => this;

    public void OnCompleted(Action continuation) => context.Post(static state => ((Action)state!)(), continuation);

    public void GetResult() { }
}
