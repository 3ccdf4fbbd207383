using System.Collections;

namespace Vantrel.Foundation.Dispatch;

/// <summary>Awaits a routine and gives what that yielded last. It keeps one continuation only, which runs on the main thread.</summary>
public sealed class CoroutineAwaiter() : CallbackOperation<object?>(MainThread.Context)
{
    private protected override bool KeepsOnlyLastContinuation => true;
}

public static class CoroutineExtensions
{
    /// <summary>Runs the routine on the main thread, whichever thread asks. The engine's waits and loads are tasks and need nothing of the kind.</summary>
    public static CoroutineAwaiter GetAwaiter(this IEnumerator routine)
    {
        var awaiter = new CoroutineAwaiter();
        MainThread.Run(() => Complete(awaiter, routine).Detach());
        return awaiter;
    }

    private static async Task Complete(CoroutineAwaiter awaiter, IEnumerator routine)
    {
        await Routine.Start(routine).End();
        awaiter.NotifyCompleted(routine.Current);
    }
}
