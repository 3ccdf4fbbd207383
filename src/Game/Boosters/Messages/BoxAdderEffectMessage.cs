namespace Vantrel.Game.Boosters.Messages;

/// <summary>The comet to the extra place starts at a point of the interface.</summary>
public sealed record BoxAdderEffectMessage(Vector3 TrailStartPosition);
