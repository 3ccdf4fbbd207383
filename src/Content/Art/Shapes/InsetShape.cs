/*
 * Paints in three layers, back to front: optional ink behind, a floor with a vertical gradient,
 * and a blurred stroke of shade clipped to that floor.
 */
using SkiaSharp;

namespace Vantrel.Content.Art.Shapes;

/// <summary>A recess with a light floor, into which shade falls from above.</summary>
public sealed record InsetShape(Color Top, Color Bottom, Color Shade, float Radius, float Outline = 0) : SlicedShape
{
    /// <summary>A place for an item.</summary>
    public static InsetShape Place { get; } = new(Color.Hex(0xE2D8FF), Color.Hex(0xF8F5FF), Color.Hex(0x5130B8), 26);

    /// <summary>A recess in a dialog's sheet.</summary>
    public static InsetShape Sand { get; } = new(Color.Hex(0xF6E0B8), Color.Hex(0xFDEFD3), Color.Hex(0xB07A3A), 36);

    public override Edges Overhang(Vector2 size) => new(Outline + 2);

    public override void Paint(SKCanvas canvas, Vector2 size)
    {
        var whole = Painting.Whole(size);
        if (Outline > 0)
            canvas.InkAround(whole, Radius, Outline);
        canvas.Box(whole, Radius, Top, Bottom);

        var depth = Math.Min(size.Y * 0.09f, 12);
        // The stroke is 1.6 depths wide, so 0.8 lies on each side of its line. At the sides that
        // ends just on the floor's edge and only blur enters; at the top 0.7 of a depth shows, 6.3
        // units at height 100, and the bottom stays out of sight.
        var lip = SKRect.Create(-depth * 0.8f, -depth * 0.1f, size.X + depth * 1.6f, size.Y + depth * 3);
        using (canvas.Inside(whole, Radius))
            canvas.Draw(lip, Radius + depth * 0.4f, Painting.Stroke(Shade.WithAlpha(0.6f), depth * 1.6f).Soft(depth * 0.45f));
    }

    protected override float Ends(float height) => Radius + 24;
}
