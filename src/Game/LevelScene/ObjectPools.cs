using Vantrel.Game.Core.Utilities;

namespace Vantrel.Game.LevelScene;

/// <summary>A component that lends out pooled instances for a while, and can call them all back.</summary>
public abstract class PoolOwner<T> : Component where T : Component
{
    private CancellationTokenSource? _loans;

    public required ComponentPool<T> ObjectPool { get; init; }

    protected Task ReturnAfter(T instance, float seconds) => ObjectPool.DelayReturn(instance, seconds, (_loans ??= new()).Token);

    protected void ReturnAllNow()
    {
        using var loans = _loans;
        _loans = null;
        loans?.Cancel();
    }

    protected override void OnDestroy()
    {
        ReturnAllNow();
        ObjectPool.Dispose();
    }
}

/// <summary>Shows a pooled instance for a while.</summary>
public abstract class ObjectShooter<T> : PoolOwner<T> where T : Component
{
    public float Duration { get; set; }

    /// <summary>Shows it where its template or its last shot has put it.</summary>
    public void Shoot() => Lend();

    public void Shoot(Vector3 position) => Lend().Node.Position = position;

    private T Lend()
    {
        var instance = ObjectPool.Rent();
        ReturnAfter(instance, Duration).Detach();
        return instance;
    }

    public void CancelShot() => ReturnAllNow();
}

/// <summary>Shoots elements of a canvas.</summary>
public sealed class TransformShooter : ObjectShooter<Rect>;

public sealed class ParticleShooter : ObjectShooter<Particles>;

/// <summary>Lets a pooled instance follow a node for a while.</summary>
public abstract class ObjectAttacher<T> : PoolOwner<T> where T : Component
{
    public float AttachDuration { get; set; }

    /// <summary>Converts the target's position for a follower that is drawn by a different camera.</summary>
    public Func<Vector3, Vector3>? PositionConversion { get; set; }

    public void Attach(Node target) => AttachAsync(target).Detach();

    private async Task AttachAsync(Node target)
    {
        var instance = ObjectPool.Rent();
        AfterRent(instance);
        UpdatePosition(target, instance.Node);
        using (Follow(target, instance.Node))
            await ReturnAfter(instance, AttachDuration);
    }

    protected virtual void AfterRent(T instance) { }

    /// <summary>
    /// Moves the follower in every frame after the tweens have moved the target and before effects emit their particles,
    /// so that a trail begins right behind the target.
    /// </summary>
    public IDisposable Follow(Node target, Node follower) => FrameLoop.Add(FrameStep.Animation, () => UpdatePosition(target, follower));

    public void UpdatePosition(Node target, Node follower) =>
        follower.Position = PositionConversion?.Invoke(target.Position) ?? target.Position;

    public void CancelAttached() => ReturnAllNow();
}

/// <summary>Attaches elements of a canvas.</summary>
public sealed class TransformAttacher : ObjectAttacher<Rect>;

public sealed class ParticleAttacher : ObjectAttacher<Particles>
{
    protected override void AfterRent(Particles instance) => instance.Play();
}

/// <summary>A pool of canvas elements, whatever their template holds.</summary>
public sealed class RectObjectPool(string address, Node hierarchyParent) : ComponentPool<Rect>(hierarchyParent)
{
    protected override Rect CreateInstance() => Assets.Instantiate(address, HierarchyParent).Rect();
}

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

public enum ParticleStop { StopEmittingAndClear, StopEmitting }
