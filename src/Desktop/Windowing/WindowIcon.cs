using SkiaSharp;
using Vantrel.Content.Art;

namespace Vantrel.Desktop.Windowing;

/// <summary>Gives the window its icon, which a worker paints so that the first picture does not wait for it.</summary>
internal static class WindowIcon
{
    private const string Address = "Pictures/AppIcon";
    private const int Side = 128;

    public static void Prepare() => (Drawings.At(Address) as VectorSprite)?.Prepare();

    public static async Task Apply(GameWindow window)
    {
        // A Mac takes the icon from the application's bundle.
        if (OperatingSystem.IsMacOS())
            return;
        var sprite = Assets.Require<Sprite>(Address);
        using var bitmap = await Workers.Run(() => Paint(sprite));
        window.SetIcon(bitmap.GetPixels(), Side);
    }

    private static SKBitmap Paint(Sprite sprite)
    {
        var bitmap = new SKBitmap(Side, Side, SKColorType.Rgba8888, SKAlphaType.Unpremul);
        using var canvas = new SKCanvas(bitmap);
        canvas.Clear();
        sprite.Paint(canvas, new(Side));
        return bitmap;
    }
}
