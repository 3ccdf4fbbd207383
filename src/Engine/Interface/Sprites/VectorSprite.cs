using SkiaSharp;
using Svg.Skia;

namespace Vantrel.Engine.Interface.Sprites;

/// <summary>A drawing in SVG, parsed when it is first painted.</summary>
public sealed record VectorSprite : Sprite
{
    // The SVG parser keeps state in static fields, so only one thread at a time may use it.
    private static readonly Lock _parser = new();

    private readonly Lazy<Vector2> _size;
    private readonly Lazy<SKSvg> _drawing;

    public VectorSprite(string name, Func<string> readSource)
    {
        Name = name;
        _size = new Lazy<Vector2>(() => ReadViewBox(readSource()));
        _drawing = new Lazy<SKSvg>(() => Parse(readSource()));
    }

    public string Name { get; }

    public override Vector2 Size => _size.Value;

    /// <summary>Parses the drawing ahead of its first use. Meant for a worker thread.</summary>
    public void Prepare() => _ = _drawing.Value;

    public override void Paint(SKCanvas canvas, Vector2 size)
    {
        var picture = _drawing.Value.Picture ?? throw new InvalidDataException($"The drawing \"{Name}\" is empty.");
        canvas.Scale(size.X / picture.CullRect.Width, size.Y / picture.CullRect.Height);
        canvas.DrawPicture(picture);
    }

    public override string ToString() => Name;

    // The size is read without parsing the drawing: layout needs it early, and a host without a window never paints at all.
    private Vector2 ReadViewBox(string source)
    {
        const string Attribute = "viewBox=\"";
        var start = source.IndexOf(Attribute, StringComparison.Ordinal);
        if (start < 0)
            throw new InvalidDataException($"The drawing \"{Name}\" needs a viewBox.");

        start += Attribute.Length;
        var numbers = source[start..source.IndexOf('"', start)].Split([' ', ','], StringSplitOptions.RemoveEmptyEntries);
        return new Vector2(float.Parse(numbers[2]), float.Parse(numbers[3]));
    }

    private static SKSvg Parse(string source)
    {
        lock (_parser)
            return SKSvg.CreateFromSvg(source);
    }
}
