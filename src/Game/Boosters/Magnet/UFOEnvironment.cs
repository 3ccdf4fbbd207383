using Vantrel.Game.Boosters.Dressing;
using Vantrel.Game.Core.Anchors;
using Vantrel.Game.Core.Haptics;

namespace Vantrel.Game.Boosters.Magnet;

/// <summary>
/// The saucer is drawn by a camera of its own. The items that it lifts are drawn by the main camera,
/// so they hang on a carrier node above the box that follows the saucer across the screen.
/// </summary>
public sealed class UFOEnvironment : Component
{
    private const float CarrierDepth = 10;

    public required Node UFO { get; set; }
    public required Node MoveTarget { get; set; }
    public required Node MovedGameObjectsParent { get; set; }
    public CameraAnchor? MainCameraAnchor { get; set; }
    public CameraAnchor? UICameraAnchor { get; set; }
    public required PositionConversion PositionConversion { get; set; }
    public OneShotVibrationChannel? OneShotVibrationChannel { get; set; }

    protected override void OnAfterUpdate() =>
        MovedGameObjectsParent.Position = PositionConversion.SourceToTarget(MoveTarget.Position, CarrierDepth);
}
