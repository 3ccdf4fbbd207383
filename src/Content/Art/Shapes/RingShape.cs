using SkiaSharp;

namespace Vantrel.Content.Art.Shapes;

/// <summary>A ring. The middle of its band lies on the rectangle's edge, so half of the band overhangs the rectangle.</summary>
public sealed record RingShape(Color Top, Color Bottom, float Width, float Outline = 0) : Sprite
{
    public static RingShape Trough(float width) => new(Color.Hex(0x4A2F96), Color.Hex(0x4A2F96), width, Painting.Outline);

    public override Edges Overhang(Vector2 size) => new(Width / 2 + Outline + 2);

    public override void Paint(SKCanvas canvas, Vector2 size)
    {
        if (Outline > 0)
            canvas.Draw(Painting.Whole(size), size.Y / 2, Painting.Stroke(Palette.Ink, Width + 2 * Outline));
        canvas.Draw(Painting.Whole(size), size.Y / 2, Painting.Stroke(Top, Width).Down(0, size.Y, Top, Bottom));
    }
}
