namespace Vantrel.Engine.Drawing;

/// <summary>
/// A picture in main memory: four bytes a pixel (red, green, blue, alpha), colours multiplied by alpha, top row first.
/// The graphics device copies it when it is first drawn and forgets the copy when it has not been drawn for a while,
/// so a texture needs no disposing and can be made on any thread.
/// </summary>
public class Texture(int width, int height, byte[] pixels)
{
    public const int BytesPerPixel = 4;

    public Texture(int width, int height) : this(width, height, new byte[width * height * BytesPerPixel])
    {
    }

    public static Texture White { get; } = new(1, 1, [255, 255, 255, 255]);

    public int Width => width;
    public int Height => height;
    public Vector2 Size => new(width, height);
    public byte[] Pixels => pixels;

    /// <summary>Whether the picture tiles beyond its edges.</summary>
    public bool Repeats { get; init; }

    /// <summary>The picture with its pixels in main memory.</summary>
    public virtual Texture Readable() => this;
}
