namespace Vantrel.Game.Core.Messages;

/// <summary>Asks the level scene to go back to the home scene.</summary>
public sealed record ToHome(int Stars, bool IsGivenUpGame) : UIMessage<ToHome>;
