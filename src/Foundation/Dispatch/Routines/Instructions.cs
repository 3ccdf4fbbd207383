using System.Collections;

namespace Vantrel.Foundation.Dispatch.Routines;

/// <summary>Routines of two steps: wait for something, then complete its awaiter.</summary>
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
