/*
 * Paints a speech bubble from one path that joins the rounded body and the tail. Outline builds
 * the path, and Paint lays down shadow, ink, cream edge and face in that order. The given size is
 * the body's alone, and the tail reaches beyond it into the overhang.
 */
using SkiaSharp;

namespace Vantrel.Content.Art.Shapes;

/// <summary>A speech bubble. Its tail stands <paramref name="TailOffset"/> right of the middle, and points down or up.</summary>
public sealed record BubbleShape(float TailOffset = 0, bool PointsUp = false) : Sprite
{
    private const float TailLength = 30;
    private const float LowerEdge = 8;

    /// <summary>
    /// Room for the tail is kept above and below alike, whichever way it points.
    /// </summary>
    public override Edges Overhang(Vector2 size) => new(24, TailLength + 16, 24, TailLength + 40);

    public override void Paint(SKCanvas canvas, Vector2 size)
    {
        using var shape = Outline(size);
        canvas.Draw(shape, Painting.Fill(Palette.Ink.WithAlpha(0.38f)).Soft(7), drop: 14);
        canvas.Draw(shape, Painting.Stroke(Palette.Ink, 2 * Painting.Outline));
        canvas.Draw(shape, Painting.Fill(Tone.Cream.Edge));
        // The face is painted 8 higher to leave a cream edge at the foot. Without the clip it
        // would spill over the ink at the top.
        canvas.ClipPath(shape, antialias: true);
        canvas.Draw(shape, Painting.Fill(Color.White).Down(0, size.Y, Color.White, Palette.SheetBottom), drop: -LowerEdge);
    }

    private SKPath Outline(Vector2 size)
    {
        // A bubble 60 high gets a radius of 30, since more than half the height would not fit.
        var radius = Math.Min(40, size.Y / 2);
        using var builder = new SKPathBuilder();
        builder.AddRoundRect(Painting.Whole(size), radius, radius);
        using var body = builder.Detach();

        var x = size.X / 2 + TailOffset;
        // The tail starts 2 inside the body, so the two overlap and the union has no gap.
        var root = PointsUp ? 2 : size.Y - 2;
        var tip = PointsUp ? -TailLength : size.Y + TailLength;
        using var tail = Painting.Polygon([new(x - TailLength, root), new(x + TailLength, root), new(x, tip)]);
        return body.Op(tail, SKPathOp.Union);
    }
}
