using Vantrel.Game.Boosters.Dressing;
using Vantrel.Game.Core.Anchors;
using Vantrel.Game.Core.Haptics;

namespace Vantrel.Game.Boosters.Magnet;

/// <summary>The saucer flies in a world of its own. Its carrier follows it above the box, where the items can hang on it.</summary>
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

    protected override void OnAfterUpdate() => MovedGameObjectsParent.Position = PositionConversion.SourceToTarget(MoveTarget.Position, CarrierDepth);
}
