namespace Vantrel.Engine.Reactive;

/// <summary>
/// A watched value that its holder may set. A handler may set it again: whoever has not been told yet gets only the newest.
/// </summary>
public abstract class WritableValue<T> : ReadOnlyValue<T>
{
    private protected WritableValue() { }

    public new T Value
    {
        get => base.Value;
        set => Set(value);
    }

    /// <summary>Tells the subscribers even when the value is equal, as it is for an array that was changed in place.</summary>
    public void SetAndNotify(T value) => Announce(value);
}
