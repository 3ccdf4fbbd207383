using System.Collections.Concurrent;
using R3;

namespace Vantrel.Engine.Reactive;

/// <summary>
/// Delivers a message to the subscribers of its exact type, in order, inside the call. Nothing is stored.
/// A handler that throws is logged, and the others still hear.
/// </summary>
public sealed class Broker
{
    private static readonly HostLocal<Broker> _default = new(() => new Broker());
    private static readonly HostLocal<Broker> _effects = new(() => new Broker());
    private readonly ConcurrentDictionary<Type, object> _topics = new();

    public static Broker Default => _default.Value;

    /// <summary>The broker for requests of visual effects.</summary>
    public static Broker Effects => _effects.Value;

    public IDisposable Subscribe<T>(Action<T> handler) => Topic<T>().Add(handler);

    /// <summary>The messages as a stream, for operators.</summary>
    public Observable<T> Receive<T>() => Observable.Create<T>(observer => Subscribe<T>(observer.OnNext));

    public void Publish<T>(T message)
    {
        foreach (var entry in Topic<T>().Snapshot)
            if (entry.IsActive)
                Deliver(message, entry.Handler);
    }

    private static void Deliver<T>(T message, Action<T> handler)
    {
        try
        {
            handler(message);
        }
        catch (Exception error)
        {
            Log.Exception(error, tag: typeof(T).ToString());
        }
    }

    private Subscribers<Action<T>> Topic<T>() =>
        (Subscribers<Action<T>>)_topics.GetOrAdd(typeof(T), static _ => new Subscribers<Action<T>>());
}
