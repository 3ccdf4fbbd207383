/*
 * Holds one outcome and a list of waiters, each with a task of its own. The first TrySet, TryFail
 * or TryCancel fixes the outcome, and ResumeIf then has Resume pass it on to the waiters. From
 * another thread Resume is only posted, so the setter may return before they go on.
 */
namespace Vantrel.Engine.Threading;

/// <summary>
/// A result that is set once. Unlike a task it resumes all its waiters in order, inside the setting call on the main thread.
/// </summary>
public class Completion<T>
{
    private readonly TaskCompletionSource<T> _outcome = new();
    private readonly List<TaskCompletionSource<T>> _waiters = [];

    public bool IsSet => _outcome.Task.IsCompleted;

    public bool TrySet(T result) => ResumeIf(_outcome.TrySetResult(result));

    public bool TryFail(Exception error) => ResumeIf(_outcome.TrySetException(error));

    public bool TryCancel() => ResumeIf(_outcome.TrySetCanceled());

    public Task<T> Wait(CancellationToken token = default)
    {
        var waiter = new TaskCompletionSource<T>();
        lock (_waiters)
        {
            // Resume empties the list under this lock after the outcome is set, so a waiter is
            // either in the list by then or finds the outcome here.
            if (IsSet)
                return _outcome.Task;
            _waiters.Add(waiter);
        }

        return token.CanBeCanceled ? WaitOrCancel(waiter, token) : waiter.Task;
    }

    private static async Task<T> WaitOrCancel(TaskCompletionSource<T> waiter, CancellationToken token)
    {
        // Cancels this waiter alone. It stays in the list, where the later TrySetFromTask has no
        // effect on it.
        using var cancellation = token.Register(() => waiter.TrySetCanceled(token));
        return await waiter.Task;
    }

    private bool ResumeIf(bool wasSet)
    {
        if (wasSet)
            MainThread.Run(Resume);
        return wasSet;
    }

    private void Resume()
    {
        TaskCompletionSource<T>[] waiters;
        lock (_waiters)
        {
            waiters = [.. _waiters];
            _waiters.Clear();
        }

        // The lock is released first, because continuations can run inside this call and may call
        // Wait again.
        foreach (var waiter in waiters)
            waiter.TrySetFromTask(_outcome.Task);
    }
}

/// <summary>A <see cref="Completion{T}"/> without a value.</summary>
public sealed class Completion : Completion<bool>
{
    public bool TrySet() => TrySet(true);
}
