using Vantrel.Game.Core.Channels;
using Vantrel.Game.Core.Views;
using Vantrel.Game.Model.Entities;
using Vantrel.Game.Model.Messages;

namespace Vantrel.Game.LevelScene.Slots;

/// <summary>
/// A component that answers every insert into the slot bar. Its kinds follow in the order of an item's way: the flight, the landing
/// and the merge.
/// </summary>
public abstract class CollectBehaviour : Controller
{
    private CancellationTokenSource? _cancellation;

    /// <summary>The seconds of an item's flight into the bar. <see cref="AfterLanding"/> waits this long.</summary>
    public float CollectDuration { get; set; } = CollectionSlot.CollectDuration;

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

/// <summary>Gives a flying item its trail.</summary>
public sealed class CollectTrailController : CollectBehaviour
{
    public required ParticleAttacher ParticleAttacher { get; set; }

    protected override void OnCollectionInsertNext(Insert insert) => ParticleAttacher.Attach(insert.Entity.Node);
}

/// <summary>Turns an item round once on its way into the bar. Nothing in the game uses it.</summary>
public sealed class CollectRotationController : CollectBehaviour
{
    public Vector3 RotateValue { get; set; } = new(0, 360, 0);
    public float RotateDuration { get; set; } = 0.3f;
    public Ease RotateEase { get; set; } = Ease.InOutQuad;

    protected override void OnCollectionInsertNext(Insert insert) =>
        insert.Entity.Node.LocalRotateFully(RotateValue, RotateDuration).Ease(RotateEase);
}

/// <summary>Marks the well in which an item has landed.</summary>
public sealed class CollectDropPositionTips : CollectBehaviour
{
    public required TransformShooter TransformShooter { get; set; }
    public required FloatReference SlotObjectScale { get; set; }
    public CameraPair CameraPair { get; set; } = CameraPair.OfScene;

    protected override void OnCollectionInsertNext(Insert insert) => AfterLanding(() =>
    {
        // A restart or the broom may have taken it off its holder meanwhile.
        if (insert.Entity is ICollectable { IsCollectable: true } || insert.Entity.Node.Parent is not { } holder)
            return;
        TransformShooter.Node.LocalScale = new Vector3(SlotObjectScale.Value);
        TransformShooter.Shoot(CameraPair.WorldPositionToUI(holder.Position));
    }).Detach();
}

/// <summary>Lights the items of a merge from behind while they close in.</summary>
public sealed class MergeBackLightController : CollectBehaviour
{
    public required TransformAttacher BackLightAttacher { get; set; }
    public CameraPair CameraPair { get; set; } = CameraPair.OfScene;

    protected override void OnCreate() => BackLightAttacher.PositionConversion = CameraPair.WorldPositionToUI;

    protected override void OnCollectionInsertNext(Insert insert)
    {
        if (insert.MergeCollection is not { } merged)
            return;

        AfterLanding(() =>
        {
            foreach (var item in merged.OfType<Entity>())
                BackLightAttacher.Attach(item.Node);
        }).Detach();
    }
}

/// <summary>Gives the two outer items of a merge a quick pulse in size as they start towards the middle.</summary>
public sealed class MergeScaler : CollectBehaviour
{
    private readonly TweenContainer _punches = new();

    public Vector3 Punch { get; set; }
    public float ScaleDuration { get; set; }
    public Ease ScaleEase { get; set; } = Ease.InBack;

    protected override void OnCollectionInsertNext(Insert insert)
    {
        if (insert.MergeCollection is not { } merged)
            return;

        AfterLanding(() =>
        {
            _punches.Add(DoPunchScale(merged[0]));
            _punches.Add(DoPunchScale(merged[^1]));
        }).Detach();
    }

    /// <summary>Null for an item that a restart has put back into the box.</summary>
    public Tween? DoPunchScale(IMatchable item) => item is Entity entity and not ICollectable { IsCollectable: true }
        ? entity.Node.PunchScale(Punch, ScaleDuration).Ease(ScaleEase).Link(entity.Node, LinkMode.KillOnDisable)
        : null;

    protected override void OnDestroy()
    {
        base.OnDestroy();
        _punches.Dispose();
    }
}
