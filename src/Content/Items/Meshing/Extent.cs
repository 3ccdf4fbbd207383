using Vantrel.Content.Items.Sculpting;

namespace Vantrel.Content.Items.Meshing;

/// <summary>
/// The box that holds a shape's surface, and how thick the shape is.
/// Both are found by halving a cube again and again wherever the surface may pass.
/// </summary>
internal sealed class Extent
{
    private const float Reach = 1.8f, SmallestHalf = 0.04f;

    public Extent(Shape shape) => Explore(shape, Vector3.Zero, Reach);

    public Vector3 Low { get; private set; } = new(Reach);

    public Vector3 High { get; private set; } = new(-Reach);

    public float Depth { get; private set; }

    public float Longest => MathF.Max((High - Low).X, MathF.Max((High - Low).Y, (High - Low).Z));

    /// <summary>The corners of the unit cube, numbered by their bits.</summary>
    public static Vector3 Corner(int number) => new(number & 1, number >> 1 & 1, number >> 2);

    private void Explore(Shape shape, Vector3 centre, float half)
    {
        var distance = shape(centre);
        Depth = MathF.Max(Depth, -distance);
        if (MathF.Abs(distance) > half * 1.9f)
            return;
        if (half < SmallestHalf)
        {
            Low = Vector3.Min(Low, centre - new Vector3(half));
            High = Vector3.Max(High, centre + new Vector3(half));
            return;
        }
        for (var i = 0; i < 8; i++)
            Explore(shape, centre + half * (Corner(i) - new Vector3(0.5f)), half / 2);
    }
}
