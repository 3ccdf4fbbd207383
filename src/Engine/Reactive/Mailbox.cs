using R3;

namespace Vantrel.Engine.Reactive;

/// <summary>
/// A stream that keeps the last value published while nobody listened, for its first subscriber alone. Nothing in the game uses it.
/// </summary>
public sealed class Mailbox<T> : Source<T>
{
    private (bool IsThere, T Value) _kept;

    private protected override void Greet(Observer<T> observer)
    {
        var kept = _kept;
        _kept = default;
        if (kept.IsThere)
            observer.OnNext(kept.Value);
    }

    public void Publish(T value)
    {
        if (Observers.Snapshot.Length == 0)
            _kept = (true, value);
        else
            TellAll(value);
    }
}
