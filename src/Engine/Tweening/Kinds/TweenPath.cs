/*
 * Turns a start point and a list of points into a polyline and finds the position at a share of
 * its length. The constructor flattens Bezier segments into short straight pieces and adds up the
 * distances, which At then searches. Measuring by distance is what keeps the pace even when points
 * are unevenly spaced.
 */
namespace Vantrel.Engine.Tweening.Kinds;

public enum PathKind
{
    Straight,

    /// <summary>Three points for each segment: its two control points, then its end.</summary>
    CubicBezier,
}

/// <summary>A line through space that is walked at an even pace.</summary>
internal sealed class TweenPath
{
    private const int Subdivisions = 10;

    private readonly Vector3[] _points;
    /// <summary>
    /// Length of the line from the start up to the point of the same index, so it never decreases.
    /// </summary>
    private readonly float[] _distances;

    public TweenPath(Vector3 start, Vector3[] points, PathKind kind)
    {
        _points = [start, .. kind == PathKind.Straight ? points : Subdivide(start, points)];
        _distances = new float[_points.Length];
        for (var index = 1; index < _points.Length; index++)
            _distances[index] = _distances[index - 1] + Vector3.Distance(_points[index - 1], _points[index]);
    }

    private static IEnumerable<Vector3> Subdivide(Vector3 start, Vector3[] points)
    {
        foreach (var segment in points.Chunk(3))
        {
            // Starts at 1 because the segment's start is already in the list. The last step has
            // share 1 and lands on the segment's end.
            for (var step = 1; step <= Subdivisions; step++)
                yield return Bezier(start, segment[0], segment[1], segment[2], (float)step / Subdivisions);
            start = segment[2];
        }
    }

    private static Vector3 Bezier(Vector3 start, Vector3 first, Vector3 second, Vector3 end, float share)
    {
        var rest = 1 - share;
        return rest * rest * (rest * start + 3 * share * first) + share * share * (3 * rest * second + share * end);
    }

    public Vector3 At(float share)
    {
        // With distances 0, 3 and 4, a share of 0.5 is distance 2, two thirds along the first
        // piece. Shares below 0 hold the start, and those of 1 or more fall through to the last
        // point.
        var distance = Math.Max(0, share) * _distances[^1];
        for (var index = 1; index < _points.Length; index++)
        {
            var from = _distances[index - 1];
            var to = _distances[index];
            // The strict comparison passes over pieces of no length, so the division below is
            // never by zero.
            if (distance < to)
                return Vector3.Lerp(_points[index - 1], _points[index], (distance - from) / (to - from));
        }

        return _points[^1];
    }
}
