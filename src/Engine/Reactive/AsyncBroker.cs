using System.Collections.Concurrent;

namespace Vantrel.Engine.Reactive;

/// <summary>A broker whose subscribers answer with a task. They run side by side, and the publisher's task ends when all have.</summary>
public sealed class AsyncBroker
{
    private static readonly HostLocal<AsyncBroker> _default = new(() => new AsyncBroker());
    private readonly ConcurrentDictionary<Type, object> _topics = new();

    public static AsyncBroker Default => _default.Value;

    public IDisposable Subscribe<T>(Func<T, Task> handler) => Topic<T>().Add(handler);

    public Task Publish<T>(T message) => Topic<T>().CallAll(message);

    private Subscribers<Func<T, Task>> Topic<T>() =>
        (Subscribers<Func<T, Task>>)_topics.GetOrAdd(typeof(T), static _ => new Subscribers<Func<T, Task>>());
}
