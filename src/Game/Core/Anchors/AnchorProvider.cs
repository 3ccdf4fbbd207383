namespace Vantrel.Game.Core.Anchors;

/// <summary>Keeps an object in an anchor while it is enabled.</summary>
public abstract class AnchorProvider<T> : Component where T : class, IDestructible
{
    public required RuntimeAnchorBase<T> RuntimeAnchor { get; set; }

    /// <summary>What is provided; by default the provider's own node, or the component of that type on it.</summary>
    public T? Anchor { get; set; }

    protected override void OnEnable() => RuntimeAnchor.Provide(Anchor ?? Node as T ?? Node.Get<T>());

    protected override void OnDisable() => RuntimeAnchor.Unset();
}
