/*
 * Gives each test a temporary directory that outlives its hosts, and deletes it after the last one
 * is disposed.
 */
namespace Vantrel.Services.Tests;

/// <summary>A host that can be quit and started again on the same data directory.</summary>
public abstract class Restartable : IDisposable
{
    private readonly DirectoryInfo _data = Directory.CreateTempSubdirectory("vantrel-test-");

    protected Restartable() => Host = Host.Headless(new() { DataDirectory = _data.FullName });

    protected Host Host { get; private set; }

    protected void Restart(double hoursLater = 0)
    {
        var options = new HeadlessOptions { DataDirectory = _data.FullName, UtcNow = Clock.LiveUtcNow.AddHours(hoursLater) };
        Host.Dispose();
        Host = Host.Headless(options);
    }

    /// <summary>
    /// Steps the host until the task ends, then rethrows its own exception, not an
    /// AggregateException.
    /// </summary>
    protected void Finish(Task task)
    {
        Host.StepUntil(() => task.IsCompleted);
        task.GetAwaiter().GetResult();
    }

    public void Dispose()
    {
        Host.Dispose();
        _data.Delete(recursive: true);
        GC.SuppressFinalize(this);
    }
}
