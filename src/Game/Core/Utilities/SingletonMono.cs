namespace Vantrel.Game.Core.Utilities;

/// <summary>A component of which a scene has one. A second one destroys its own node.</summary>
public abstract class SingletonMono<T> : Component where T : SingletonMono<T>
{
    private static readonly HostLocal<T?> _registered = new(() => null);

    /// <summary>Null in a scene without one.</summary>
    public static T? Instance => _registered.Value.Alive() ? _registered.Value : null;

    public static bool IsInit => Instance is not null;

    protected override void OnCreate()
    {
        if (IsInit)
            Node.Destroy();
        else
            _registered.Value = (T)this;
    }

    protected override void OnDestroy()
    {
        if (_registered.Value == this)
            _registered.Value = null;
    }
}
