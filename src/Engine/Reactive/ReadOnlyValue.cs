using R3;

namespace Vantrel.Engine.Reactive;

/// <summary>A value that can be read and watched: a subscriber is told the current one at once, then every real change.</summary>
public class ReadOnlyValue<T> : Source<T>
{
    private readonly IDisposable? _feed;
    private int _version;

    /// <summary>Follows a stream and is empty until that has given its first value.</summary>
    public ReadOnlyValue(Observable<T> source) => _feed = source.Subscribe(Set);

    public ReadOnlyValue(Observable<T> source, T initial)
    {
        Announce(initial);
        _feed = source.Subscribe(Set);
    }

    private protected ReadOnlyValue() { }

    public T Value { get; private set; } = default!;
    public bool HasValue { get; private set; }

    private protected override void Greet(Observer<T> observer)
    {
        if (HasValue)
            observer.OnNext(Value);
    }

    private protected void Set(T value)
    {
        if (!HasValue || !EqualityComparer<T>.Default.Equals(Value, value))
            Announce(value);
    }

    private protected void Announce(T value)
    {
        Value = value;
        HasValue = true;
        var version = ++_version;
        foreach (var entry in Observers.Snapshot)
        {
            // A handler has set a newer value, which everybody has already been told. The older one must not follow it.
            if (version != _version)
                return;
            if (entry.IsActive)
                entry.Handler.OnNext(value);
        }
    }

    public override string ToString() => Value?.ToString() ?? "";

    public override void Dispose()
    {
        _feed?.Dispose();
        base.Dispose();
    }
}
