namespace Vantrel.Game.LevelScene.Pooling;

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
