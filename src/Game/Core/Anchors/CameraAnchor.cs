/*
 * Fixes the generic anchor to Camera, the type CanvasCameraReceiver subscribes to.
 */
namespace Vantrel.Game.Core.Anchors;

public sealed class CameraAnchor : RuntimeAnchorBase<Camera>;
