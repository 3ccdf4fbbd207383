/*
 * Turns text into glyphs set side by side and breaks it into lines that fit a width. Break shapes
 * each paragraph whole and hands those that are too wide to Wrap, which shapes ever longer runs of
 * words until one no longer fits. The constructor does the shaping: letters go through the faces
 * that Fonts finds, pictures come from the sprite set.
 */
using System.Text;
using System.Text.RegularExpressions;

namespace Vantrel.Engine.Interface.Typography;

/// <summary>One line of kerned glyphs. Lengths are shares of the font size.</summary>
internal sealed partial class TextLine
{
    private readonly List<Glyph> _glyphs = [];

    public TextLine(string text, TextStyle style, SpriteSet? sprites)
    {
        // Splitting at the tags leaves letters at the even places and the names of pictures at the odd ones.
        var parts = sprites is null ? [text] : SpriteTag().Split(text);
        for (var i = 0; i < parts.Length; i++)
        {
            if (i % 2 == 0)
                AddLetters(parts[i], style);
            else
                AddPicture(sprites![parts[i]]);
        }
        // Each letter carries tracking after it, so the last one's is taken off: three letters
        // keep two gaps. A picture carries none, and an empty line is 0 wide.
        Width = _glyphs.Sum(glyph => glyph.Advance) - (_glyphs is [.., { Picture: null }] ? style.Tracking : 0);
    }

    public IReadOnlyList<Glyph> Glyphs => _glyphs;

    public float Width { get; }

    /// <summary>Breaks a text at its line ends, and between words where it is wider than <paramref name="width"/>.</summary>
    public static List<TextLine> Break(string text, float width, TextStyle style, SpriteSet? sprites)
    {
        List<TextLine> lines = [];
        foreach (var paragraph in text.Replace("\r", "").Split('\n'))
        {
            var whole = new TextLine(paragraph, style, sprites);
            if (whole.Width <= width)
                lines.Add(whole);
            else
                lines.AddRange(Wrap(WordGap().Split(paragraph), width, words => new TextLine(words, style, sprites)));
        }
        return lines;
    }

    private static IEnumerable<TextLine> Wrap(string[] words, float width, Func<string, TextLine> shape)
    {
        var start = 0;
        var line = shape(words[0]);
        for (var next = 1; next < words.Length; next++)
        {
            // Shaped anew from the line's first word, because the widths of single words leave out
            // the spaces between them. A word that is too wide by itself is not broken but gets
            // its own line.
            var longer = shape(string.Join(' ', words[start..(next + 1)]));
            if (longer.Width > width)
            {
                yield return line;
                start = next;
                longer = shape(words[next]);
            }
            line = longer;
        }
        yield return line;
    }

    private void AddLetters(string text, TextStyle style)
    {
        for (var start = 0; start < text.Length;)
        {
            var face = FaceAt(text, start);
            var end = start;
            // The first step matches by definition, so the outer loop moves on. Stepping by text
            // elements keeps a combining mark in the run of its base letter.
            while (end < text.Length && FaceAt(text, end) == face)
                end += System.Globalization.StringInfo.GetNextTextElementLength(text, end);

            var shaped = face.Shape(text[start..end], style.EvenDigits);
            _glyphs.AddRange(shaped.Select(glyph => glyph with { Advance = glyph.Advance + style.Tracking }));
            start = end;
        }
    }

    private static FontFace FaceAt(string text, int index) =>
        Fonts.For(Rune.TryGetRuneAt(text, index, out var rune) ? rune : Rune.ReplacementChar);

    /// <summary>
    /// A picture is one font size high, so one of 64 by 32 advances by 2.
    /// </summary>
    private void AddPicture(Sprite picture) => _glyphs.Add(new Glyph(null, 0, picture.Size.X / picture.Size.Y, Vector2.Zero, picture));

    /// <summary>
    /// Split also returns what the group captures, which puts the names between the pieces of text.
    /// </summary>
    [GeneratedRegex("<sprite name=\"([^\"]*)\">")]
    private static partial Regex SpriteTag();

    [GeneratedRegex("(?<!<sprite) ")]
    private static partial Regex WordGap();
}
