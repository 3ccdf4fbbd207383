/*
 * Reduces a mesh to a few extreme points for collision. Of first wraps all points in one hull and
 * samples how much of it the item really fills. If that share is too small, it cuts the mesh into
 * three equal lengths along its longest axis and wraps each by itself. The same fixed directions
 * serve to pick the extreme points and to bound the hull for sampling.
 */
using Vantrel.Content.Items.Sculpting;

namespace Vantrel.Content.Items.Meshing;

/// <summary>Convex point clouds for the physics: one for a plump item, three in a row for a hollow or bent one.</summary>
internal static class Hulls
{
    private const int DirectionCount = 42, SliceCount = 3, Samples = 12;
    private const float PlumpShare = 0.66f, GoldenAngle = 2.399963f;

    private static readonly Vector3[] _directions = [.. Enumerable.Range(0, DirectionCount).Select(Direction)];

    public static Vector3[][] Of(Vector3[] points, ushort[] triangles, Func<Vector3, bool> isInside)
    {
        Vector3 low = points.Aggregate(Vector3.Min), size = points.Aggregate(Vector3.Max) - low;
        var whole = Extremes(points);
        if (FilledShare(whole, low, size, isInside) > PlumpShare)
            return [whole];
        // The longest side is also the divisor in Place, which maps the item to 0 to 3 along this
        // axis.
        var axis = size.X > size.Y && size.X > size.Z ? 0 : size.Y > size.Z ? 1 : 2;
        // Each corner is paired with the next in its triangle, and the third wraps back to the
        // first: index 5 pairs with 3.
        var edges = triangles.Select((corner, i) => (points[corner], points[triangles[i % 3 == 2 ? i - 2 : i + 1]])).ToArray();
        return [.. Enumerable.Range(0, SliceCount).Select(slice => Extremes([.. Slice(edges, point => Place(point) - slice)]))];

        float Place(Vector3 point) => (point[axis] - low[axis]) / size[axis] * SliceCount;
    }

    private static Vector3 Direction(int number)
    {
        // Heights run evenly from 41/42 down to -41/42, so the radius never reaches zero, and the
        // turning angle spreads the directions around the sphere.
        float y = 1 - (2f * number + 1) / DirectionCount, radius = MathF.Sqrt(1 - y * y);
        return new(radius * MathF.Cos(number * GoldenAngle), y, radius * MathF.Sin(number * GoldenAngle));
    }

    /// <summary>
    /// Needs at least one point, since MaxBy throws on an empty sequence of structs. Directions
    /// that pick the same point yield it once.
    /// </summary>
    private static Vector3[] Extremes(Vector3[] points) =>
        [.. _directions.Select(direction => points.MaxBy(point => Vector3.Dot(point, direction))).Distinct()];

    private static float FilledShare(Vector3[] hull, Vector3 low, Vector3 size, Func<Vector3, bool> isInside)
    {
        var planes = Array.ConvertAll(_directions, direction => new Vector4(direction, hull.Max(point => Vector3.Dot(point, direction))));
        var inHull = Facets.Solid(planes);
        var samples = Enumerable.Range(0, Samples * Samples * Samples)
            .Select(i => low + size * new Vector3(i % Samples + 0.5f, i / Samples % Samples + 0.5f, i / Samples / Samples + 0.5f) / Samples)
            .Where(sample => inHull(sample) < 0).ToArray();
        // With no sample in the hull the share is 0, which leads to slicing.
        return samples.Count(isInside) / (float)Math.Max(samples.Length, 1);
    }

    /// <summary>
    /// The corners for which <paramref name="place"/> lies between 0 and 1, and the points where edges cross those two limits.
    /// </summary>
    private static IEnumerable<Vector3> Slice((Vector3 From, Vector3 To)[] edges, Func<Vector3, float> place)
    {
        foreach (var (from, to) in edges)
        {
            float start = place(from), end = place(to);
            // Testing the start is enough, as each corner starts one edge of its triangle. The
            // small excess over 1 absorbs rounding at the far end.
            if (start is >= 0 and <= 1.001f)
                yield return from;
            // Only rising edges are cut: on a closed surface the neighbouring triangle runs the
            // same edge the other way. From -0.5 to 1.5, the cuts fall at 0.25 and 0.75.
            for (var cut = 0; cut <= 1; cut++)
                if (start < cut && end > cut)
                    yield return Vector3.Lerp(from, to, (cut - start) / (end - start));
        }
    }
}
