using System.Runtime.InteropServices;
using SkiaSharp;

namespace Vantrel.Engine.Interface.Sprites.Rasters;

/// <summary>A sprite at a size in design units, with so many pixels for each unit. One that tiles fills its texture exactly.</summary>
internal readonly record struct RasterKey(Sprite Sprite, Vector2 Size, float Scale, bool Tiles = false);

/// <summary>A sprite as pixels. The texture exists at once and is painted before the frame is handed over.</summary>
internal sealed class Raster
{
    private readonly Vector2 _scale;
    private readonly Vector2 _origin;

    public Raster(RasterKey key)
    {
        Key = key;
        var overhang = key.Tiles ? default : key.Sprite.Overhang(key.Size);
        var whole = key.Size + overhang.Total;
        _scale = key.Tiles
            ? Ceiling(key.Size * key.Scale) / key.Size
            : new Vector2(Math.Min(key.Scale, (key.Sprite.MostPixels - 2) / Math.Max(whole.X, whole.Y)));

        // The sprite's own corner falls on a whole pixel, so that straight edges come out sharp.
        _origin = Ceiling(new Vector2(overhang.Left, overhang.Top) * _scale);
        var pixels = Vector2.Max(Vector2.One, _origin + Ceiling((key.Size + new Vector2(overhang.Right, overhang.Bottom)) * _scale));
        var rest = (pixels - _origin) / _scale - key.Size;
        Overhang = new Edges(_origin.X / _scale.X, _origin.Y / _scale.Y, rest.X, rest.Y);
        Texture = new Texture((int)pixels.X, (int)pixels.Y) { Repeats = key.Tiles };
    }

    public RasterKey Key { get; }

    public Texture Texture { get; }

    /// <summary>How far the texture reaches beyond the sprite's size, in design units.</summary>
    public Edges Overhang { get; }

    public long LastUse { get; set; }

    public void Paint()
    {
        using var pixels = new PinnedGCHandle<byte[]>(Texture.Pixels);
        var format = new SKImageInfo(Texture.Width, Texture.Height, SKColorType.Rgba8888, SKAlphaType.Premul);
        using var surface = SKSurface.Create(format, Marshal.UnsafeAddrOfPinnedArrayElement(Texture.Pixels, 0));
        surface.Canvas.Translate(_origin.X, _origin.Y);
        surface.Canvas.Scale(_scale.X, _scale.Y);
        Key.Sprite.Paint(surface.Canvas, Key.Size);
    }

    // Rounding errors often leave a whole number a hair too large, which must not cost a further pixel.
    private static Vector2 Ceiling(Vector2 pixels) => new(MathF.Ceiling(pixels.X - 0.01f), MathF.Ceiling(pixels.Y - 0.01f));
}
