namespace Vantrel.Engine.Loading;

/// <summary>Keeps instances of one template below one parent, so that they are made only once.</summary>
public sealed class Pool(Template template, Node? parent) : IDisposable
{
    private readonly List<Node> _stored = [];
    private bool _isDisposed;

    /// <summary>The instance is placed before it is activated, so an effect starts where it belongs.</summary>
    public Node Rent(Vector3? position = null)
    {
        _stored.RemoveAll(static node => node.IsDestroyed);
        var instance = _stored.Count > 0 ? _stored[0] : template.Instantiate(parent, active: false);
        _stored.Remove(instance);
        instance.Position = position ?? instance.Position;
        instance.SetActive(true);
        return instance;
    }

    public void Return(Node? instance)
    {
        if (!instance.Alive() || _stored.Contains(instance))
            return;
        if (_isDisposed)
        {
            instance.Destroy();
            return;
        }

        instance.SetActive(false);
        instance.SetParent(parent, keepWorld: false);
        _stored.Add(instance);
    }

    /// <summary>Returns after that many seconds of scaled time, or at once when cancelled.</summary>
    public async Task Return(Node instance, float delay, CancellationToken token = default)
    {
        await Wait.Seconds(delay, token).Quiet();
        Return(instance);
    }

    /// <summary>Places an instance once and takes it back after a while.</summary>
    public Node Shoot(Vector3 position, float seconds, CancellationToken token = default)
    {
        var instance = Rent(position);
        Return(instance, seconds, token).Detach();
        return instance;
    }

    public void Clear()
    {
        _stored.ForEach(static node => node.Destroy());
        _stored.Clear();
    }

    public void Dispose()
    {
        _isDisposed = true;
        Clear();
    }
}
