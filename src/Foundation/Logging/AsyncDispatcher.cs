using System.Collections.Concurrent;

namespace Vantrel.Foundation.Logging;

/// <summary>A background thread that runs logging work in posting order. Disposing lets it finish what is queued.</summary>
public sealed class AsyncDispatcher : IDisposable
{
    private static readonly HostLocal<AsyncDispatcher> _default = new(() => new("Logger-Thread"));
    private readonly BlockingCollection<Action> _queue = [];
    private readonly Thread _thread;

    public AsyncDispatcher(string threadName)
    {
        _thread = new Thread(Work) { Name = threadName, IsBackground = true };
        _thread.Start();
    }

    public static AsyncDispatcher Default => _default.Value;

    private void Work()
    {
        foreach (var action in _queue.GetConsumingEnumerable())
        {
            try
            {
                action();
            }
            catch (Exception)
            {
                // The failure is swallowed: logging it would queue more work here, which could fail in turn without end.
            }
        }
    }

    public void Post(Action? action)
    {
        lock (_queue)
            if (action is not null && !_queue.IsAddingCompleted)
                _queue.Add(action);
    }

    public void Dispose()
    {
        lock (_queue)
            _queue.CompleteAdding();
        _thread.Join();
    }
}
