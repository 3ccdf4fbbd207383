namespace Vantrel.Content.Items.Sculpting;

using Point = (double X, double Y);
using Spot = (double X, double Y, double Z);

/// <summary>The signed distance from a point to a surface: negative inside, positive outside.</summary>
internal delegate float Shape(Vector3 point);

/// <summary>
/// The bodies that recipes begin with. Sizes are half sizes, and a rounding lies inside the given size.
/// Numbers are taken as doubles only so that recipes read without a suffix on each.
/// </summary>
internal static class Solids
{
    public static Shape Ball(double radius) => point => point.Length() - (float)radius;

    public static Shape Egg(double x, double y, double z)
    {
        var radii = (x, y, z).ToVector();
        var squares = radii * radii;
        var core = (float)-Math.Min(x, Math.Min(y, z));
        return point =>
        {
            float reach = (point / radii).Length(), slope = (point / squares).Length();
            return slope < 1e-4f ? core : reach * (reach - 1) / slope;
        };
    }

    public static Shape Box(double x, double y, double z, double round)
    {
        var inner = (x - round, y - round, z - round).ToVector();
        return point =>
        {
            var beyond = Vector3.Abs(point) - inner;
            var inside = float.MinNative(float.MaxNative(beyond.X, float.MaxNative(beyond.Y, beyond.Z)), 0);
            return Vector3.MaxNative(beyond, Vector3.Zero).Length() + inside - (float)round;
        };
    }

    /// <summary>An upright cylinder.</summary>
    public static Shape Can(double radius, double height, double round) =>
        point => Corner(point.FromAxis() - (float)radius, MathF.Abs(point.Y) - (float)height, (float)round);

    /// <summary>A cylinder that shows its round face.</summary>
    public static Shape Disc(double radius, double depth, double round) =>
        point => Corner(point.AsVector2().Length() - (float)radius, MathF.Abs(point.Z) - (float)depth, (float)round);

    /// <summary>A ring that lies on the ground.</summary>
    public static Shape Ring(double radius, double thickness) =>
        point => new Vector2(point.FromAxis() - (float)radius, point.Y).Length() - (float)thickness;

    /// <summary>A ring that the eye looks through.</summary>
    public static Shape Hoop(double radius, double thickness) =>
        point => new Vector2(point.AsVector2().Length() - (float)radius, point.Z).Length() - (float)thickness;

    /// <summary>A capsule, tapered if its ends have different radii.</summary>
    public static Shape Pill(Spot from, Spot to, double radius, double? endRadius = null) =>
        new Capsule(new(from.ToVector(), (float)radius), new(to.ToVector(), (float)(endRadius ?? radius))).Distance;

    /// <summary>A smooth tube through the knots.</summary>
    public static Shape Tube(params (double X, double Y, double Z, double Radius)[] knots) =>
        Capsule.Chain(Curves.Through([.. knots.Select(knot => new Vector4((knot.X, knot.Y, knot.Z).ToVector(), (float)knot.Radius))]));

    /// <summary>Straight rods from corner to corner.</summary>
    public static Shape Wire(double radius, params Spot[] corners) =>
        Capsule.Chain([.. corners.Select(corner => new Vector4(corner.ToVector(), (float)radius))]);

    /// <summary>A profile of (radius, height) from bottom to top, turned about the y axis and grown by the rounding.</summary>
    public static Shape Lathe(double round, params Point[] profile)
    {
        var outline = Outline.Open([(0, profile[0].Y), .. profile, (0, profile[^1].Y)]);
        return point => outline.Distance(new(point.FromAxis(), point.Y)) - (float)round;
    }

    /// <summary>A lathe whose profile is a smooth curve through the points.</summary>
    public static Shape Vase(params Point[] profile) => Lathe(0, Curves.Smooth(profile));

    /// <summary>A closed outline in the x-y plane, given a depth and rounded rims.</summary>
    public static Shape Slab(double depth, double round, params Point[] outline)
    {
        var flat = Outline.Closed(outline);
        return point => Corner(flat.Distance(point.AsVector2()), MathF.Abs(point.Z) - (float)depth, (float)round);
    }

    /// <summary>A slab swollen like a cushion, which has its full depth at <paramref name="soft"/> from the rim.</summary>
    public static Shape Cushion(double depth, double soft, params Point[] outline)
    {
        var flat = Outline.Closed(outline);
        return point =>
        {
            float aside = flat.Distance(point.AsVector2()), height = MathF.Abs(point.Z);
            if (aside > 0)
                return new Vector2(aside, height).Length();
            var outward = 1 - MathF.Min(-aside / (float)soft, 1);
            var rise = (float)depth * MathF.Sqrt(1 - outward * outward);
            return MathF.Max((height - rise) * 0.7f, aside);
        };
    }

    /// <summary>Lies in the x-y plane and grows up from the origin.</summary>
    public static Shape Leaf(double length, double width, double depth = 0.09) =>
        Cushion(depth, width * 0.8, Curves.Loop((0, 0), (width, length * 0.45), (0, length), (-width, length * 0.45)));

    /// <summary>
    /// The shapes melted into one.
    /// A softness of 0.05 gives a crisp toy edge, 0.1 a moulded one, and 0.2 looks like flesh.
    /// </summary>
    public static Shape Join(double soft, params Shape[] shapes) => point =>
    {
        var distance = shapes[0](point);
        for (var i = 1; i < shapes.Length; i++)
            distance = Operators.SoftMin(distance, shapes[i](point), (float)soft);
        return distance;
    };

    /// <summary>The shapes together, each keeping its own outline.</summary>
    public static Shape All(params Shape[] shapes) => Join(0, shapes);

    private static float Corner(float across, float along, float round)
    {
        var beyond = new Vector2(across + round, along + round);
        return Vector2.MaxNative(beyond, Vector2.Zero).Length() + float.MinNative(float.MaxNative(beyond.X, beyond.Y), 0) - round;
    }
}
