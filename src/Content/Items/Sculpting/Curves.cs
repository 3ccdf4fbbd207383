namespace Vantrel.Content.Items.Sculpting;

using Point = (double X, double Y);

/// <summary>Outlines and profiles for slabs, lathes and paint.</summary>
internal static class Curves
{
    private const int Steps = 4;

    /// <summary>An open curve through the points. Unevenly spaced points make it overshoot.</summary>
    public static Point[] Smooth(params Point[] points) => Flatten(Through(Lift(points)));

    /// <summary>A closed curve through the points.</summary>
    public static Point[] Loop(params Point[] points) => Flatten(Spline(Lift([points[^1], .. points, points[0], points[1]])));

    /// <summary>The right half of an outline, completed by its mirror image.</summary>
    public static Point[] Symmetric(params Point[] half) =>
        [.. half, .. Enumerable.Reverse(half).Where(point => point.X != 0).Select(point => (-point.X, point.Y))];

    /// <summary>A star with one tip straight up.</summary>
    public static Point[] Star(int tips, double outer, double inner) =>
        [.. Enumerable.Range(0, 2 * tips).Select(i => OnCircle(i * 180.0 / tips, i % 2 == 0 ? outer : inner))];

    /// <summary>A regular polygon with one corner straight up.</summary>
    public static Point[] Polygon(int corners, double radius) =>
        [.. Enumerable.Range(0, corners).Select(i => OnCircle(i * 360.0 / corners, radius))];

    /// <summary>Degrees count clockwise from the top.</summary>
    public static Point OnCircle(double degrees, double radius) =>
        (double.SinPi(degrees / 180) * radius, double.CosPi(degrees / 180) * radius);

    public static Vector4[] Through(Vector4[] knots) =>
        [.. Spline([2 * knots[0] - knots[1], .. knots, 2 * knots[^1] - knots[^2]]), knots[^1]];

    /// <summary>A Catmull-Rom spline. It does not pass through the first and last knot, which only set its direction at the ends.</summary>
    private static IEnumerable<Vector4> Spline(Vector4[] knots)
    {
        for (var i = 0; i + 3 < knots.Length; i++)
        {
            Vector4 before = knots[i], from = knots[i + 1], to = knots[i + 2], after = knots[i + 3];
            var cubic = 3 * (from - to) + after - before;
            var square = 2 * before - 5 * from + 4 * to - after;
            for (var t = 0f; t < 1; t += 1f / Steps)
                yield return from + 0.5f * t * (to - before + t * (square + t * cubic));
        }
    }

    private static Vector4[] Lift(Point[] points) => [.. points.Select(point => new Vector4(point.ToVector(), 0, 0))];

    private static Point[] Flatten(IEnumerable<Vector4> points) => [.. points.Select(point => ((double)point.X, (double)point.Y))];
}
