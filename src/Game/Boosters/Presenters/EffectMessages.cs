namespace Vantrel.Game.Boosters.Presenters;

/// <summary>One bolt between two points of the world, after a delay in milliseconds.</summary>
public sealed record LightingEffectMessage(Vector3 StartPosition, Vector3 EndPosition, long Delay);

/// <summary>The frost starts at a point of the interface.</summary>
public sealed record FreezeTimeEffectMessage(Vector3 StartPosition);

public sealed record WindUpEffectMessage;

/// <summary>One fireball falls on a point of the world.</summary>
public sealed record FireEffectMessage(Vector3 TargetPosition);

/// <summary>The last fireball of a play has burned out.</summary>
public sealed record FireEffectEndMessage;

/// <summary>The comet to the extra place starts at a point of the interface.</summary>
public sealed record BoxAdderEffectMessage(Vector3 TrailStartPosition);

/// <summary>The broom appears level with a point of the world.</summary>
public sealed record BoxCleanerEffectMessage(Vector3 BroomAppearPosition);

/// <summary>Both times are milliseconds.</summary>
public sealed record VibratorMessage(int Duration, int Delay);
