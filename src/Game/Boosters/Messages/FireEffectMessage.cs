namespace Vantrel.Game.Boosters.Messages;

/// <summary>One fireball falls on a point of the world.</summary>
public sealed record FireEffectMessage(Vector3 TargetPosition);
