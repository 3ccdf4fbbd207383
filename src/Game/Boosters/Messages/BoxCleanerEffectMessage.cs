namespace Vantrel.Game.Boosters.Messages;

/// <summary>The broom appears level with a point of the world.</summary>
public sealed record BoxCleanerEffectMessage(Vector3 BroomAppearPosition);
