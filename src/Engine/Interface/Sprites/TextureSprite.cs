using SkiaSharp;

namespace Vantrel.Engine.Interface.Sprites;

/// <summary>
/// A part of a texture that lies in main memory. <paramref name="Cell"/> counts pixels from the upper left corner.
/// Nothing in the game uses it.
/// </summary>
public sealed record TextureSprite(Texture Texture, Area Cell) : Sprite
{
    public override Vector2 Size => Cell.Size;

    public override void Paint(SKCanvas canvas, Vector2 size)
    {
        var format = new SKImageInfo(Texture.Width, Texture.Height, SKColorType.Rgba8888, SKAlphaType.Premul);
        using var image = SKImage.FromPixelCopy(format, Texture.Pixels);
        var source = new SKRect(Cell.Min.X, Cell.Min.Y, Cell.Max.X, Cell.Max.Y);
        canvas.DrawImage(image, source, SKRect.Create(size.X, size.Y), new SKSamplingOptions(SKFilterMode.Linear));
    }
}
