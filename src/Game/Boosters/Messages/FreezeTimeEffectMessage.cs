namespace Vantrel.Game.Boosters.Messages;

/// <summary>The frost starts at a point of the interface.</summary>
public sealed record FreezeTimeEffectMessage(Vector3 StartPosition);
