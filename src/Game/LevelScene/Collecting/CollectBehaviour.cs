using Vantrel.Game.Core.Controllers;
using Vantrel.Game.Model.Messages;

namespace Vantrel.Game.LevelScene.Collecting;

/// <summary>A component that answers every insert into the slot bar.</summary>
public abstract class CollectBehaviour : Controller
{
    private CancellationTokenSource? _cancellation;

    /// <summary>How long the item flies; what belongs to its landing waits as long.</summary>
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

    /// <summary>Drops all that still waits for a landing.</summary>
    public void Cancel()
    {
        using var cancellation = _cancellation;
        _cancellation = null;
        cancellation?.Cancel();
    }

    protected override void OnDestroy() => Cancel();
}
