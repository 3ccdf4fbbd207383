using System.Collections.Concurrent;
using System.Runtime.InteropServices;
using HarfBuzzSharp;
using SkiaSharp;

namespace Vantrel.Engine.Interface.Typography;

/// <summary>One font: it kerns texts and knows the outlines of its glyphs. Safe on any thread.</summary>
internal sealed class FontFace
{
    /// <summary>The font size at which glyphs are measured and outlines are kept.</summary>
    public const int Units = 1000;

    private static readonly Feature[] _evenDigits = [new(new Tag('t', 'n', 'u', 'm'), 1)];

    private readonly Font _shaper;
    private readonly ConcurrentDictionary<ushort, SKPath?> _outlines = [];

    public FontFace(SKTypeface typeface)
    {
        Typeface = typeface;
        using var stream = typeface.OpenStream(out var index);

        // Fonts stay for the life of the program, so this memory is never freed.
        var data = Marshal.AllocHGlobal(stream.Length);
        stream.Read(data, stream.Length);
        using var blob = new Blob(data, stream.Length, MemoryMode.ReadOnly);
        using var face = new Face(blob, index);
        _shaper = new Font(face);
        _shaper.SetFunctionsOpenType();
        _shaper.SetScale(Units, Units);
    }

    public SKTypeface Typeface { get; }

    public IEnumerable<Glyph> Shape(string text, bool evenDigits)
    {
        using var buffer = new HarfBuzzSharp.Buffer();
        buffer.AddUtf16(text);
        buffer.GuessSegmentProperties();
        _shaper.Shape(buffer, evenDigits ? _evenDigits : []);
        return buffer.GlyphInfos.Zip(buffer.GlyphPositions, (glyph, place) =>
            new Glyph(this, (ushort)glyph.Codepoint, (float)place.XAdvance / Units, new Vector2(place.XOffset, -place.YOffset) / Units));
    }

    /// <summary>Null for a glyph that is a coloured picture, as emoji are.</summary>
    public SKPath? Outline(ushort glyph) => _outlines.GetOrAdd(glyph, static (id, typeface) =>
    {
        using var font = new SKFont(typeface, Units);
        return font.GetGlyphPath(id);
    }, Typeface);
}

/// <summary>A letter of a font, or a picture in a letter's place. Lengths are shares of the font size.</summary>
internal readonly record struct Glyph(FontFace? Face, ushort Id, float Advance, Vector2 Shift, Sprite? Picture = null);
