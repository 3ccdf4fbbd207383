using SkiaSharp;
using Vantrel.Content.Art;
using Vantrel.Desktop;
using Vantrel.Workbench.Pictures;

namespace Vantrel.Workbench.Verbs;

/// <summary>Draws the icon of the program's file. Windows takes it from there before any code runs, so it must lie ready as a picture.</summary>
internal sealed class IconVerb : IVerb
{
    private const int HeaderBytes = 6;
    private const int EntryBytes = 16;
    private const short IconFile = 1;
    private const short ColorPlanes = 1;
    private const short BitsPerPixel = 32;

    /// <summary>In pixels: those that Windows shows in lists, on the desktop and as a large picture.</summary>
    private static readonly int[] _sides = [16, 20, 24, 32, 40, 48, 64, 256];

    public string Name => "icon";

    public string Usage => """
        FILE.ico
            Draws the icon that Windows shows for the program, in all its sizes, from AppIcon.svg.
        """;

    public int Run(Arguments arguments)
    {
        var file = arguments.Plain(0, "The file");
        arguments.RefuseUnread();
        ContactSheet.Write(file, Join([.. _sides.Select(Paint)]));
        return ExitCode.Success;
    }

    private static byte[] Paint(int side)
    {
        using var surface = SKSurface.Create(new SKImageInfo(side, side));
        Drawings.At("Pictures/AppIcon").Paint(surface.Canvas, new(side));
        using var image = surface.Snapshot();
        using var png = image.Encode(SKEncodedImageFormat.Png, 100);
        return png.ToArray();
    }

    /// <summary>A header, an entry for each picture, and then the pictures.</summary>
    private static byte[] Join(byte[][] pictures)
    {
        var icon = new MemoryStream();
        using var writer = new BinaryWriter(icon);
        Array.ForEach<short>([0, IconFile, (short)pictures.Length], writer.Write);
        var start = HeaderBytes + EntryBytes * pictures.Length;
        foreach (var (side, picture) in _sides.Zip(pictures))
        {
            // A side of 256 does not fit its byte, and is written as 0. No palette follows.
            writer.Write([(byte)side, (byte)side, 0, 0]);
            writer.Write(ColorPlanes);
            writer.Write(BitsPerPixel);
            writer.Write(picture.Length);
            writer.Write(start);
            start += picture.Length;
        }
        Array.ForEach(pictures, writer.Write);
        return icon.ToArray();
    }
}
