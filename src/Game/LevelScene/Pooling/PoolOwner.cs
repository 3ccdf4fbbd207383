using Vantrel.Game.Core.Utilities;

namespace Vantrel.Game.LevelScene.Pooling;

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
