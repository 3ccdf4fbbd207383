/*
 * Builds one convex shape from the box's eight corners, and builds it anew after Size or Center
 * changes.
 */
namespace Vantrel.Engine.Simulation;

/// <summary>A box along the node's axes.</summary>
public sealed class BoxCollider : Collider
{
    public Vector3 Size { get; set => Reshape(ref field, value); } = Vector3.One;
    public Vector3 Center { get; set => Reshape(ref field, value); }

    private protected override ConvexShape[] CreateShapes()
    {
        float[] sides = [-0.5f, 0.5f];
        // Size.X = 2 around Center.X = 1 gives corners at x = 0 and 2.
        return [new ConvexShape(this, [.. from x in sides from y in sides from z in sides select Center + Size * new Vector3(x, y, z)])];
    }
}
