namespace Vantrel.Game.LevelScene.Pooling;

/// <summary>Shoots elements of a canvas.</summary>
public sealed class TransformShooter : ObjectShooter<Rect>;
