namespace Vantrel.Foundation.Dispatch;

/// <summary>The way back to the main thread, for code that plug-ins and pool tasks call.</summary>
public static class OrrinSyncContext
{
    public static SynchronizationContext Context => MainThread.Context;

    public static bool IsOrrinThread => MainThread.IsCurrent;

    /// <summary>Runs the action inside the call on the main thread, and posts it from any other.</summary>
    public static void Post(Action? action) => MainThread.Run(action);

    public static OrrinContextAwaiter WaitForOrrinThread() => new(Context);

    public static void CheckOrrinContext() => MainThread.Check();
}
