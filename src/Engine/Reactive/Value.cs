namespace Vantrel.Engine.Reactive;

/// <summary>A watched value that has a value from the start.</summary>
public sealed class Value<T> : WritableValue<T>
{
    public Value(T initial = default!) => Announce(initial);
}
