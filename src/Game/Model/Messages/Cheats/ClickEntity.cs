/*
 * Signals by its type alone; subscribers must use this namespace's ClickEntity.
 */
namespace Vantrel.Game.Model.Messages.Cheats;

public sealed record ClickEntity : Message<ClickEntity>;
