/*
 * Builds the mesh of a convex part from its bounding planes alone. A plane holds an outward unit
 * normal in X, Y and Z and its distance from the origin in W. For each one, Cut takes the rim from
 * Square, passes it through Trim once for each differing plane, and fills what is left with a fan
 * of triangles. Facets share no points, so each keeps its own flat normal.
 */
namespace Vantrel.Content.Items.Meshing;

/// <summary>Meshes a convex part exactly: each facet is a large square on its plane, trimmed by all the other planes.</summary>
internal static class FacetCutter
{
    private const float Reach = 4;

    public static Draft Cut(Vector4[] planes, int inks)
    {
        var draft = new Draft();
        foreach (var (number, plane) in planes.Index())
        {
            var rim = planes.Where(other => other != plane).Aggregate(Square(plane), Trim);
            // Where many planes meet, the trimming leaves the same corner several times.
            var corners = rim.Where((corner, i) => Vector3.Distance(corner, rim[(i + 1) % rim.Count]) > 1e-3f).Select(draft.Add).ToArray();
            draft.Normals.AddRange(corners.Select(_ => plane.AsVector3()));
            // A facet with fewer than three corners left gets no triangle.
            for (var i = 2; i < corners.Length; i++)
                draft.Faces.Add(new(corners[0], corners[i - 1], corners[i], number % inks));
        }
        return draft;
    }

    private static List<Vector3> Square(Vector4 plane)
    {
        var normal = plane.AsVector3();
        // The helper axis changes for steep normals, because the cross product with a parallel
        // axis would be zero.
        var side = Reach * Vector3.Normalize(Vector3.Cross(normal, MathF.Abs(normal.Y) < 0.9f ? Vector3.UnitY : Vector3.UnitX));
        Vector3 up = Vector3.Cross(normal, side), middle = normal * plane.W;
        return [middle - side - up, middle + side - up, middle + side + up, middle - side + up];
    }

    private static List<Vector3> Trim(List<Vector3> rim, Vector4 plane)
    {
        var kept = new List<Vector3>();
        foreach (var (i, corner) in rim.Index())
        {
            var next = rim[(i + 1) % rim.Count];
            float from = Vector4.Dot(plane, new(corner, -1)), to = Vector4.Dot(plane, new(next, -1));
            if (from <= 0)
                kept.Add(corner);
            // The two signs differ here, so the divisor is not zero: from -1 to 3, the cut lies a
            // quarter of the way along.
            if (from < 0 != to < 0)
                kept.Add(Vector3.Lerp(corner, next, from / (from - to)));
        }
        return kept;
    }
}
