namespace Vantrel.Content.Items.Sculpting;

/// <summary>Ways to carve, place and repeat a shape.</summary>
internal static class Operators
{
    /// <summary>
    /// Bending a shape can make its distances too long.
    /// They are shortened by this factor, so that the mesher does not step over the surface.
    /// </summary>
    private const float Caution = 0.8f;

    public static Shape Cut(this Shape shape, double soft, Shape hole) => point => -SoftMin(-shape(point), hole(point), (float)soft);

    public static Shape Keep(this Shape shape, double soft, Shape region) => point => -SoftMin(-shape(point), -region(point), (float)soft);

    public static Shape Within(this Shape shape, Shape region) => shape.Keep(0, region);

    public static Shape Not(this Shape shape) => point => -shape(point);

    public static Shape Puff(this Shape shape, double by) => point => shape(point) - (float)by;

    /// <summary>Only the shape's surface, as a wall or a painted line.</summary>
    public static Shape Shell(this Shape shape, double thickness) => point => MathF.Abs(shape(point)) - (float)thickness;

    /// <summary>Lifts each point of the shape: waves, droops and curls.</summary>
    public static Shape Bend(this Shape shape, Func<Vector3, double> lift) =>
        point => shape(point with { Y = point.Y - (float)lift(point) }) * Caution;

    /// <summary>Pushes each point of the shape towards the eye.</summary>
    public static Shape Bow(this Shape shape, Func<Vector3, double> push) =>
        point => shape(point with { Z = point.Z - (float)push(point) }) * Caution;

    public static Shape Move(this Shape shape, double x, double y, double z = 0)
    {
        var by = (x, y, z).ToVector();
        return point => shape(point - by);
    }

    /// <summary>Turns by degrees: first about x, then y, then z.</summary>
    public static Shape Turn(this Shape shape, double x, double y = 0, double z = 0)
    {
        var back = Matrix4x4.Transpose(Points.Rotation(x, y, z));
        return point => shape(Vector3.TransformNormal(point, back));
    }

    /// <summary>Turns anticlockwise as the eye sees it.</summary>
    public static Shape Lean(this Shape shape, double degrees) => shape.Turn(0, 0, degrees);

    public static Shape Stretch(this Shape shape, double x, double y, double z)
    {
        var by = (x, y, z).ToVector();
        var least = (float)Math.Min(x, Math.Min(y, z));
        return point => shape(point / by) * least;
    }

    /// <summary>The right half, and its mirror image on the left.</summary>
    public static Shape Mirror(this Shape shape) => point => shape(point with { X = MathF.Abs(point.X) });

    /// <summary>The front half, and its mirror image on the back.</summary>
    public static Shape BothFaces(this Shape shape) => point => shape(point with { Z = MathF.Abs(point.Z) });

    /// <summary>The upper half, and its mirror image below.</summary>
    public static Shape BothEnds(this Shape shape) => point => shape(point with { Y = MathF.Abs(point.Y) });

    /// <summary>Copies about the upright axis; the original stands at the front.</summary>
    public static Shape Around(this Shape shape, int copies, double startDegrees = 0) => point =>
    {
        var folded = Fold(point.X, point.Z, copies, startDegrees);
        return shape(new(folded.X, point.Y, folded.Y));
    };

    /// <summary>Copies like the spokes of a wheel; the original stands at the top.</summary>
    public static Shape Spokes(this Shape shape, int copies, double startDegrees = 0) =>
        point => shape(new(Fold(point.X, point.Y, copies, startDegrees), point.Z));

    /// <summary>Copies side by side, centred on the original.</summary>
    public static Shape Row(this Shape shape, int copies, double spacing) => point =>
    {
        var middle = (copies - 1) / 2f;
        var nearest = Math.Clamp(MathF.Round(point.X / (float)spacing + middle), 0, copies - 1);
        return shape(point with { X = point.X - (nearest - middle) * (float)spacing });
    };

    /// <summary>The same shape at several places.</summary>
    public static Shape At(this Shape shape, params (double X, double Y, double Z)[] places) =>
        Solids.All([.. places.Select(place => shape.Move(place.X, place.Y, place.Z))]);

    public static float SoftMin(float first, float second, float soft)
    {
        var overlap = soft - MathF.Abs(first - second);
        return float.MinNative(first, second) - (overlap > 0 ? overlap * overlap / (4 * soft) : 0);
    }

    private static Vector2 Fold(float aside, float ahead, int copies, double startDegrees)
    {
        float step = MathF.Tau / copies, angle = MathF.Atan2(aside, ahead) - float.DegreesToRadians((float)startDegrees);
        var (sine, cosine) = MathF.SinCos(angle - step * MathF.Round(angle / step));
        return new Vector2(sine, cosine) * MathF.Sqrt(aside * aside + ahead * ahead);
    }
}
