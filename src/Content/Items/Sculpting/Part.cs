namespace Vantrel.Content.Items.Sculpting;

/// <summary>One lump of a figure, meshed by itself: where two parts meet there is a clean crease.</summary>
internal sealed class Part(Shape shape, Ink ink)
{
    public Shape Shape => shape;

    /// <summary>The part's own ink first, then each coat of paint in the order in which it goes on.</summary>
    public List<(Ink Ink, Shape Region)> Coats { get; } = [(ink, _ => -1)];

    /// <summary>The planes (normal, distance) of a part with hard edges. Its facets take the inks in turn.</summary>
    public Vector4[]? Facets { get; init; }
}
