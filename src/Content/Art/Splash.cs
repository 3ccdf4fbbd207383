using System.Runtime.InteropServices;
using SkiaSharp;

namespace Vantrel.Content.Art;

/// <summary>
/// What the window shows while the game starts: the logo, where the loading screen will have it.
/// It needs no host, and any thread may paint it.
/// </summary>
public static class Splash
{
    private const float PixelsPerUnit = 0.5f;

    public static Texture Paint()
    {
        var pixels = CanvasMetrics.ReferenceSize * PixelsPerUnit;
        var picture = new Texture((int)pixels.X, (int)pixels.Y);
        using var pinned = new PinnedGCHandle<byte[]>(picture.Pixels);
        var format = new SKImageInfo(picture.Width, picture.Height, SKColorType.Rgba8888, SKAlphaType.Premul);
        using var surface = SKSurface.Create(format, Marshal.UnsafeAddrOfPinnedArrayElement(picture.Pixels, 0));
        surface.Canvas.Scale(PixelsPerUnit);
        surface.Canvas.DrawSprite(Backgrounds.Level, Painting.Whole(CanvasMetrics.ReferenceSize));
        var logo = new Logo();
        surface.Canvas.Place(logo, 540, 420, logo.Size.X);
        return picture;
    }
}
