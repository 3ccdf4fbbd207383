using Vantrel.Game.Core.Channels;

namespace Vantrel.Game.Boosters.Dressing;

/// <summary>Has an environment's own camera drawn over the scene for as long as it is enabled.</summary>
public sealed class CameraAttacher : Component
{
    public required CameraAnchor BaseCameraAnchor { get; set; }
    public required Camera AttachedCamera { get; set; }

    protected override void OnEnable() => BaseCameraAnchor.Value?.AddOverlay(AttachedCamera);

    protected override void OnDisable() => BaseCameraAnchor.Value?.RemoveOverlay(AttachedCamera);
}
