namespace Vantrel.Engine.Simulation;

/// <summary>Finds where a ray meets the triangles of a mesh.</summary>
internal static class MeshRay
{
    public static float? Distance(Ray ray, Mesh mesh, Node node)
    {
        // The local direction keeps the length that the scale gives it, so distances along it are world distances.
        var origin = node.ToLocal(ray.Origin);
        var direction = Numbers.Divide(Vector3.Transform(ray.Direction, Quaternion.Conjugate(node.Rotation)), node.WorldScale);
        var corners = mesh.Vertices;
        var triangles = mesh.Triangles;

        var nearest = float.PositiveInfinity;
        for (var i = 0; i < triangles.Length; i += 3)
        {
            var a = corners[triangles[i]].Position;
            var b = corners[triangles[i + 1]].Position;
            var c = corners[triangles[i + 2]].Position;
            nearest = MathF.Min(nearest, ToTriangle(origin - a, direction, b - a, c - a));
        }

        return float.IsFinite(nearest) ? nearest : null;
    }

    // The method of Möller and Trumbore. A ray along the triangle's plane gives NaN, which fails the comparisons.
    private static float ToTriangle(Vector3 origin, Vector3 direction, Vector3 firstEdge, Vector3 secondEdge)
    {
        Vector3 across = Vector3.Cross(direction, secondEdge), up = Vector3.Cross(origin, firstEdge);
        var factor = 1 / Vector3.Dot(firstEdge, across);
        float u = Vector3.Dot(origin, across) * factor, v = Vector3.Dot(direction, up) * factor;
        var distance = Vector3.Dot(secondEdge, up) * factor;
        return u >= 0 && v >= 0 && u + v <= 1 && distance >= 0 ? distance : float.PositiveInfinity;
    }
}
