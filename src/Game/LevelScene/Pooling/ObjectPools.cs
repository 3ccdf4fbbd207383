using Vantrel.Game.Core.Utilities;

namespace Vantrel.Game.LevelScene.Pooling;

/// <summary>The invisible holders on which collected items hang.</summary>
public sealed class TransformObjectPool(Node hierarchyParent) : IDisposable
{
    private readonly Pool _holders = new(new Template("Parent", static _ => { }), hierarchyParent);

    public Node HierarchyParent => hierarchyParent;

    public Node Rent()
    {
        var holder = _holders.Rent();
        OnBeforeRent(holder);
        return holder;
    }

    private static void OnBeforeRent(Node holder)
    {
        holder.SetPose(Vector3.Zero, Quaternion.Identity);
        holder.LocalScale = Vector3.One;
        Tweens.Kill(holder);
    }

    public void Return(Node holder)
    {
        // The holder's spin loops for ever, so it has to be stopped here.
        Tweens.Kill(holder);
        _holders.Return(holder);
    }

    public void ReturnAll()
    {
        foreach (var holder in hierarchyParent.Children.Where(child => child.ActiveSelf))
            Return(holder);
    }

    public void Dispose() => _holders.Dispose();
}

/// <summary>A pool of canvas elements, whatever their template holds.</summary>
public sealed class RectObjectPool(string address, Node hierarchyParent) : ComponentPool<Rect>(hierarchyParent)
{
    protected override Rect CreateInstance() => Assets.Instantiate(address, HierarchyParent).Rect();
}

public enum ParticleStop { StopEmittingAndClear, StopEmitting }

/// <summary>A pool of one effect, which is stopped when it comes back.</summary>
public sealed class ParticleObjectPool(string address, Node hierarchyParent) : ComponentPool<Particles>(hierarchyParent)
{
    public ParticleStop StopBehavior { get; init; }

    /// <summary>Lets the living particles end their lives while the effect waits in the pool.</summary>
    public bool KeepActiveOnReturn { get; init; }

    protected override Particles CreateInstance() => GetComponent(Assets.Instantiate(address, HierarchyParent));

    private Particles GetComponent(Node instance) =>
        instance.GetBelow<Particles>() ?? throw new InvalidOperationException($"\"{address}\" has no particle system.");

    protected override void OnBeforeReturn(Particles instance)
    {
        if (!KeepActiveOnReturn)
            base.OnBeforeReturn(instance);

        if (StopBehavior == ParticleStop.StopEmitting)
            instance.StopEmitting();
        else
            instance.StopAndClear();
    }
}
