namespace Vantrel.Mediation.Tests;

internal static class EndedTasks
{
    /// <summary>The result of a task that must have ended by now; waiting for it would stop the frames that it needs.</summary>
    public static T Ended<T>(this Task<T> task)
    {
        Assert.True(task.IsCompleted, "The task has not ended.");
        return task.GetAwaiter().GetResult();
    }
}
