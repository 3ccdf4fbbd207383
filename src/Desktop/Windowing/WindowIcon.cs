using Raylib_cs;
using SkiaSharp;

namespace Vantrel.Desktop.Windowing;

/// <summary>Gives the window its icon.</summary>
internal static class WindowIcon
{
    private const int Side = 128;

    public static unsafe void Apply()
    {
        // A Mac takes the icon from the application's bundle.
        if (OperatingSystem.IsMacOS())
            return;
        using var bitmap = new SKBitmap(Side, Side, SKColorType.Rgba8888, SKAlphaType.Unpremul);
        using (var canvas = new SKCanvas(bitmap))
            Paint(canvas);
        Raylib.SetWindowIcon(new() { Data = (void*)bitmap.GetPixels(), Width = Side, Height = Side, Mipmaps = 1, Format = PixelFormat.UncompressedR8G8B8A8 });
    }

    /// <summary>A gold star on a violet tile.</summary>
    private static void Paint(SKCanvas canvas)
    {
        using var star = SKPath.ParseSvgPathData("M64 28 L75.8 51.8 L102 55.6 L83 74.2 L87.5 100.4 L64 88 L40.5 100.4 L45 74.2 L26 55.6 L52.2 51.8 Z");
        using var tile = Fading(0xFFB596FF, 0xFF6E3FE0);
        using var gold = Fading(0xFFFFF07A, 0xFFFF9F1A);
        using var ink = new SKPaint { IsAntialias = true, Color = 0xFF2B1C5A, Style = SKPaintStyle.StrokeAndFill, StrokeJoin = SKStrokeJoin.Round, StrokeWidth = 20 };
        canvas.Clear();
        canvas.DrawRoundRect(12, 12, 104, 104, 22, 22, ink);
        canvas.DrawRoundRect(12, 12, 104, 104, 22, 22, tile);
        canvas.DrawPath(star, ink);
        canvas.DrawPath(star, gold);
    }

    private static SKPaint Fading(SKColor top, SKColor bottom) => new()
    {
        IsAntialias = true,
        Style = SKPaintStyle.StrokeAndFill,
        StrokeJoin = SKStrokeJoin.Round,
        StrokeWidth = 9,
        Shader = SKShader.CreateLinearGradient(new(0, 0), new(0, Side), [top, bottom], SKShaderTileMode.Clamp),
    };
}
