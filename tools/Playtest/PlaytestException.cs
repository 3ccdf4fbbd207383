namespace Vantrel.Playtest;

/// <summary>The game has logged an error, or has not done what a playthrough waited for.</summary>
public sealed class PlaytestException(string message) : Exception(message);
