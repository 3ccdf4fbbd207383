namespace Vantrel.Game.Core.Utilities;

/// <summary>Keeps hidden nodes for reuse, and hands out their component <typeparamref name="T"/>.</summary>
public abstract class ComponentPool<T>(Node? hierarchyParent) : IDisposable where T : Component
{
    private readonly Queue<T> _stored = new();
    private bool _isDisposed;

    public Node? HierarchyParent { get; set; } = hierarchyParent;

    /// <summary>How many instances wait to be rented.</summary>
    public int Count => _stored.Count;

    public T Rent()
    {
        ObjectDisposedException.ThrowIf(_isDisposed, this);
        while (_stored.TryDequeue(out var stored))
        {
            if (stored.Alive())
                return Show(stored);
        }

        return Show(CreateInstance());
    }

    private static T Show(T instance)
    {
        instance.Node.SetActive(true);
        return instance;
    }

    protected abstract T CreateInstance();

    /// <summary>Takes an instance back. If the pool has been disposed meanwhile, the instance is released instead.</summary>
    public void Return(T instance)
    {
        if (_isDisposed || !instance.Alive())
        {
            Assets.Release(instance.Node);
            return;
        }

        OnBeforeReturn(instance);
        _stored.Enqueue(instance);
    }

    protected virtual void OnBeforeReturn(T instance) => instance.Node.SetActive(false);

    /// <summary>Cancelling returns the instance at once.</summary>
    public async Task DelayReturn(T instance, float delaySeconds, CancellationToken cancellationToken = default)
    {
        await Wait.Seconds(delaySeconds, cancellationToken).Quiet();
        Return(instance);
    }

    public void Clear()
    {
        while (_stored.TryDequeue(out var instance))
            Assets.Release(instance.Node);
    }

    public void Dispose()
    {
        _isDisposed = true;
        Clear();
    }
}

/// <summary>A pool of the instances of one template.</summary>
public class AssetReferenceObjectPool<T>(string address, Node? hierarchyParent = null) : ComponentPool<T>(hierarchyParent)
    where T : Component
{
    protected override T CreateInstance() => Assets.Instantiate(address, HierarchyParent).Require<T>();
}
