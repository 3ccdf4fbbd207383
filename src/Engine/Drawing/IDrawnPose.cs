namespace Vantrel.Engine.Drawing;

/// <summary>Lets a component move what is drawn of its node, and below it, without moving the node: bodies between two fixed steps.</summary>
public interface IDrawnPose
{
    /// <summary>The world pose to draw in this frame; false when the node's own pose holds.</summary>
    bool TryGetDrawnPose(out Vector3 position, out Quaternion rotation);
}
