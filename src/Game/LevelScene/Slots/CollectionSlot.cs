/*
 * Turns each insert into tweens: the new item is hung on a pooled holder and flies to its place
 * while the others slide. When the insert completes a merge, a sequence waits for the flight,
 * draws the merged items to their middle, raises MergeEndEvent and closes the gaps. UpdateSlot
 * leaves the remaining items in _snapshot, which ForceUpdateSlot reads later. ResetSlotPositions
 * has to come before the first insert, because items are paired with places and the pairing stops
 * at the shorter list.
 */
using Vantrel.Game.Core;
using Vantrel.Game.Core.Channels;
using Vantrel.Game.Model.Components;
using Vantrel.Game.Model.Entities;
using Vantrel.Game.Model.Messages;
using Vantrel.Game.Tracking;

namespace Vantrel.Game.LevelScene.Slots;

/// <summary>Shows what the slot bar's model decides: items fly in, slide aside, spin in step, and merge.</summary>
public sealed class CollectionSlot(TransformObjectPool transformObjectPool, FloatVariable slotObjectScale) : IResettable, IDisposable
{
    /// <summary>The seconds of an item's flight into the bar.</summary>
    public const float CollectDuration = 0.25f;

    private const float MoveDuration = 0.3f;
    /// <summary>
    /// The flight uses up the first part of Combo.MergeSeconds, so flight and match together last
    /// exactly that long.
    /// </summary>
    private const float MatchDuration = Combo.MergeSeconds - CollectDuration;
    private const float SpinDuration = 4;

    private static readonly Vector3 _holderTilt = new(25, 0, 0);

    private readonly TweenContainer _mergeSequences = new();
    private Vector3[] _positions = [];
    private CancellationTokenSource _play = new();
    private ICollectable[] _snapshot = [];

    /// <summary>Raised with the first item of a merge, and the world position at which its items have met.</summary>
    public GameEvent<Entity, Vector3> MergeEndEvent { get; } = new();

    public void ResetSlotPositions(IEnumerable<Vector3> positions) => _positions = [.. positions];

    public void UpdateSlot(Insert insert)
    {
        // Merged items are left out: if three of seven merge, the other four stay and later close
        // up into the first four places.
        _snapshot = [.. insert.Snapshot.Where(item => insert.MergeCollection?.Contains<object>(item) != true)];
        foreach (var (item, place) in insert.Snapshot.Zip(_positions))
        {
            if (ReferenceEquals(item, insert.Entity))
                Collect(insert, item, place);
            else
                item.Move(place, MoveDuration);
        }

        UpdatePropsTrackParams();
    }

    private void Collect(Insert insert, ICollectable item, Vector3 place)
    {
        var holder = transformObjectPool.Rent();
        holder.Position = place;
        holder.LocalAngles = _holderTilt;
        // The spin is prepared now but played only on landing. An item that is not IRotatable
        // gives null and simply lands.
        var spin = (item as IRotatable)?.OnRotate(holder, SpinDuration, SpinPhase(item, insert.Snapshot.First()));

        var node = insert.Entity.Node;
        // Keeping the world position lets the flight start where the item lay on the board,
        // although its parent now stands at the target place.
        node.SetParent(holder, keepWorld: true);
        node.LocalAngles = item.CollectRotation;
        node.LocalScale = item.CollectScale * slotObjectScale.Value;

        var flight = item.OnCollect(item.CenterOffset, CollectDuration).WhenCompleted(() => spin?.Play());
        if (insert.MergeCollection is { } merged)
            MergeAfter(flight, merged);
    }

    /// <summary>How far the leftmost item will be through its spin when this one lands, so that both turn in step.</summary>
    private static float SpinPhase(ICollectable item, ICollectable first) =>
        first != item && first is IRotatable leader ? (first.CollectDuration + leader.RotateDuration) % SpinDuration : 0;

    private void MergeAfter(Tween flight, IReadOnlyList<IMatchable> merged)
    {
        // Shared by both callbacks below: written when the flight ends, read MatchDuration later.
        var middle = Vector3.Zero;
        Tweens.Sequence()
            .Append(flight)
            .AppendCallback(() => middle = Match(merged))
            .AppendInterval(MatchDuration)
            .AppendCallback(() => PublishMergeEnd((Entity)merged[0], middle))
            .AppendCallback(ForceUpdateSlot)
            .AddTo(_mergeSequences);
    }

    private Vector3 Match(IReadOnlyList<IMatchable> merged)
    {
        // Taken from the holders, which stand still, and before any match tween starts. Outer
        // holders at x = 1 and x = 3 meet at x = 2.
        var middle = (HolderOf(merged[0]).Position + HolderOf(merged[^1]).Position) / 2;
        foreach (var (index, item) in merged.Index())
            ReturnAfter(item.OnMatch(middle, MatchDuration, index, merged.Count), HolderOf(item), _play.Token).Detach();
        return middle;
    }

    private static Node HolderOf(IMatchable item) => ((Entity)item).Node.Parent!;

    private async Task ReturnAfter(Tween match, Node holder, CancellationToken play)
    {
        // A reset cancels the token and returns every active holder itself, so a cancelled wait
        // must not return its holder a second time.
        await match.End(play);
        if (!play.IsCancellationRequested)
            transformObjectPool.Return(holder);
    }

    public void PublishMergeEnd(Entity entity, Vector3 position) => MergeEndEvent.Invoke(entity, position);

    /// <summary>Closes the gaps. An item that was swept back into the box meanwhile has no holder to move.</summary>
    public void ForceUpdateSlot()
    {
        // Reads the latest snapshot, so items inserted while the merge was running are placed too.
        foreach (var (item, place) in _snapshot.Zip(_positions))
        {
            if (item is Entity entity && entity.Node.Parent?.Parent == transformObjectPool.HierarchyParent)
                item.Move(place, MoveDuration);
        }
    }

    private void UpdatePropsTrackParams()
    {
        // Counts kinds held more than once: A, A, B, B, C gives 2.
        PropsTrackTool.Instance.BoxPairNum = _snapshot.ByKind().Count(kind => kind.Count() > 1);
        PropsTrackTool.Instance.SnapSlotCount = _snapshot.Length;
    }

    public void Reset()
    {
        slotObjectScale.Value = 1;
        // Pending merges stop before the holders go back, so none can act on a returned holder.
        // The cancelled source is disposed, hence the new one for the next play.
        StopMerges();
        _play = new CancellationTokenSource();
        transformObjectPool.ReturnAll();
    }

    private void StopMerges()
    {
        _mergeSequences.KillAll();
        _play.Cancel();
        _play.Dispose();
    }

    public void Dispose()
    {
        StopMerges();
        transformObjectPool.Dispose();
    }
}
