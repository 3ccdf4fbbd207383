namespace Vantrel.Playtest.Soaking;

/// <summary>The game takes no step any more that a player could make it take.</summary>
internal sealed class DeadEndException(string message) : Exception(message);
