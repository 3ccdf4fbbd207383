using Vantrel.Game.Model.Entities;

namespace Vantrel.Game.Model.Messages;

/// <summary>An ad break has ended, and a group of items is enlarged.</summary>
/// <param name="BiggyEntity">The items that grow.</param>
/// <param name="PreBiggyEntity">The items that the previous break enlarged; null when there were none.</param>
/// <param name="CurrentBiggyIndex">The position of the group's first item among the level's items.</param>
public sealed record InsertScreenEndMessage(IReadOnlyList<Entity> BiggyEntity, IReadOnlyList<Entity>? PreBiggyEntity, int CurrentBiggyIndex)
    : Message<InsertScreenEndMessage>;
