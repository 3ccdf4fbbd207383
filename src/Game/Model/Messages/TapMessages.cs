using Vantrel.Game.Model.Entities;

namespace Vantrel.Game.Model.Messages;

/// <summary>An item was tapped in a running play.</summary>
public sealed record Click(IClickable Clickable) : Message<Click>
{
    public static Click CreateInstance(IClickable clickable) => new(clickable);
}

/// <summary>An item went into the slot bar.</summary>
/// <param name="Entity">The item.</param>
/// <param name="Snapshot">The bar right after the insert: before the merge, and before any skill that the merge fired.</param>
/// <param name="MergeCollection">The items that merged; null when none did.</param>
public sealed record Insert(Entity Entity, IReadOnlyCollection<ICollectable> Snapshot, IReadOnlyList<IMatchable>? MergeCollection)
    : Message<Insert>
{
    public Entity Entity { get; } = Entity ?? throw new ArgumentNullException("entity");

    public static Insert CreateInstance(
        Entity entity, IReadOnlyCollection<ICollectable> snapshot, IReadOnlyList<IMatchable>? mergeCollection) =>
        new(entity, snapshot, mergeCollection);
}

/// <summary>The same news as <see cref="Insert"/> for analytics, sent before the merge is counted.</summary>
public sealed record InsertForTrack(Entity Entity, IReadOnlyCollection<ICollectable> Snapshot, IReadOnlyList<IMatchable>? MergeCollection)
    : Message<InsertForTrack>
{
    public Entity Entity { get; } = Entity ?? throw new ArgumentNullException("entity");

    public static InsertForTrack CreateInstance(
        Entity entity, IReadOnlyCollection<ICollectable> snapshot, IReadOnlyList<IMatchable>? mergeCollection) =>
        new(entity, snapshot, mergeCollection);
}

/// <summary>The items of a merge have met. It carries the place, in the world and on the canvas, and one of the items.</summary>
public sealed record MergeEndMessage(Vector3 Position, Vector3 UIPosition, Entity Entity) : Message<MergeEndMessage>
{
    public static MergeEndMessage CreateInstance(Vector3 position, Vector3 uiPosition, Entity entity) => new(position, uiPosition, entity);
}
