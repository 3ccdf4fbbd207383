/*
 * Computes small decorative pictures from polygons, curves and gradients. The static sprites pair
 * a fixed size with a paint method that works in those units. PaintRays instead paints onto a
 * caller's canvas, and backgrounds and compositions use it for their fans of light. Angles given
 * to Painting.Towards are in turns, so 1 is a full circle.
 */
using SkiaSharp;

namespace Vantrel.Content.Art;

/// <summary>The small pictures that are easier computed than drawn.</summary>
public static class Ornaments
{
    private const int AwningStripes = 9;
    private const float AwningHeight = 214;

    public static Sprite Rosette { get; } = new PaintedSprite(new(168), PaintRosette);

    public static Sprite Sparkle { get; } = new PaintedSprite(new(128), PaintSparkle);

    public static Sprite Awning { get; } = new PaintedSprite(new(1080, 310), PaintAwning);

    public static Sprite TurningRing { get; } = new PaintedSprite(new(160), PaintTurningRing);

    public static void PaintRays(SKCanvas canvas, Vector2 center, float radius, int count, float opacity)
    {
        for (var i = 0; i < count; i++)
        {
            // The corners lie 10 percent beyond the radius because a ray ends in a straight edge,
            // which is nearer to the centre than its corners. With four rays or more that edge
            // stays outside the radius, where the gradient has already faded out.
            var left = center + Painting.Towards((i - 0.25f) / count, radius * 1.1f);
            var right = center + Painting.Towards((i + 0.25f) / count, radius * 1.1f);
            using var ray = Painting.Polygon([center, left, right]);
            canvas.Draw(ray, Painting.Fill(Color.White).Outwards(center, radius, Palette.White(opacity), Palette.White(0)));
        }
    }

    private static void PaintRosette(SKCanvas canvas)
    {
        const int Corners = 144;
        // The cosine runs through 12 waves in a turn, with 12 corners for each. The radius swings
        // between 67.68 and 76.32.
        using var disc = Painting.Polygon(Enumerable.Range(0, Corners).Select(i => (float)i / Corners)
            .Select(turns => new Vector2(84) + Painting.Towards(turns, 72 * (1 + 0.06f * MathF.Cos(12 * turns * MathF.Tau)))));
        // Half of the stroke falls inside the disc and is covered by the red, so it is twice as
        // wide as the outline that remains.
        canvas.Draw(disc, Painting.Stroke(Palette.Ink, 2 * Painting.Outline));
        canvas.Draw(disc, Painting.Fill(Color.White).Down(12, 156, Tone.Red.Top, Tone.Red.Bottom));
    }

    private static void PaintSparkle(SKCanvas canvas)
    {
        const float Radius = 58;
        canvas.Translate(64, 64);
        using var builder = new SKPathBuilder();
        builder.MoveTo(0, -Radius);
        for (var point = 1; point <= 4; point++)
        {
            // The control point lies halfway between two tips and close to the centre, which bends
            // the side inwards. For point 1 it is at an eighth of a turn and the tip at a quarter.
            var waist = Painting.Towards((point - 0.5f) / 4, Radius * 0.17f);
            var tip = Painting.Towards(point / 4f, Radius);
            builder.QuadTo(waist.X, waist.Y, tip.X, tip.Y);
        }
        builder.Close();
        using var glint = builder.Detach();
        canvas.Draw(glint, Painting.Stroke(Color.White, Radius * 0.12f, filled: true));
    }

    private static void PaintAwning(SKCanvas canvas)
    {
        // The shadow runs 40 past both sides of the picture, so its rounded, soft ends stay out of
        // view.
        canvas.Draw(SKRect.Create(-40, AwningHeight - 30, 1160, 70), 30, Painting.Fill(Palette.Ink.WithAlpha(0.45f)).Soft(16));
        // All the ink comes before any cloth, so that no stripe's outline lies on its neighbour.
        for (var i = 0; i < AwningStripes; i++)
            canvas.InkAround(Stripe(i), Stripe(i).Width / 2, 7);

        for (var i = 0; i < AwningStripes; i++)
        {
            var stripe = Stripe(i);
            var tone = i % 2 == 0 ? Tone.Red : new Tone(0xFFFFFF, 0xEFE9FF, 0xB9B4E4, 0);
            canvas.Box(stripe, stripe.Width / 2, tone.Edge);
            var cloth = Painting.Fill(tone.Top).Down(0, AwningHeight, tone.Top, tone.Bottom);
            // The cloth ends 12 above the stripe's foot, where the edge colour painted before
            // stays visible as a hem.
            canvas.Draw(stripe with { Bottom = stripe.Bottom - 12 }, stripe.Width / 2, cloth);
        }
    }

    /// <summary>
    /// Stripes are 120 wide and start at -100, so their upper corners, rounded by 60, lie above the
    /// picture and only the lower ones show.
    /// </summary>
    private static SKRect Stripe(int index) =>
        new(index * 1080f / AwningStripes, -100, (index + 1) * 1080f / AwningStripes, AwningHeight + 12);

    private static void PaintTurningRing(SKCanvas canvas)
    {
        var circle = new SKRect(20, 20, 140, 140);
        canvas.DrawSprite(RingShape.Trough(22), circle);
        using var pen = Painting.Stroke(Color.White, 22).Down(20, 110, Tone.Gold.Top, Tone.Gold.Bottom);
        // Starts at the top and runs 110 degrees clockwise, over the trough painted first.
        canvas.DrawArc(circle, -90, 110, false, pen);
    }
}
