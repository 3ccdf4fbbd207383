namespace Vantrel.Content.Items.Sculpting;

using Point = (double X, double Y);

/// <summary>Unbounded shapes, to paint and cut with. Flat ones go right through a figure, so they mark its front and back alike.</summary>
internal static class Regions
{
    public static Shape Above(double y) => point => (float)y - point.Y;

    public static Shape Below(double y) => point => point.Y - (float)y;

    public static Shape LeftOf(double x) => point => point.X - (float)x;

    public static Shape Before(double z) => point => (float)z - point.Z;

    public static Shape Behind(double z) => point => point.Z - (float)z;

    /// <summary>A horizontal layer, which reaches <paramref name="height"/> above and below y.</summary>
    public static Shape Band(double y, double height) => point => MathF.Abs(point.Y - (float)y) - (float)height;

    /// <summary>A vertical layer, which reaches <paramref name="width"/> left and right of x.</summary>
    public static Shape Stripe(double x, double width) => point => MathF.Abs(point.X - (float)x) - (float)width;

    /// <summary>Everything near the upright axis.</summary>
    public static Shape Core(double radius) => point => point.FromAxis() - (float)radius;

    public static Shape Dot(double x, double y, double radius) => Solids.Disc(radius, 9, 0).Move(x, y);

    public static Shape Oval(double x, double y, double width, double height) => Dot(0, 0, 1).Stretch(width, height, 1).Move(x, y);

    public static Shape Patch(double x, double y, double width, double height, double round = 0.02) =>
        Solids.Box(width, height, 9, round).Move(x, y);

    public static Shape Stencil(params Point[] outline) => Solids.Slab(9, 0, outline);

    /// <summary>A line from corner to corner.</summary>
    public static Shape Stroke(double width, params Point[] corners)
    {
        var line = Outline.Open(corners);
        return point => MathF.Abs(line.Distance(point.AsVector2())) - (float)width;
    }

    /// <summary>Every other slice about the upright axis, the first at the front.</summary>
    public static Shape Sectors(int count) => point => -point.Jag(count) * point.FromAxis() / count;

    /// <summary>One slice of a pie that the eye looks down on, counted anticlockwise from the right.</summary>
    public static Shape Wedge(int number, int count) => point =>
    {
        var turnsFromMiddle = Points.FromWhole(MathF.Atan2(point.Y, point.X) / MathF.Tau - (float)number / count);
        return (turnsFromMiddle - 0.5f / count) * point.AsVector2().Length() * MathF.Tau;
    };

    /// <summary>A zigzag line round the upright axis.</summary>
    public static Shape Zigzag(int peaks, double y, double swing, double width) =>
        point => (MathF.Abs(point.Y - (float)y - point.Jag(peaks) * (float)swing) - (float)width) * 0.5f;

    /// <summary>The region on the front alone.</summary>
    public static Shape InFront(this Shape region) => region.Within(Before(0));
}
