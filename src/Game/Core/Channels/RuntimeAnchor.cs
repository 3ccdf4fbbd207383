using R3;

namespace Vantrel.Game.Core.Channels;

/// <summary>
/// Holds an object of the loaded scene, such as its camera, for code that has no reference to it. It is empty between scenes, so
/// read it at each use.
/// </summary>
public abstract class RuntimeAnchorBase<T> : ReactiveChannel<T?> where T : class, IDestructible
{
    /// <summary>The observer hears the present object at once, if there is one, and then every change.</summary>
    public IDisposable Subscribe(Action<T?> observer) => ReactiveProperty.SkipWhile(value => value is null).Subscribe(observer);

    public void Provide(T? value)
    {
        if (value.Alive())
            Value = value;
        else
            Log.Error($"A null value was provided to the {Name} runtime anchor.");
    }

    public void Unset() => Value = null;
}

/// <summary>Keeps an object in an anchor while it is enabled.</summary>
public abstract class AnchorProvider<T> : Component where T : class, IDestructible
{
    public required RuntimeAnchorBase<T> RuntimeAnchor { get; set; }

    /// <summary>What is provided; by default the provider's own node, or the component of that type on it.</summary>
    public T? Anchor { get; set; }

    protected override void OnEnable() => RuntimeAnchor.Provide(Anchor ?? Node as T ?? Node.Get<T>());

    protected override void OnDisable() => RuntimeAnchor.Unset();
}

public sealed class CameraAnchor : RuntimeAnchorBase<Camera>;

public sealed class CameraAnchorProvider : AnchorProvider<Camera>;

public sealed class TransformAnchor : RuntimeAnchorBase<Node>;

public sealed class TransformAnchorProvider : AnchorProvider<Node>;

/// <summary>Has the canvas on its node drawn by whichever camera an anchor holds.</summary>
public sealed class CanvasCameraReceiver : Component
{
    private readonly SerialSlot _subscription = new();

    public required CameraAnchor CameraAnchor { get; set; }

    protected override void OnEnable()
    {
        var canvas = Node.Require<Canvas>();
        _subscription.Current = CameraAnchor.Subscribe(camera => canvas.Camera = camera);
    }

    protected override void OnDisable() => _subscription.Clear();
}
