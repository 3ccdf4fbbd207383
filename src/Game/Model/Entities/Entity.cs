using System.Diagnostics.CodeAnalysis;
using Vantrel.Game.Core;

namespace Vantrel.Game.Model.Entities;

/// <summary>One item of a level. It owns the node that shows it.</summary>
public abstract class Entity(Node node) : IResettable, IDisposable
{
    public Node Node { get; } = node;

    /// <summary>False for an item whose node belongs to someone else, and is only hidden when the item is disposed.</summary>
    public bool ReleaseByAddress { get; set; } = true;

    public bool TryGetComponent<T>([NotNullWhen(true)] out T? component) where T : Component
    {
        component = Node.Get<T>();
        return component is not null;
    }

    public virtual void Reset() { }

    public void Dispose()
    {
        OnDispose();
        Release();
    }

    protected abstract void OnDispose();

    public void Release()
    {
        if (!Node.Alive())
            return;

        if (ReleaseByAddress)
            Assets.Release(Node);
        else
            Node.SetActive(false);
    }
}
