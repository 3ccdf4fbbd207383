namespace Vantrel.Engine.Simulation;

/// <summary>Where a ray met a collider.</summary>
public readonly record struct Hit(Collider Collider, Vector3 Point, float Distance)
{
    public Node Node => Collider.Node;

    /// <summary>False where the ray has slipped past all that is drawn, and has met only the rough shape of an item.</summary>
    public bool IsSeen { get; init; }
}

/// <summary>Questions to the physical world. They see every node where it is at the moment of the call.</summary>
public static class Physics
{
    public const float Gravity = 14;

    /// <summary>True while nothing moves, when a step costs next to nothing.</summary>
    public static bool IsAtRest => PhysicsWorld.Current.IsAtRest;

    /// <summary>
    /// The nearest collider that is seen along the ray, on any layer unless some are named. A ray that slips through a
    /// gap in an item, such as the hole of a ring, and finds only scenery behind it, counts as a hit on that item.
    /// </summary>
    public static Hit? Ray(Ray ray, float maxDistance = 100, params ReadOnlySpan<Layer> layers)
    {
        Hit? seen = null, grazed = null;
        foreach (var shape in PhysicsWorld.Current.ShapesAlong(ray))
        {
            var collider = shape.Collider;
            if (!layers.IsEmpty && !IsAmong(collider.Node.Layer, layers))
                continue;

            var onShape = shape.DistanceAlong(ray);
            Keep(ref grazed, collider, onShape);
            Keep(ref seen, collider, collider.Surface is { } mesh ? MeshRay.Distance(ray, mesh, collider.Node) : onShape);
        }

        return seen is { } hit && (hit.Collider.Surface is not null || hit.Node.Get<Body>() is not null)
            ? hit with { IsSeen = true }
            : grazed;

        void Keep(ref Hit? nearest, Collider collider, float? distance)
        {
            if (distance < (nearest?.Distance ?? maxDistance))
                nearest = new Hit(collider, ray.At(distance.Value), distance.Value);
        }
    }

    private static bool IsAmong(Layer layer, ReadOnlySpan<Layer> layers)
    {
        foreach (var wanted in layers)
            if (wanted == layer)
                return true;
        return false;
    }

    public static List<Collider> OverlapBox(Vector3 center, Vector3 halfExtents, Quaternion rotation)
    {
        var reach = Bounds.Around(default, halfExtents).Transformed(Matrix4x4.CreateFromQuaternion(rotation)).Extents;
        var found = new List<Collider>();
        foreach (var shape in PhysicsWorld.Current.ShapesNear(Bounds.Around(center, reach)))
            if (!found.Contains(shape.Collider) && shape.OverlapsBox(center, halfExtents, rotation))
                found.Add(shape.Collider);
        return found;
    }
}
