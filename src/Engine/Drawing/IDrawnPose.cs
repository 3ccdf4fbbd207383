namespace Vantrel.Engine.Drawing;

/// <summary>
/// Lets a component draw its node, and all below it, at another pose than the node has.
/// Physics bodies use it to move smoothly between two fixed steps.
/// </summary>
public interface IDrawnPose
{
    /// <summary>The world pose to draw in this frame; false when the node's own pose holds.</summary>
    bool TryGetDrawnPose(out Vector3 position, out Quaternion rotation);
}
