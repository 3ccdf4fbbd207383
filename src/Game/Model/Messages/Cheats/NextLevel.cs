namespace Vantrel.Game.Model.Messages.Cheats;

/// <summary>The debug box asks to skip the current level.</summary>
public sealed record NextLevel : Message<NextLevel>;
