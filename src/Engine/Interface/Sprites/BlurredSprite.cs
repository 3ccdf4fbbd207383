using SkiaSharp;

namespace Vantrel.Engine.Interface.Sprites;

/// <summary>A sprite out of focus or in fast motion. <paramref name="Blur"/> is a share of its size on each axis.</summary>
public sealed record BlurredSprite(Sprite Source, Vector2 Blur) : Sprite
{
    public override Vector2 Size => Source.Size;

    public override Edges Overhang(Vector2 size)
    {
        var reach = 3 * Blur * size;
        return Source.Overhang(size) + new Edges(reach.X, reach.Y, reach.X, reach.Y);
    }

    public override void Paint(SKCanvas canvas, Vector2 size)
    {
        using var blur = SKImageFilter.CreateBlur(Blur.X * size.X, Blur.Y * size.Y);
        using var layer = new SKPaint { ImageFilter = blur };
        var saved = canvas.SaveLayer(layer);
        Source.Paint(canvas, size);
        canvas.RestoreToCount(saved);
    }
}
