/*
 * Measures signed distances to round-ended, tapering links, and chains them into one shape by
 * taking the nearest link. The constructor prepares all that depends only on the two balls, so
 * each query stays cheap. The two centres must differ, since the axis is divided by their
 * distance.
 */
namespace Vantrel.Content.Items.Sculpting;

/// <summary>The hull of two balls, each given as centre and radius.</summary>
internal sealed class Capsule
{
    private readonly Vector3 _start, _axis, _middle;
    private readonly float _length, _startRadius, _endRadius, _sine, _cosine, _reach;

    public Capsule(Vector4 start, Vector4 end)
    {
        _start = start.AsVector3();
        _startRadius = start.W;
        _endRadius = end.W;
        _length = Vector3.Distance(_start, end.AsVector3());
        _axis = (end.AsVector3() - _start) / _length;
        // The clamp keeps the root below real when one ball swallows the other. Radii 0.5 and 0.3
        // at length 1 give a sine of 0.2.
        _sine = Math.Clamp((start.W - end.W) / _length, -0.999f, 0.999f);
        _cosine = MathF.Sqrt(1 - _sine * _sine);
        _middle = _start + _axis * _length / 2;
        _reach = _length / 2 + MathF.Max(start.W, end.W);
    }

    public static Shape Chain(Vector4[] balls)
    {
        var links = balls.Zip(balls.Skip(1), (start, end) => new Capsule(start, end)).ToArray();
        return point =>
        {
            var nearest = 1000f;
            foreach (var link in links)
                if (link.MayBeWithin(nearest, point))
                    nearest = float.MinNative(nearest, link.Distance(point));
            return nearest;
        };
    }

    /// <summary>
    /// The sphere of radius _reach holds the whole link, so a point farther out cannot improve on
    /// the distance found.
    /// </summary>
    private bool MayBeWithin(float distance, Vector3 point) =>
        Vector3.DistanceSquared(point, _middle) < (distance + _reach) * (distance + _reach);

    public float Distance(Vector3 point)
    {
        var offset = point - _start;
        var along = Vector3.Dot(offset, _axis);
        var aside = MathF.Sqrt(float.MaxNative(offset.LengthSquared() - along * along, 0));
        // Position along the slanted side; before 0 or past the end, a ball is nearest instead.
        var alongSide = along * _cosine - aside * _sine;
        if (alongSide < 0)
            return offset.Length() - _startRadius;
        if (alongSide > _length * _cosine)
            return new Vector2(aside, along - _length).Length() - _endRadius;
        return aside * _cosine + along * _sine - _startRadius;
    }
}
