/*
 * Paints the frost picture by treating the four edges alike: Make paints one along the top, then
 * moves and turns the canvas so that the next edge lies there. PaintEdge lays down the haze and
 * plants ferns along it, and PaintFern draws each with branches that call it again. All share one
 * random sequence, so the order of the calls decides the picture.
 */
using SkiaSharp;
using static Vantrel.Content.Effects.Shapes.ShapePainting;

namespace Vantrel.Content.Effects.Shapes;

/// <summary>Rime round the edges of the view: a milky band with ferns of ice growing out of it, thickest in the corners.</summary>
internal static class FrostPicture
{
    private const int Width = 720, Height = 1280;
    private const float Haze = 120, FernSpacing = 26;

    private static readonly SKColor _ice = new(0xFFC8F0FF);

    public static Texture Make() => ShapeSheet.Rasterise(Width, Height, canvas =>
    {
        // The fixed seed repeats the same sequence, so the picture is the same on each run.
        var chance = new Random(5);
        foreach (var length in new[] { Width, Height, Width, Height })
        {
            PaintEdge(canvas, length, chance);
            // Moves the origin to the corner just reached; the quarter turn then points x along
            // the next edge and y inwards.
            canvas.Translate(length, 0);
            canvas.RotateDegrees(90);
        }
    });

    private static void PaintEdge(SKCanvas canvas, float length, Random chance)
    {
        SKColor[] milk = [Grey(1, 0.92f), _ice.WithAlpha(150), _ice.WithAlpha(50), _ice.WithAlpha(0)];
        var haze = SKShader.CreateLinearGradient(default, new(0, Haze), milk, [0, 0.22f, 0.55f, 1], SKShaderTileMode.Clamp);
        canvas.Fill(FormattableString.Invariant($"M0 0H{length}V{Haze}H0Z"), haze);
        using var pen = new SKPaint { IsAntialias = true, StrokeCap = SKStrokeCap.Round };
        for (var along = 0f; along < length; along += FernSpacing * (0.5f + chance.NextSingle()))
        {
            var towardsCorner = 2 * along / length - 1;
            // Grows from 30 to 72 in the middle of an edge to 2.3 times that at its ends; the
            // fourth power keeps the rise close to the corners.
            var reach = (30 + 42 * chance.NextSingle()) * (1 + 1.3f * MathF.Pow(towardsCorner, 4));
            pen.Color = Grey(1, 0.45f + 0.45f * chance.NextSingle());
            // Straight inwards is a quarter turn, and the second term leans ferns near a corner
            // towards the middle of the edge.
            var angle = MathF.PI / 2 + 0.6f * towardsCorner + chance.NextSingle() - 0.5f;
            PaintFern(canvas, pen, new Vector2(along, 0), angle, reach, depth: 2);
        }
    }

    private static void PaintFern(SKCanvas canvas, SKPaint pen, Vector2 root, float angle, float reach, int depth)
    {
        var way = new Vector2(MathF.Cos(angle), MathF.Sin(angle)) * reach;
        pen.StrokeWidth = 0.9f + 0.9f * depth;
        canvas.DrawLine(root.X, root.Y, root.X + way.X, root.Y + way.Y, pen);
        if (depth == 0 || reach < 18)
            return;
        // Gives four pairs of branches, at 0.25, 0.45, 0.65 and 0.85 of the stem, shrinking from
        // 0.34 to 0.08 of its reach.
        for (var share = 0.25f; share < 0.9f; share += 0.2f)
        {
            PaintFern(canvas, pen, root + way * share, angle - 0.85f, reach * 0.42f * (1.05f - share), depth - 1);
            PaintFern(canvas, pen, root + way * share, angle + 0.85f, reach * 0.42f * (1.05f - share), depth - 1);
        }
    }
}
