using R3;

namespace Vantrel.Engine.Reactive;

/// <summary>
/// Gives a new subscriber the last publication and then every further one, equal or not. When a handler publishes again,
/// those not yet told hear the earlier publication first, so that nobody is left with the older one.
/// </summary>
public sealed class Latest<T> : Source<T>
{
    private Subscribers<Observer<T>>.Entry[] _audience = [];
    private int _told;

    public Latest() { }

    public Latest(T initial) => Publish(initial);

    public T Value { get; private set; } = default!;
    public bool HasValue { get; private set; }

    private protected override void Greet(Observer<T> observer)
    {
        if (HasValue)
            observer.OnNext(Value);
    }

    public void Publish(T value)
    {
        TellTheRest();
        Value = value;
        HasValue = true;
        _audience = Observers.Snapshot;
        _told = 0;
        TellTheRest();
    }

    private void TellTheRest()
    {
        while (_told < _audience.Length)
            if (_audience[_told++] is { IsActive: true } entry)
                entry.Handler.OnNext(Value);
    }
}
