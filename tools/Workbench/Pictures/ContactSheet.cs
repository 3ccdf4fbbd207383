/*
 * Joins pictures into one PNG, with rows of a given number of columns and optional captions. Save
 * measures the rows first, since the surface needs its full size at the start, then paints row by
 * row while moving the canvas origin down. The crop that Picture.Shown works out gives both the
 * measured size and the part drawn, so the two agree. Write turns disk errors into a message for
 * the user.
 */
using SkiaSharp;

namespace Vantrel.Workbench.Pictures;

/// <summary>A picture of the view, the part of it to show (design pixels from the upper left) and its caption.</summary>
internal sealed record Picture(Texture Texture, Area? Crop = null, string? Label = null)
{
    /// <summary>
    /// Both axes use the scale of the width: a texture 540 wide has scale 0.5, so a crop from 100
    /// to 300 becomes 50 to 150. The crop is cut to the texture before it is rounded to whole
    /// pixels.
    /// </summary>
    public SKRectI Shown => SKRectI.Round(Crop is { } crop && Texture.Width / Studio.DesignSize.X is var scale
        ? SKRect.Intersect(Whole, new(crop.Min.X * scale, crop.Min.Y * scale, crop.Max.X * scale, crop.Max.Y * scale))
        : Whole);

    private SKRect Whole => SKRect.Create(Texture.Width, Texture.Height);
}

/// <summary>Lays pictures out in rows and writes them as one file.</summary>
internal static class ContactSheet
{
    private const int CaptionHeight = 26;
    private const int Gap = 4;
    private const float FontSize = 15;

    public static void Save(IReadOnlyList<Picture> pictures, int columns, string file)
    {
        // Chunk throws on a size below 1, so 0 or fewer columns count as one.
        var rows = pictures.Chunk(Math.Max(1, columns)).ToArray();
        // The gap after the last picture is taken off again: widths of 100 and 200 give 104 + 204
        // - 4 = 304. The list must hold at least one picture, as Max throws on none.
        var width = rows.Max(row => row.Sum(picture => picture.Shown.Width + Gap)) - Gap;
        using var surface = SKSurface.Create(new SKImageInfo(width, rows.Sum(HeightOf)));
        surface.Canvas.Clear(0xFF1B1B26);
        foreach (var row in rows)
        {
            Paint(surface.Canvas, row);
            surface.Canvas.Translate(0, HeightOf(row));
        }
        using var image = surface.Snapshot();
        using var encoded = image.Encode(SKEncodedImageFormat.Png, 100);
        Write(file, encoded.AsSpan());
    }

    /// <summary>
    /// Captions count per picture: 300 with a caption and 310 without give a row of 326.
    /// </summary>
    private static int HeightOf(Picture[] row) => row.Max(picture => picture.Shown.Height + (picture.Label is null ? 0 : CaptionHeight));

    private static void Paint(SKCanvas canvas, Picture[] row)
    {
        // Undoes the steps to the right, so that Save moves down from the left edge for the next
        // row.
        using var restore = new SKAutoCanvasRestore(canvas);
        foreach (var picture in row)
        {
            var texture = picture.Texture;
            var shown = picture.Shown;
            var format = new SKImageInfo(texture.Width, texture.Height, SKColorType.Rgba8888, SKAlphaType.Premul);
            using var image = SKImage.FromPixelCopy(format, texture.Pixels);
            canvas.DrawImage(image, shown, SKRect.Create(shown.Size), SKSamplingOptions.Default);
            if (picture.Label is { } label)
                PaintCaption(canvas, label, shown.Size);
            canvas.Translate(shown.Width + Gap, 0);
        }
    }

    private static void PaintCaption(SKCanvas canvas, string label, SKSizeI below)
    {
        using var restore = new SKAutoCanvasRestore(canvas);
        // Centres the text line in the caption strip: (26 - 15) / 2 = 5.5 below the picture.
        canvas.Translate(0, below.Height + (CaptionHeight - FontSize) / 2);
        new TextSprite(label, FontSize, TextStyle.Plain, Color.White).Paint(canvas, new(below.Width, FontSize));
    }

    public static void Write(string file, ReadOnlySpan<byte> bytes)
    {
        try
        {
            Files.WriteWhole(file, bytes);
        }
        catch (Exception error) when (Files.IsDiskError(error))
        {
            throw new CannotStartException($"{file} cannot be written: choose another place.", error);
        }
    }
}
