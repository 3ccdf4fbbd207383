namespace Vantrel.Game.Boosters.Messages;

/// <summary>The last fireball of a play has burned out.</summary>
public sealed record FireEffectEndMessage;
