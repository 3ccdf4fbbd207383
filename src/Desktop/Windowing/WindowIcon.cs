using SkiaSharp;
using Vantrel.Content.Art;

namespace Vantrel.Desktop.Windowing;

/// <summary>Gives the window its icon, which a worker paints so that the first picture does not wait for it.</summary>
internal static class WindowIcon
{
    private const string Address = "Pictures/AppIcon";

    /// <summary>The Dock of a Mac shows icons larger, and expects the picture to bring its own margin.</summary>
    private static readonly (int Side, int Margin) _measures = OperatingSystem.IsMacOS() ? (256, 20) : (128, 0);

    public static void Prepare() => (Drawings.At(Address) as VectorSprite)?.Prepare();

    public static async Task Apply(GameWindow window)
    {
        var sprite = Assets.Require<Sprite>(Address);
        using var bitmap = await Workers.Run(() => Paint(sprite));
        window.SetIcon(bitmap.GetPixels(), bitmap.Width);
    }

    private static SKBitmap Paint(Sprite sprite)
    {
        var (side, margin) = _measures;
        var bitmap = new SKBitmap(side, side, SKColorType.Rgba8888, SKAlphaType.Unpremul);
        using var canvas = new SKCanvas(bitmap);
        canvas.Clear();
        canvas.Translate(margin, margin);
        sprite.Paint(canvas, new(side - (2 * margin)));
        return bitmap;
    }
}
