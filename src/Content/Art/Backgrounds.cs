/*
 * Paints the backgrounds and the icon tiles. The static sprites take a size and a paint callback
 * when the class is initialised, and Register offers two of them as templates, besides one
 * IconPattern for each flow icon. Level, Shop and Night share Starry, which lays rows of stars
 * over a striped sky, while Home and Victory have paint methods of their own.
 */
using SkiaSharp;

namespace Vantrel.Content.Art;

/// <summary>What fills the view behind everything, and the patterns that drift over it.</summary>
public static class Backgrounds
{
    private const float StarStep = 150;

    /// <summary>
    /// Must stay above the sprites: static initialisers run in textual order, and the sprites below
    /// take this size as they are constructed.
    /// </summary>
    private static readonly Vector2 _view = CanvasMetrics.ReferenceSize;
    private static readonly string[] _flowIcons = ["Star", "Power", "GoldCoins", "Magnifier", "Pack", "WizardHat"];

    public static Sprite Level { get; } = Starry(0x58BDFF, 0x2A6FDB, 0.07f);

    public static Sprite Shop { get; } = Starry(0x7FD3FF, 0x3C86EE, 0.09f);

    public static Sprite Home { get; } = new PaintedSprite(_view, PaintHome);

    public static Sprite Victory { get; } = new PaintedSprite(_view, PaintVictory) { MostPixels = 512 };

    public static Sprite Night { get; } = Starry(0x3A2490, 0x170D45, 0.035f);

    public static void Register()
    {
        Assets.RegisterTemplate("Background", root => Fill(root, Level));
        Assets.RegisterTemplate("Background/Home", root => Fill(root, Home));
        foreach (var icon in _flowIcons)
            Assets.Register<Sprite>($"FlowIcons/{icon}", () => new IconPattern(Drawings.At($"Icons/{icon}")), label: "FlowIcons");
    }

    private static void Fill(Node root, Sprite picture) => root.Add(new Image { Sprite = picture }).Rect.Size = _view;

    private static PaintedSprite Starry(uint top, uint bottom, float opacity) => new(_view, canvas =>
    {
        PaintSky(canvas, Color.Hex(top), Color.Hex(bottom));
        // Rows lie 150 * 0.8 = 120 apart, and the loop runs past the view so that stars cut by its
        // lower edge are still painted.
        for (var row = 0; row * StarStep * 0.8f < _view.Y + StarStep; row++)
        {
            // Odd rows start half a step to the right: row 3 gives 1 * 150 / 2 = 75, so stars
            // stand between those of the row above.
            for (var x = row % 2 * StarStep / 2; x < _view.X + StarStep; x += StarStep)
                PaintStar(canvas, new Vector2(x, 20 + row * StarStep * 0.8f), row * 0.064f, opacity);
        }
    });

    /// <summary>
    /// Neighbouring strips differ by less than one step of colour, so they look like a gradient. That is worked out for every
    /// single pixel, which for a whole screen takes ten times as long.
    /// </summary>
    private static void PaintSky(SKCanvas canvas, Color top, Color bottom)
    {
        const float Height = 4;
        using var paint = new SKPaint();
        // One extra strip lies above the view and at least one starts at or below its foot. The
        // colour is taken at a strip's middle, so the first and last positions fall slightly
        // outside 0 to 1.
        for (var y = -Height; y < _view.Y + Height; y += Height)
        {
            paint.Color = Color.Lerp(top, bottom, (y + Height / 2) / _view.Y).ToSkia();
            canvas.DrawRect(-Height, y, _view.X + 2 * Height, Height, paint);
        }
    }

    private static void PaintStar(SKCanvas canvas, Vector2 center, float turns, float opacity)
    {
        const float Radius = StarStep * 0.15f;
        // Ten corners, a tenth of a turn apart, alternate between radius 22.5 and 13.05, which
        // gives five points.
        var corners = Enumerable.Range(0, 10)
            .Select(i => center + Painting.Towards(turns + i / 10f, i % 2 == 0 ? Radius : Radius * 0.58f));
        using var star = Painting.Polygon(corners);
        canvas.Draw(star, Painting.Stroke(Palette.White(opacity), Radius / 2, filled: true));
    }

    private static void PaintHome(SKCanvas canvas)
    {
        // The rays go between sky and land, so that the land covers their lower part.
        canvas.DrawSprite(Drawings.At("Pictures/HomeSky"), Painting.Whole(_view));
        Ornaments.PaintRays(canvas, new Vector2(540, 840), 1150, 18, 0.13f);
        canvas.DrawSprite(Drawings.At("Pictures/HomeLand"), Painting.Whole(_view));
    }

    private static void PaintVictory(SKCanvas canvas)
    {
        SKColor[] colors = [new(0xFF8FE0FF), new(0xFF3E8EF5), new(0xFF4A2FB8), new(0xFF2B1C6E)];
        // The stops are shares of the radius 1350: the second colour is reached at 405 and the
        // third at 972. Clamp continues the last colour beyond the circle.
        using var sky = SKShader.CreateRadialGradient(new SKPoint(540, 700), 1350, colors, [0, 0.3f, 0.72f, 1], SKShaderTileMode.Clamp);
        canvas.Draw(Painting.Whole(_view).Grown(2), 0, new SKPaint { Shader = sky });
    }

    /// <summary>A tile of faint white icons. No icon touches the tile's edge, so the tile repeats without a seam.</summary>
    private sealed record IconPattern(Sprite Icon) : Sprite
    {
        public override Vector2 Size => new(512);

        public override void Paint(SKCanvas canvas, Vector2 size)
        {
            using var faint = Painting.Fill(Palette.White(0.1f));
            var shape = Icon.With(SpriteFilter.Silhouette);
            // The positions below assume a tile of 512, and this fits them to the size asked for.
            canvas.Scale(size.X / Size.X, size.Y / Size.Y);
            // The icons are painted into a layer, and Restore applies the faint paint's opacity to
            // the layer as a whole.
            canvas.SaveLayer(faint);
            // The four centres lie at 128 and 384 in both directions. They are 256 apart, also
            // across the seam between two tiles, since 512 + 128 - 384 is 256 as well.
            canvas.DrawSprite(shape, SKRect.Create(58, 58, 140, 140), -15);
            canvas.DrawSprite(shape, SKRect.Create(314, 314, 140, 140), 15);
            canvas.DrawSprite(shape, SKRect.Create(346, 90, 76, 76), 20);
            canvas.DrawSprite(shape, SKRect.Create(90, 346, 76, 76), -20);
            canvas.Restore();
        }
    }
}
