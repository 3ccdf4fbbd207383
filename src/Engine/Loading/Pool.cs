/*
 * Rent hands out the first stored instance, or makes one from the template, and Return switches it
 * off and stores it again. Rented instances are not tracked, so Clear and Dispose destroy only the
 * stored ones.
 */
namespace Vantrel.Engine.Loading;

/// <summary>Keeps instances of one template below one parent, so that they are made only once.</summary>
public sealed class Pool(Template template, Node? parent) : IDisposable
{
    private readonly List<Node> _stored = [];
    private bool _isDisposed;

    public Node Rent()
    {
        _stored.RemoveAll(static node => node.IsDestroyed);
        var instance = _stored.Count > 0 ? _stored[0] : template.Instantiate(parent, active: false);
        _stored.Remove(instance);
        instance.SetActive(true);
        return instance;
    }

    public void Return(Node? instance)
    {
        // Stored twice, one instance could be rented to two callers at once.
        if (!instance.Alive() || _stored.Contains(instance))
            return;
        // An instance that comes back after disposal is destroyed, since Clear has already run.
        if (_isDisposed)
        {
            instance.Destroy();
            return;
        }

        instance.SetActive(false);
        instance.SetParent(parent, keepWorld: false);
        _stored.Add(instance);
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
