using System.Collections;

namespace Vantrel.Foundation.Dispatch;

/// <summary>Makes routines awaitable from any thread. They run on the main thread. Nothing in the game uses it.</summary>
public static class CoroutineExtensions
{
    /// <summary>Completes with what the routine yielded last.</summary>
    public static CoroutineAwaiter<object?> GetAwaiter(this IEnumerator routine) =>
        Start(new CoroutineAwaiter<object?>(), awaiter => Instructions.FromIEnumerator(awaiter, routine));

    /// <summary>Completes with the loaded asset.</summary>
    public static CoroutineAwaiter<T> GetRequestAwaiter<T>(this Task<T> request) =>
        Start(new CoroutineAwaiter<T>(), awaiter => Instructions.FromRequest(awaiter, request));

    /// <param name="instruction">Anything that a routine may yield, such as a wait of the engine.</param>
    public static CoroutineAwaiter GetVoidAwaiter(object? instruction) =>
        Start(new CoroutineAwaiter(), awaiter => Instructions.FromCoroutine(awaiter, instruction));

    private static TAwaiter Start<TAwaiter>(TAwaiter awaiter, Func<TAwaiter, IEnumerator> routine)
    {
        OrrinSyncContext.Post(() => IContext.OrrinContext.Instance.StartCoroutine(routine(awaiter)));
        return awaiter;
    }
}

/// <summary>Routines of two steps: wait for something, then complete its awaiter. Nothing in the game uses it.</summary>
internal static class Instructions
{
    public static IEnumerator FromCoroutine(CoroutineAwaiter awaiter, object? instruction)
    {
        yield return instruction;
        awaiter.NotifyCompleted();
    }

    public static IEnumerator FromRequest<T>(CoroutineAwaiter<T> awaiter, Task<T> request)
    {
        yield return request;
        if (request.IsCompletedSuccessfully)
            awaiter.NotifyCompleted(request.Result);
        else
            awaiter.NotifyCompleted(default!, request.Exception?.InnerException ?? new TaskCanceledException(request));
    }

    public static IEnumerator FromIEnumerator(CoroutineAwaiter<object?> awaiter, IEnumerator enumerator)
    {
        // The enumerator runs as a routine of its own, so that this one goes on and completes the awaiter even if it throws.
        yield return IContext.OrrinContext.Instance.StartCoroutine(enumerator);
        awaiter.NotifyCompleted(enumerator.Current);
    }
}

/// <summary>Awaits a routine. It keeps one continuation only, which runs on the main thread. Nothing in the game uses it.</summary>
public sealed class CoroutineAwaiter() : Operation(MainThread.Context)
{
    private protected override bool KeepsOnlyLastContinuation => true;

    public CoroutineAwaiter GetAwaiter() => this;

    public void GetResult() => ThrowUnlessSucceeded();

    public void NotifyCompleted(Exception? exception = null) => Complete(exception);
}

/// <summary>A <see cref="CoroutineAwaiter"/> with a result. Nothing in the game uses it.</summary>
public sealed class CoroutineAwaiter<T>() : CallbackOperation<T>(MainThread.Context)
{
    private protected override bool KeepsOnlyLastContinuation => true;
}
