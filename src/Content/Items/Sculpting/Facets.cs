namespace Vantrel.Content.Items.Sculpting;

/// <summary>Planes (normal, distance) that bound a part with hard edges.</summary>
internal static class Facets
{
    /// <summary>A straight bar, for strings, rungs and keys: a dozen triangles however thin it is.</summary>
    public static Vector4[] Bar((double X, double Y, double Z) centre, double width, double height, double depth)
    {
        Vector3 middle = centre.ToVector(), half = (width, height, depth).ToVector();
        Vector3[] normals = [Vector3.UnitX, -Vector3.UnitX, Vector3.UnitY, -Vector3.UnitY, Vector3.UnitZ, -Vector3.UnitZ];
        return [.. normals.Select(normal => new Vector4(normal, Vector3.Dot(normal, middle) + Vector3.Dot(Vector3.Abs(normal), half)))];
    }

    /// <summary>Planes spread evenly round the upright axis, with their normals tilted up by the given degrees.</summary>
    public static IEnumerable<Vector4> Girdle(int count, double upDegrees, double distance, double startDegrees = 0) =>
        from i in Enumerable.Range(0, count)
        let turn = Points.Rotation(-upDegrees, startDegrees + i * 360.0 / count, 0)
        select new Vector4(Vector3.TransformNormal(Vector3.UnitZ, turn), (float)distance);

    /// <summary>Turns about the origin by degrees: first about x, then y, then z.</summary>
    public static Vector4[] Turn(this Vector4[] planes, double x, double y = 0, double z = 0) =>
        [.. planes.Select(plane => new Vector4(Vector3.TransformNormal(plane.AsVector3(), Points.Rotation(x, y, z)), plane.W))];

    public static Shape Solid(Vector4[] planes) => point =>
    {
        var distance = float.MinValue;
        foreach (var plane in planes)
            distance = float.MaxNative(distance, Vector4.Dot(plane, new(point, -1)));
        return distance;
    };
}
