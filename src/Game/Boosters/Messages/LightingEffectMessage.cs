namespace Vantrel.Game.Boosters.Messages;

/// <summary>One bolt between two points of the world, after a delay in milliseconds.</summary>
public sealed record LightingEffectMessage(Vector3 StartPosition, Vector3 EndPosition, long Delay);
