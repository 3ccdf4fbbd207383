namespace Vantrel.Engine.Simulation;

/// <summary>
/// The convex hull of a cloud of points, or several of them for a bent or hollow model.
/// Rays are tested against the mesh on the same node, so that a tap takes what is seen.
/// </summary>
public sealed class HullCollider : Collider
{
    public Vector3[][] Hulls { get; set => Reshape(ref field, value); } = [];

    internal override Mesh? Surface => Node.Get<MeshRenderer>()?.Mesh;

    private protected override ConvexShape[] CreateShapes() =>
        [.. Hulls.Where(points => points.Length > 0).Select(points => new ConvexShape(this, points))];
}
