using Vantrel.Game.Model.Entities;

namespace Vantrel.Game.Model.Messages;

/// <summary>A break has made a group of items big.</summary>
/// <param name="BiggyEntity">The items that grow.</param>
/// <param name="PreBiggyEntity">Those of the break before; null when there were none.</param>
/// <param name="CurrentBiggyIndex">The position of the group's first item among the level's items.</param>
public sealed record InsertScreenEndMessage(IReadOnlyList<Entity> BiggyEntity, IReadOnlyList<Entity>? PreBiggyEntity, int CurrentBiggyIndex)
    : Message<InsertScreenEndMessage>;
