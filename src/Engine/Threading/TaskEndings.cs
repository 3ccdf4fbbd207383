using System.Runtime.CompilerServices;

namespace Vantrel.Engine.Threading;

/// <summary>Ways to end a task other than awaiting its result.</summary>
public static class TaskEndings
{
    /// <summary>Lets the task run on by itself. A failure is logged; cancellation is not.</summary>
    public static void Detach(this Task task)
    {
        if (!task.IsCompletedSuccessfully)
            _ = Observe(task);
    }

    private static async Task Observe(Task task)
    {
        try
        {
            await task.Quiet();
        }
        catch (Exception error)
        {
            Log.Exception(error);
        }
    }

    /// <summary>
    /// Awaits a worker's task and always goes on through the main thread's queue, even if the task has already ended,
    /// so that the order of things does not depend on the worker's speed.
    /// </summary>
    public static ConfiguredTaskAwaitable InLaterFrame(this Task task) =>
        task.ConfigureAwait(ConfigureAwaitOptions.ForceYielding | ConfigureAwaitOptions.ContinueOnCapturedContext);

    /// <inheritdoc cref="InLaterFrame(Task)"/>
    public static ConfiguredTaskAwaitable<T> InLaterFrame<T>(this Task<T> task) =>
        task.ConfigureAwait(ConfigureAwaitOptions.ForceYielding | ConfigureAwaitOptions.ContinueOnCapturedContext);

    /// <summary>Awaits the task and answers true if it was cancelled, instead of throwing.</summary>
    public static async Task<bool> Quiet(this Task task)
    {
        await task.ConfigureAwait(ConfigureAwaitOptions.SuppressThrowing | ConfigureAwaitOptions.ContinueOnCapturedContext);
        if (task.IsCanceled || task.Exception?.InnerException is OperationCanceledException)
            return true;
        await task;
        return false;
    }
}
