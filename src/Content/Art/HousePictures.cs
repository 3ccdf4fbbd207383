using SkiaSharp;

namespace Vantrel.Content.Art;

/// <summary>The pictures of the game's own adverts. Their lower third stays calm for a line of text.</summary>
public static class HousePictures
{
    private static readonly Vector2 _page = CanvasMetrics.ReferenceSize;

    public static IReadOnlyList<Sprite> Pages { get; } =
    [
        Page(Tone.Blue, () => Compositions.Crate, 760),
        Page(Tone.Pink, () => Drawings.At("Pictures/StarBig"), 720),
        Page(Tone.Violet, () => Drawings.At("Icons/Magnet"), 600),
    ];

    /// <summary>The banner's picture: the crate and the logo stand at the left, and the rest is free for text.</summary>
    public static Sprite Strip { get; } = new PaintedSprite(new(960, 150), PaintStrip);

    private static PaintedSprite Page(Tone tone, Func<Sprite> hero, float width) => new(_page, canvas =>
    {
        var center = new Vector2(540, 960);
        var glow = Painting.Fill(Color.White).Outwards(center, 1200, tone.Top, tone.Bottom, tone.Edge, tone.Line);
        canvas.Draw(Painting.Whole(_page).Grown(2), 0, glow);
        Ornaments.PaintRays(canvas, center, 1000, 16, 0.3f);
        canvas.Place(new Logo(), 540, 400, 880);
        canvas.Place(hero(), center.X, center.Y, width);
    });

    private static void PaintStrip(SKCanvas canvas)
    {
        var strip = SKRect.Create(6, 6, 948, 170);
        canvas.InkAround(strip, 30);
        canvas.Box(strip, 30, Tone.Violet.Top, Tone.Violet.Edge);
        canvas.Rim(strip, 30, 4, 90);
        canvas.Place(Compositions.Crate, 86, 82, 120);
        canvas.Place(new Logo(), 292, 82, 290);
    }
}
