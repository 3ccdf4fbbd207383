using Vantrel.Game.Core.Views;
using Vantrel.Game.LevelScene.Pooling;
using Vantrel.Game.Model.Messages;

namespace Vantrel.Game.LevelScene.Collecting;

/// <summary>A component that answers every insert into the slot bar.</summary>
public abstract class CollectBehaviour : Controller
{
    private CancellationTokenSource? _cancellation;

    /// <summary>The seconds of an item's flight into the bar. <see cref="AfterLanding"/> waits this long.</summary>
    public float CollectDuration { get; set; } = Slots.CollectionSlot.CollectDuration;

    protected override IDisposable AddHandler() => Broker.Default.Subscribe<Insert>(OnCollectionInsertNext);

    protected abstract void OnCollectionInsertNext(Insert insert);

    protected async Task AfterLanding(Action action)
    {
        if (!await CancelableDelay(CollectDuration))
            action();
    }

    /// <summary>Answers true when the wait was cancelled.</summary>
    protected Task<bool> CancelableDelay(float seconds) => Wait.Seconds(seconds, GetCancellationToken()).Quiet();

    protected CancellationToken GetCancellationToken() => (_cancellation ??= new()).Token;

    /// <summary>Cancels every action that is still waiting for an item to land.</summary>
    public void Cancel()
    {
        using var cancellation = _cancellation;
        _cancellation = null;
        cancellation?.Cancel();
    }

    protected override void OnDestroy() => Cancel();
}

/// <summary>Turns an item round once on its way into the bar.</summary>
public sealed class CollectRotationController : CollectBehaviour
{
    public Vector3 RotateValue { get; set; } = new(0, 360, 0);
    public float RotateDuration { get; set; } = 0.3f;
    public Ease RotateEase { get; set; } = Ease.InOutQuad;

    protected override void OnCollectionInsertNext(Insert insert) =>
        insert.Entity.Node.LocalRotateFully(RotateValue, RotateDuration).Ease(RotateEase);
}

/// <summary>Gives a flying item its trail.</summary>
public sealed class CollectTrailController : CollectBehaviour
{
    public required ParticleAttacher ParticleAttacher { get; set; }

    protected override void OnCollectionInsertNext(Insert insert) => ParticleAttacher.Attach(insert.Entity.Node);
}
