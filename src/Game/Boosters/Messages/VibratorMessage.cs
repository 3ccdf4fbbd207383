namespace Vantrel.Game.Boosters.Messages;

/// <summary>Both times are milliseconds.</summary>
public sealed record VibratorMessage(int Duration, int Delay);
