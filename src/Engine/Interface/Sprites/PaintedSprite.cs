using SkiaSharp;

namespace Vantrel.Engine.Interface.Sprites;

/// <summary>
/// A sprite painted by a function in the units of <paramref name="NaturalSize"/>.
/// Keep it in a static field, so that its textures are found again.
/// </summary>
public sealed record PaintedSprite(Vector2 NaturalSize, Action<SKCanvas> Painter) : Sprite
{
    public override Vector2 Size => NaturalSize;

    public override void Paint(SKCanvas canvas, Vector2 size)
    {
        canvas.Scale(size.X / NaturalSize.X, size.Y / NaturalSize.Y);
        Painter(canvas);
    }
}
