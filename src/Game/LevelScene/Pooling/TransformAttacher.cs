namespace Vantrel.Game.LevelScene.Pooling;

/// <summary>Attaches elements of a canvas.</summary>
public sealed class TransformAttacher : ObjectAttacher<Rect>;
