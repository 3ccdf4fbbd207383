namespace Vantrel.Desktop.Rendering.Pile;

/// <summary>Points spread evenly over a mesh, close enough to stand in for it where it casts shade.</summary>
internal sealed class SurfacePoints(Mesh mesh)
{
    /// <summary>In world units.</summary>
    private const float Spacing = 0.13f;
    private const int MostStepsAlongAnEdge = 256;

    /// <summary>A mesh that grows gets new points only when it has outgrown the old ones by this factor.</summary>
    private const float Slack = 1.3f;

    private Vector3[] _points = [];
    private float _scale;

    public Vector3[] For(float scale)
    {
        if (scale > _scale * Slack)
        {
            _points = Spread(Spacing / scale);
            _scale = scale;
        }
        return _points;
    }

    private Vector3[] Spread(float spacing)
    {
        var cells = new Dictionary<Vector3, Vector4>();
        var vertices = mesh.Vertices;
        var triangles = mesh.Triangles;
        for (var i = 0; i < triangles.Length; i += 3)
        {
            var a = vertices[triangles[i]].Position;
            var b = vertices[triangles[i + 1]].Position;
            var c = vertices[triangles[i + 2]].Position;
            Cover(a, b, c, spacing, cells);
        }
        return [.. cells.Values.Select(sum => sum.AsVector3() / sum.W)];
    }

    /// <summary>Walks over a triangle and adds each step to the sum of the cell that it falls into.</summary>
    private static void Cover(Vector3 a, Vector3 b, Vector3 c, float spacing, Dictionary<Vector3, Vector4> cells)
    {
        var longest = MathF.Max(Vector3.Distance(a, b), MathF.Max(Vector3.Distance(b, c), Vector3.Distance(c, a)));
        var steps = Math.Clamp((int)MathF.Ceiling(longest / spacing * 1.5f), 1, MostStepsAlongAnEdge);
        for (var u = 0; u < steps; u++)
        {
            for (var v = 0; u + v < steps; v++)
            {
                var point = a + ((b - a) * (u + 1 / 3f) + (c - a) * (v + 1 / 3f)) / steps;
                var cell = Vector3.Round(point / spacing);
                cells[cell] = cells.GetValueOrDefault(cell) + new Vector4(point, 1);
            }
        }
    }
}
