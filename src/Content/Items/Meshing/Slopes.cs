using Vantrel.Content.Items.Sculpting;

namespace Vantrel.Content.Items.Meshing;

/// <summary>What the slope of a distance tells about its surface.</summary>
internal static class Slopes
{
    /// <summary>The normal at a point. A wide <paramref name="step"/> smooths over the corners of profiles and softens creases.</summary>
    public static Vector3 Normal(this Shape shape, Vector3 point, float step)
    {
        Vector3 x = new(step, 0, 0), y = new(0, step, 0), z = new(0, 0, step);
        var slope = new Vector3(
            shape(point + x) - shape(point - x),
            shape(point + y) - shape(point - y),
            shape(point + z) - shape(point - z));
        return slope == Vector3.Zero ? Vector3.UnitY : Vector3.Normalize(slope);
    }

    /// <summary>Takes one Newton step onto the surface, unless that leads too far.</summary>
    public static Vector3 Pull(this Shape shape, Vector3 point, float atMost)
    {
        const float Step = 0.002f;
        var distance = shape(point);
        var ahead = new Vector3(
            shape(point + Vector3.UnitX * Step),
            shape(point + Vector3.UnitY * Step),
            shape(point + Vector3.UnitZ * Step));
        var slope = (ahead - new Vector3(distance)) / Step;
        var move = -distance * slope / MathF.Max(slope.LengthSquared(), 0.1f);
        return move.LengthSquared() > atMost * atMost ? point : point + move;
    }
}
