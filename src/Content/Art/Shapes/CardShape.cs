using SkiaSharp;

namespace Vantrel.Content.Art.Shapes;

/// <summary>A flat solid without gloss: a row on a sheet, a card, or, as round as it is high and without a lower edge, a badge.</summary>
public sealed record CardShape(Tone Tone, float Radius, float Edge = 0, float Outline = 0) : SlicedShape
{
    /// <summary>A radius that makes half circles of the ends at any height.</summary>
    public const float Round = float.MaxValue;

    public static CardShape Badge(Tone tone) => new(tone, Round, Outline: 5);

    public override Edges Overhang(Vector2 size) => new(Outline + 2);

    public override void Paint(SKCanvas canvas, Vector2 size)
    {
        var whole = Painting.Whole(size);
        var radius = Math.Min(Radius, size.Y / 2);
        if (Outline > 0)
            canvas.InkAround(whole, radius, Outline);
        if (Edge > 0)
            canvas.Box(whole with { Top = Edge }, radius, Tone.Edge);
        canvas.Box(whole with { Bottom = size.Y - Edge }, radius, Tone.Top, Tone.Bottom);
    }

    protected override float Ends(float height) => Math.Min(Radius, height / 2);
}
