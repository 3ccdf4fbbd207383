namespace Vantrel.Content.Items.Sculpting;

/// <summary>
/// Parts and the paint on them, drawn as the player sees them: x right, y up, z towards the eye, from about -1 to 1
/// and never beyond 1.8. Parts should overlap a little, and no two faces should lie in one plane.
/// </summary>
internal sealed class Figure
{
    private readonly List<Part> _parts = [];

    public IReadOnlyList<Part> Parts => _parts;

    public Matrix4x4 Pose { get; private set; } = Matrix4x4.Identity;

    /// <summary>World units for one unit of the drawing; without it the figure is centred and sized like every item.</summary>
    public float? FixedScale { get; private set; }

    /// <summary>How much larger the item is than the rule for all items would make it.</summary>
    public float Size { get; private set; } = 1;

    public Figure Add(Ink ink, Shape shape)
    {
        _parts.Add(new(shape, ink));
        return this;
    }

    /// <summary>Adds a convex part with hard edges, whose facets take the inks in turn.</summary>
    public Figure AddFacets(Vector4[] planes, params Ink[] inks)
    {
        _parts.Add(new(Facets.Solid(planes), inks[0]) { Facets = planes });
        return With(inks[1..], (_, ink) => Paint(ink, _ => 1));
    }

    /// <summary>Colours the last part inside the region, with a crisp border.</summary>
    public Figure Paint(Ink ink, Shape region)
    {
        _parts[^1].Coats.Add((ink, region));
        return this;
    }

    /// <summary>Paints a pair of eyes on the front of the last part, both with their glint at the upper left.</summary>
    public Figure Eyes(double x, double y, double radius) =>
        Paint(Inks.Pupil, Pupil(x, y, radius).Mirror().InFront())
            .Paint(Inks.White, Solids.All(Glint(x, y, radius), Glint(-x, y, radius)).InFront());

    /// <summary>Paints an eye on each flank of something that is seen from the side.</summary>
    public Figure SideEyes(double x, double y, double radius) =>
        Paint(Inks.Pupil, Pupil(x, y, radius)).Paint(Inks.White, Glint(x, y, radius));

    /// <summary>Adds a black wheel with a coloured hub on each flank, at each place along the length.</summary>
    public Figure Wheels(Ink hub, double radius, double y, double z, params double[] places) =>
        Add(Inks.Black.Matt, Solids.All([.. places.Select(x => Solids.Disc(radius, 0.13, 0.08).Move(x, y, z))]).BothFaces())
            .Paint(hub.Matt, Solids.All([.. places.Select(x => Regions.Dot(x, y, radius * 0.52))]).Within(Regions.Before(z)).BothFaces());

    public Figure With<T>(IEnumerable<T> each, Func<Figure, T, Figure> step) => each.Aggregate(this, step);

    /// <summary>Turns the figure to its best side: by degrees about x (the top comes towards the eye), y and z.</summary>
    public Figure Show(double x, double y = 0, double z = 0)
    {
        Pose = Points.Rotation(x, y, z);
        return this;
    }

    /// <summary>
    /// Corrects the item's size by a factor chosen by eye: spindly things look smaller than they are, flat or boxy ones larger.
    /// </summary>
    public Figure Sized(double size)
    {
        Size = (float)size;
        return this;
    }

    /// <summary>Keeps the origin and takes the size as given, for pieces that must fit each other.</summary>
    public Figure Scaled(double scale)
    {
        FixedScale = (float)scale;
        return this;
    }

    private static Shape Pupil(double x, double y, double radius) => Regions.Oval(x, y, radius, radius * 1.2);

    private static Shape Glint(double x, double y, double radius) => Regions.Dot(x - radius * 0.25, y + radius * 0.4, radius * 0.38);
}
