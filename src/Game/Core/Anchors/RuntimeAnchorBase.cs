using R3;
using Vantrel.Game.Core.Channels;
using Vantrel.Game.Core.Channels.Commands;

namespace Vantrel.Game.Core.Anchors;

/// <summary>
/// Holds an object of the loaded scene, such as its camera, for code that has no reference to it. It is empty between scenes, so
/// read it at each use.
/// </summary>
public abstract class RuntimeAnchorBase<T> : ReactiveChannel<T?> where T : class, IDestructible
{
    /// <summary>The observer hears the present object at once, if there is one, and then every change.</summary>
    public IDisposable Subscribe(Action<T?> observer) => ReactiveProperty.SkipWhile(value => value == null).Subscribe(observer);

    public void Provide(T? value)
    {
        if (value.Alive())
            Value = value;
        else
            Log.Error($"A null value was provided to the {Name} runtime anchor.");
    }

    public void Unset() => Value = null;
}
