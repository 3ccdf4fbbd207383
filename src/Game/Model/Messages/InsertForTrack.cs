using Vantrel.Game.Model.Entities;
using Vantrel.Game.Model.Entities.Roles;

namespace Vantrel.Game.Model.Messages;

/// <summary>The same news as <see cref="Insert"/> for analytics, sent before the merge is counted.</summary>
public sealed record InsertForTrack(Entity Entity, IReadOnlyCollection<ICollectable> Snapshot, IReadOnlyList<IMatchable>? MergeCollection)
    : Message<InsertForTrack>
{
    public Entity Entity { get; } = Entity ?? throw new ArgumentNullException("entity");

    public static InsertForTrack CreateInstance(
        Entity entity, IReadOnlyCollection<ICollectable> snapshot, IReadOnlyList<IMatchable>? mergeCollection) =>
        new(entity, snapshot, mergeCollection);
}
