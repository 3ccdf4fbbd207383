/*
 * Answers Jitter2's collision queries for a hull through its farthest point in a direction.
 * Farthest serves both SupportMap, with the stored Scale, and BoundsAt, with a scale passed in, so
 * bounds do not depend on Scale being up to date.
 */
using Jitter2.Collision;
using Jitter2.Collision.Shapes;
using Jitter2.LinearMath;

namespace Vantrel.Engine.Simulation;

/// <summary>
/// The hull of some points, rounded by a radius. Unlike Jitter2's own shapes it can be rescaled at no cost,
/// which matters because the item under the pointer changes its scale in every frame.
/// </summary>
internal sealed class ConvexShape(Collider collider, Vector3[] points, float radius = 0) : RigidBodyShape
{
    /// <summary>
    /// Needs at least one point, as Aggregate throws on an empty array.
    /// </summary>
    private readonly Vector3 _middle = points.Aggregate(Vector3.Add) / points.Length;
    private readonly PointCloud _corners = new(points);

    public Collider Collider => collider;
    public Vector3 Scale { get; set; } = Vector3.One;

    public override void SupportMap(in JVector direction, out JVector result) => result = Farthest(direction, Scale);

    private Vector3 Farthest(Vector3 direction, Vector3 scale)
    {
        // Scaling the direction finds the same corner as scaling all points, since dot(p * s, d) =
        // dot(p, d * s). The corner found is then scaled itself.
        var point = _corners.Farthest(direction * scale) * scale;
        // The rounding stays a sphere under uneven scale: radius 0.1 at scale (1, 3, 2) becomes
        // 0.3.
        return radius == 0 ? point : point + direction.Normalized() * radius * MathF.Max(scale.X, MathF.Max(scale.Y, scale.Z));
    }

    public override void GetCenter(out JVector point) => point = _middle * Scale;

    public Bounds BoundsAt(Node node) => BoundsAt(node.Position, node.Rotation, node.WorldScale);

    public Bounds BoundsAt(Vector3 position, Quaternion rotation, Vector3 scale)
    {
        Vector3 min = position, max = position;
        for (var axis = 0; axis < 3; axis++)
        {
            // The world axis, turned into the shape's own frame where the points lie.
            var direction = Vector3.Transform(Vector3.Zero.WithElement(axis, 1), Quaternion.Conjugate(rotation));
            min[axis] += Vector3.Dot(Farthest(-direction, scale), direction);
            max[axis] += Vector3.Dot(Farthest(direction, scale), direction);
        }

        return new Bounds(min, max);
    }

    public float? DistanceAlong(Ray ray) => RayCast(ray.Origin, ray.Direction, out _, out var distance) ? distance : null;

    /// <summary>
    /// Both shapes must already belong to a rigid body, whose pose places them.
    /// </summary>
    public bool Overlaps(RigidBodyShape other) => NarrowPhase.Overlap(
        other, this, other.RigidBody!.Orientation, RigidBody!.Orientation, other.RigidBody.Position, RigidBody.Position);

    public bool OverlapsBox(Vector3 center, Vector3 halfExtents, Quaternion rotation) =>
        NarrowPhase.Overlap(SupportPrimitives.CreateBox(halfExtents), this, rotation, RigidBody!.Orientation, center, RigidBody.Position);
}
