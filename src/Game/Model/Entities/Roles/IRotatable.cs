namespace Vantrel.Game.Model.Entities.Roles;

public interface IRotatable
{
    /// <summary>The phase of the current spin, in seconds.</summary>
    float RotateDuration { get; }

    /// <summary>An endless spin of the node (or the item itself), paused at the given phase for the caller to play.</summary>
    Tween OnRotate(Node? transform, float duration, float gotoPosition);
}
