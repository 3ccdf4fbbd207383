namespace Vantrel.Game.Boosters.Dressing;

/// <summary>Finds the point of one camera's world that covers a point of another's on the screen.</summary>
public sealed class PositionConversion : Component
{
    public required Camera SourceCamera { get; set; }
    public required Camera TargetCamera { get; set; }

    public static Vector3 Convert(Vector3 position, Camera sourceCamera, Camera targetCamera, float z) =>
        Cameras.Convert(position, sourceCamera, targetCamera, z);

    public Vector3 SourceToTarget(Vector3 position, float z) => Convert(position, SourceCamera, TargetCamera, z);

    public Vector3 TargetToSource(Vector3 position, float z) => Convert(position, TargetCamera, SourceCamera, z);
}
