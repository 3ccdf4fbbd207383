namespace Vantrel.Engine.Reactive;

/// <summary>A watched value that is empty, and tells nobody anything, until it is first set.</summary>
public sealed class LateValue<T> : WritableValue<T>;
