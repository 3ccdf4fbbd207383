/*
 * Corners become edges once, in the constructor, and each query then walks them in a single pass.
 * That pass finds the squared distance to the nearest edge and also counts crossings, which decide
 * the sign. The edges stay fixed afterwards.
 */
namespace Vantrel.Content.Items.Sculpting;

using Point = (double X, double Y);

/// <summary>A polygon in a plane, asked for signed distances.</summary>
internal sealed class Outline
{
    private readonly record struct Edge(Vector2 Start, Vector2 Way, float InverseLengthSquared, float Lean);

    private readonly Edge[] _edges;

    /// <summary>
    /// A repeated corner is dropped, since its zero length would make the inverse infinite. A level
    /// edge never passes the height test in Distance, so its Lean of 0 goes unused.
    /// </summary>
    private Outline(Point[] corners) => _edges =
    [
        .. from pair in corners.Zip(corners.Skip(1))
           let start = pair.First.ToVector()
           let way = pair.Second.ToVector() - start
           where way != Vector2.Zero
           select new Edge(start, way, 1 / way.LengthSquared(), way.Y == 0 ? 0 : way.X / way.Y),
    ];

    public static Outline Closed(Point[] corners) => new([.. corners, corners[0]]);

    /// <summary>An outline without its closing edge. On a lathe that edge is the axis, which must not count as surface.</summary>
    public static Outline Open(Point[] corners) => new(corners);

    public float Distance(Vector2 point)
    {
        var nearest = float.MaxValue;
        var inside = false;
        foreach (ref readonly var edge in _edges.AsSpan())
        {
            var offset = point - edge.Start;
            var along = float.ClampNative((offset.X * edge.Way.X + offset.Y * edge.Way.Y) * edge.InverseLengthSquared, 0, 1);
            float x = offset.X - edge.Way.X * along, y = offset.Y - edge.Way.Y * along;
            nearest = float.MinNative(nearest, x * x + y * y);
            // A ray to the right flips the side at each edge it crosses. The axis edge that a
            // lathe leaves out is never right of a point with radius 0 or more, so the sign holds
            // without it.
            if (offset.Y < 0 != offset.Y < edge.Way.Y && offset.X < edge.Lean * offset.Y)
                inside = !inside;
        }
        return inside ? -MathF.Sqrt(nearest) : MathF.Sqrt(nearest);
    }
}
