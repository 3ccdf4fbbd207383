/*
 * Draws a see-through rounded block with spikes hanging from its lower edge. Paint asks Outline
 * for a single silhouette and uses it for the fill and for both strokes, so later calls cover
 * earlier ones. PaintGlints comes between fill and strokes, clipped to the block, which keeps the
 * streaks out of the icicles and under the rim.
 */
using SkiaSharp;

namespace Vantrel.Content.Boosters;

/// <summary>A clear block of ice with icicles, through which the countdown can still be read.</summary>
internal sealed record IceShape : Sprite
{
    private const float Radius = 54, Rim = 9;

    private static readonly Color _ice = Color.Hex(0xB5ECFF), _deep = Color.Hex(0x5CC8FF), _line = Color.Hex(0x1F6FC4);

    /// <summary>Each icicle's place as a share of the width, and its length.</summary>
    private static readonly (float Place, float Length)[] _icicles =
        [(0.15f, 40), (0.25f, 24), (0.4f, 32), (0.58f, 22), (0.72f, 44), (0.84f, 28)];

    /// <summary>
    /// The 60 makes room for the icicles: the longest reaches 44 below the block and half of the 16
    /// wide dark stroke adds at least 8.
    /// </summary>
    public override Edges Overhang(Vector2 size) => new(Rim + 4, Rim + 4, Rim + 4, 60);

    public override void Paint(SKCanvas canvas, Vector2 size)
    {
        var block = Painting.Whole(size);
        using var outline = Outline(block);
        using (var glass = Painting.Fill(Color.White).Down(0, size.Y, _ice.WithAlpha(0.34f), _deep.WithAlpha(0.24f)))
            canvas.DrawPath(outline, glass);
        using (canvas.Inside(block, Radius))
            PaintGlints(canvas, size);
        // Drawn before the 9 wide rim on the same path, this 16 wide stroke stays visible for 3.5
        // on either side of it.
        using (var line = Painting.Stroke(_line, Rim + 7))
            canvas.DrawPath(outline, line);
        using var rim = Painting.Stroke(Color.White, Rim).Down(0, size.Y, Color.White, _ice);
        canvas.DrawPath(outline, rim);
    }

    private static SKPath Outline(SKRect block)
    {
        using var body = new SKPathBuilder();
        body.AddRoundRect(block, Radius, Radius);
        using var icicles = new SKPathBuilder();
        foreach (var (place, length) in _icicles)
        {
            var x = place * block.Width;
            // The base lies 4 above the block's lower edge, so that icicle and block overlap and
            // can merge.
            icicles.AddPoly([new(x - 13, block.Bottom - 4), new(x + 13, block.Bottom - 4), new(x, block.Bottom + length)]);
        }

        using SKPath first = body.Detach(), second = icicles.Detach();
        // The union drops the edges inside the shape; without it the strokes would run across the
        // top of each icicle.
        return first.Op(second, SKPathOp.Union);
    }

    private static void PaintGlints(SKCanvas canvas, Vector2 size)
    {
        foreach (var (x, width) in ((float, float)[])[(70, 30), (112, 10), (size.X - 10, 22)])
        {
            using var glint = Painting.Stroke(Palette.White(0.35f), width);
            // Both ends lie 20 outside the block, where the clip hides them.
            canvas.DrawLine(x + 20, -20, x - 90, size.Y + 20, glint);
        }
    }
}
