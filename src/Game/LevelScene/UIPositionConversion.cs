namespace Vantrel.Game.LevelScene;

/// <summary>Finds the point of the interface's world that covers a point of the board.</summary>
public sealed record UIPositionConversion(Camera MainCamera, Camera UICamera)
{
    public Vector3 WordToUI(Vector3 position, float z) => Cameras.Convert(position, MainCamera, UICamera, z);
}
