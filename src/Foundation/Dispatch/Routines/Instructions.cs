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
        // A routine of its own, so that the awaiter is also released when the enumerator throws.
        yield return IContext.OrrinContext.Instance.StartCoroutine(enumerator);
        awaiter.NotifyCompleted(enumerator.Current);
    }
}
