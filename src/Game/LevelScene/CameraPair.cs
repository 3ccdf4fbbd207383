using Vantrel.Game.Core;
using Vantrel.Game.Core.Channels;

namespace Vantrel.Game.LevelScene;

/// <summary>Carries points between the board and the canvases, by whichever cameras the scene has put into two anchors.</summary>
public sealed record CameraPair(CameraAnchor SourceCameraAnchor, CameraAnchor TargetCameraAnchor)
{
    public static CameraPair OfScene => new(CoreAssets.MainCamera, CoreAssets.UICamera);

    private Camera Board => SourceCameraAnchor.Value ?? throw new InvalidOperationException("The scene provides no main camera.");
    private Camera Interface => TargetCameraAnchor.Value ?? Cameras.Interface;

    public Vector3 WorldPositionToUI(Vector3 position) => Cameras.Convert(position, Board, Interface, Canvas.Distance);

    public Vector3 UIPositionToWord(Vector3 position, float depth) => Cameras.Convert(position, Interface, Board, depth);
}

/// <summary>The same way to the interface, by two cameras that are known from the start.</summary>
public sealed record UIPositionConversion(Camera MainCamera, Camera UICamera)
{
    public Vector3 WordToUI(Vector3 position, float z) => Cameras.Convert(position, MainCamera, UICamera, z);
}
