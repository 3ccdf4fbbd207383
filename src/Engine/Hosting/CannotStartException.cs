namespace Vantrel.Engine.Hosting;

/// <summary>The game cannot run here. The message is one sentence for the player, with the remedy.</summary>
public sealed class CannotStartException(string message, Exception? cause = null) : Exception(message, cause);
