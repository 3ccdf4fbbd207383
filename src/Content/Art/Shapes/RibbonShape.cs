/*
 * Paints two mirrored tails first and then a plate over their inner ends, so that the banner seems
 * to fold back behind itself.
 */
using SkiaSharp;

namespace Vantrel.Content.Art.Shapes;

/// <summary>A banner whose folded tails hang out on both sides of its rectangle.</summary>
public sealed record RibbonShape(Tone Tone) : Sprite
{
    private const float TailLength = 0.95f;
    private const float TailDrop = 0.24f;

    public override Vector2 Size => new(660, 184);

    public override Edges Overhang(Vector2 size) =>
        new(size.Y * TailLength + 14, 14, size.Y * TailLength + 14, Math.Max(40, size.Y * TailDrop + 14));

    public override void Paint(SKCanvas canvas, Vector2 size)
    {
        PaintTail(canvas, 0, -1, size.Y);
        PaintTail(canvas, size.X, 1, size.Y);
        new PlateShape(Tone, size.Y * 0.2f, size.Y * 0.09f).Paint(canvas, size);
    }

    private void PaintTail(SKCanvas canvas, float end, int side, float height)
    {
        // Counts in heights from one end of the plate, with side as the sign of outwards: at 660
        // by 184 the right tail's upper tip, At(0.95, 0.24), lies at about (835, 44).
        Vector2 At(float outwards, float down) => new(end + side * outwards * height, down * height);

        using var tail = Painting.Polygon(
        [
            At(-0.5f, TailDrop), At(TailLength, TailDrop),
            At(TailLength * 0.66f, 0.5f + TailDrop),
            At(TailLength, 1 + TailDrop), At(-0.5f, 1 + TailDrop),
        ]);
        using var fold = Painting.Polygon([At(-0.5f, 1), At(0, 1), At(-0.5f, 1 + TailDrop)]);
        // The ink reaches 11 units beyond the tail and the coloured stroke drawn over it 4, which
        // leaves an outline of 7.
        canvas.Draw(tail, Painting.Stroke(Palette.Ink, 22));
        canvas.Draw(tail, Painting.Stroke(Tone.Edge, 8, filled: true).Down(0, height * (1 + TailDrop), Tone.Bottom, Tone.Edge));
        canvas.Draw(fold, Painting.Fill(Tone.Line));
    }
}
