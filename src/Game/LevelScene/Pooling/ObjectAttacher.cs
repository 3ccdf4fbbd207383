namespace Vantrel.Game.LevelScene.Pooling;

/// <summary>Lets a pooled instance follow a node for a while.</summary>
public abstract class ObjectAttacher<T> : PoolOwner<T> where T : Component
{
    private readonly List<(Node Target, Node Follower)> _attached = [];

    public float AttachDuration { get; set; }

    /// <summary>For followers that live in another camera's world than their targets.</summary>
    public Func<Vector3, Vector3>? PositionConversion { get; set; }

    public void Attach(Node target) => FollowAsync(target).Detach();

    private async Task FollowAsync(Node target)
    {
        var instance = ObjectPool.Rent();
        AfterRent(instance);
        UpdatePosition(target, instance.Node);
        _attached.Add((target, instance.Node));
        await ReturnAfter(instance, AttachDuration);
        _attached.Remove((target, instance.Node));
    }

    protected virtual void AfterRent(T instance) { }

    protected override void OnAfterUpdate()
    {
        foreach (var (target, follower) in _attached)
            UpdatePosition(target, follower);
    }

    public void UpdatePosition(Node target, Node follower) => follower.Position = PositionConversion?.Invoke(target.Position) ?? target.Position;

    public void CancelAttached() => ReturnAllNow();
}

/// <summary>Attaches elements of a canvas.</summary>
public sealed class TransformAttacher : ObjectAttacher<Rect>;

public sealed class ParticleAttacher : ObjectAttacher<Particles>
{
    protected override void AfterRent(Particles instance) => instance.Play();
}
