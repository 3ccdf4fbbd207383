namespace Vantrel.Foundation.Dispatch;

/// <summary>
/// A component of which there is one. It is made at first use, on a node that outlives every scene. Nothing in the game uses it.
/// </summary>
public abstract class SingletonComponent<T> : Component where T : SingletonComponent<T>, new()
{
    private static readonly HostLocal<T?> _instance = new(() => null);

    public static bool Exists => _instance.Value.Alive();

    public static T Instance => Exists ? _instance.Value! : _instance.Value = Scenes.First<T>() ?? Create();

    private static T Create()
    {
        var node = new Node(typeof(T).Name);
        node.KeepAcrossScenes();
        return node.Add<T>();
    }

    protected override void OnCreate()
    {
        if (Exists && _instance.Value != this)
            Node.Destroy();
        else
            _instance.Value = (T)this;
    }

    public static void DestroySingleton()
    {
        _instance.Value?.Node.Destroy();
        _instance.Value = null;
    }
}
