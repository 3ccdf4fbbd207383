/*
 * Raises events with none, one or two arguments by walking a snapshot of the listeners in order
 * and running each through Log.Guard.
 */
namespace Vantrel.Engine.Signals;

/// <inheritdoc/>
public sealed class GameEvent : GameEventBase<Action>
{
    public void Invoke()
    {
        foreach (var listener in Listeners)
            Log.Guard(listener);
    }
}

/// <inheritdoc/>
public sealed class GameEvent<T> : GameEventBase<Action<T>>
{
    public void Invoke(T value)
    {
        foreach (var listener in Listeners)
            Log.Guard(value, listener);
    }
}

/// <inheritdoc/>
public sealed class GameEvent<T1, T2> : GameEventBase<Action<T1, T2>>
{
    public void Invoke(T1 first, T2 second)
    {
        // The arguments travel in a tuple, so the static lambda captures nothing and needs no
        // closure per call.
        foreach (var listener in Listeners)
            Log.Guard((listener, first, second), static call => call.listener(call.first, call.second));
    }
}
