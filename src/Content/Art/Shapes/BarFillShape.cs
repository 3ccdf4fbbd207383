using SkiaSharp;

namespace Vantrel.Content.Art.Shapes;

/// <summary>The glossy fill of a bar. It is always stretched, so a bar that moves is never painted anew.</summary>
public sealed record BarFillShape(Tone Tone) : Sprite
{
    /// <summary>The empty bar that the fill runs in.</summary>
    public static CardShape Trough { get; } = new(new Tone(0x3A2580, 0x55399F, 0, 0), CardShape.Round, Outline: Painting.Outline);

    public override Edges Overhang(Vector2 size) => new(2);

    public override float EndWidth(Vector2 size) => size.Y / 2;

    public override void Paint(SKCanvas canvas, Vector2 size)
    {
        var height = size.Y;
        canvas.Box(Painting.Whole(size), height / 2, Tone.Top, Tone.Bottom);
        canvas.Box(new SKRect(height * 0.3f, height * 0.16f, size.X - height * 0.3f, height * 0.38f), height * 0.11f, Palette.White(0.59f));
    }
}
