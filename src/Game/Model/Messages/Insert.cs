using Vantrel.Game.Model.Entities;
using Vantrel.Game.Model.Entities.Roles;

namespace Vantrel.Game.Model.Messages;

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
