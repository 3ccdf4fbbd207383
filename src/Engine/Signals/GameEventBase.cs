namespace Vantrel.Engine.Signals;

/// <summary>
/// An event that content can wire. Bound listeners run before those added in code; one that throws is logged and the next one runs.
/// </summary>
public abstract class GameEventBase<TListener> where TListener : Delegate
{
    private int _boundCount;

    protected Listeners<TListener> Listeners { get; } = new();

    /// <summary>Wires a listener for good, as a scene or a template does.</summary>
    public void Bind(TListener listener) => Listeners.Insert(_boundCount++, listener);

    public IDisposable AddListener(TListener listener) => Listeners.Add(listener);

    public void RemoveListener(TListener listener) => Listeners.Remove(listener);
}
