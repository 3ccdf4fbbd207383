using SkiaSharp;

namespace Vantrel.Engine.Interface.Sprites;

/// <summary>Short forms for code that paints sprites.</summary>
public static class SkiaExtensions
{
    public static SKColor ToSkia(this Color color) => (SKColor)new SKColorF(color.R, color.G, color.B, color.A);

    /// <summary>Paints a sprite into a rectangle and leaves the canvas as it was.</summary>
    public static void DrawSprite(this SKCanvas canvas, Sprite sprite, SKRect place, float degrees = 0)
    {
        var saved = canvas.Save();
        canvas.RotateDegrees(degrees, place.MidX, place.MidY);
        canvas.Translate(place.Left, place.Top);
        sprite.Paint(canvas, new Vector2(place.Width, place.Height));
        canvas.RestoreToCount(saved);
    }
}
