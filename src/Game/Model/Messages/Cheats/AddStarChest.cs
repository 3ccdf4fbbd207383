/*
 * Signals by its type alone; subscribers must use this namespace's AddStarChest.
 */
namespace Vantrel.Game.Model.Messages.Cheats;

public sealed record AddStarChest : Message<AddStarChest>;
