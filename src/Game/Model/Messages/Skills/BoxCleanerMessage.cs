using Vantrel.Game.Model.Entities;

namespace Vantrel.Game.Model.Messages.Skills;

/// <summary>These items, from left to right, have left the slot bar and wait to be thrown back.</summary>
public sealed record BoxCleanerMessage(IReadOnlyCollection<Entity> CleanedEntities) : Message<BoxCleanerMessage>
{
    public static BoxCleanerMessage CreateInstance(IReadOnlyCollection<Entity> cleanedEntities) => new(cleanedEntities);
}
