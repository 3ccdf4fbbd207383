namespace Vantrel.Game.LevelScene.Pooling;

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
