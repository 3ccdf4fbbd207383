/*
 * Lays out a text and paints it line by line, in layers. Size and Paint both break the text anew
 * through TextLine, which reckons in shares of the font size; the results are multiplied by
 * FontSize here. Paint puts the origin on each baseline in turn, and PaintLine then draws shadow,
 * outline, letter faces and at last pictures and emoji, so each layer covers the one before.
 */
using SkiaSharp;

namespace Vantrel.Engine.Interface.Typography;

/// <summary>A text as a picture. Its size runs from the top of the first line's capitals to the last baseline.</summary>
public sealed record TextSprite(string Value, float FontSize, TextStyle Style, Color Color) : Sprite
{
    /// <summary>The height of capitals as a share of the font size.</summary>
    public const float CapitalHeight = 0.727f;

    private const float OutlineDrop = 0.055f;
    private const float ShadowDrop = 0.13f;
    private const float ShadowBlur = 0.03f;

    public TextAlign Align { get; init; } = TextAlign.Center;

    public float WrapWidth { get; init; } = float.PositiveInfinity;

    /// <summary>
    /// When null, picture tags are not looked for and appear as plain letters.
    /// </summary>
    public SpriteSet? Sprites { get; init; }

    /// <summary>Measures the text anew at each call.</summary>
    public override Vector2 Size => Measure(BreakLines());

    /// <summary>
    /// A stroke lies half outside the contour, hence the doubled outline width. In the Outlined
    /// style at font size 100 it is 6.2 + 23 = 29.2 wide and reaches 14.6 out; the dilated face
    /// covers 3.1 of that, which leaves the 11.5 asked for.
    /// </summary>
    private float OutlineStroke => (Style.Dilation + 2 * Style.OutlineWidth) * FontSize;

    // Accents rise above the capitals; tails, the outline's lower edge and the shadow hang below the baseline.
    public override Edges Overhang(Vector2 size) =>
        new Edges(OutlineStroke / 2) + new Edges(0.2f * FontSize, 0.3f * FontSize, 0.2f * FontSize, 0.46f * FontSize);

    public override void Paint(SKCanvas canvas, Vector2 size)
    {
        var lines = BreakLines();
        var width = Measure(lines).X;
        // Centres the block as wide as its widest line and moves the origin down to the first
        // baseline. The text is not scaled to the given size.
        canvas.Translate((size.X - width) / 2, CapitalHeight * FontSize);
        foreach (var line in lines)
        {
            // Align counts 0, 1, 2 from left to right, so a line of 200 in a block of 300 starts
            // at 0, 50 or 100.
            PaintLine(canvas, line, (width - line.Width * FontSize) * (int)Align / 2);
            canvas.Translate(0, Style.LineHeight * FontSize);
        }
    }

    /// <summary>The bare letters of the first line, starting at (0, 0) on the baseline, for lettering with a look of its own.</summary>
    public SKPath Outline() => Outline(BreakLines()[0], 0);

    private List<TextLine> BreakLines() => TextLine.Break(Value, WrapWidth / FontSize, Style, Sprites);

    /// <summary>
    /// Break returns at least one line even for an empty text, so Max has something to work on. Two
    /// lines at font size 100 and line height 1.25 are 72.7 + 125 = 197.7 high.
    /// </summary>
    private Vector2 Measure(List<TextLine> lines) =>
        FontSize * new Vector2(lines.Max(line => line.Width), CapitalHeight + (lines.Count - 1) * Style.LineHeight);

    private void PaintLine(SKCanvas canvas, TextLine line, float left)
    {
        // The letters of a line form one path, so no letter's outline can cover the face of its
        // neighbour.
        using var letters = Outline(line, left);
        if (Style.OutlineWidth > 0)
            PaintOutline(canvas, letters);
        PaintFace(canvas, letters);
        foreach (var (glyph, place) in Places(line, left))
            PaintPicture(canvas, glyph, place);
    }

    private SKPath Outline(TextLine line, float left)
    {
        using var path = new SKPathBuilder();
        var scale = FontSize / FontFace.Units;
        foreach (var (glyph, place) in Places(line, left))
        {
            // Pictures have no face and coloured glyphs no outline; both are left out here and
            // drawn by PaintPicture.
            if (glyph.Face?.Outline(glyph.Id) is { } outline)
                path.AddPath(outline, SKMatrix.CreateScaleTranslation(scale, scale, place.X, place.Y));
        }
        return path.Detach();
    }

    private IEnumerable<(Glyph Glyph, Vector2 Place)> Places(TextLine line, float left)
    {
        foreach (var glyph in line.Glyphs)
        {
            // The shift moves this glyph alone; the next one's place depends only on the advances.
            yield return (glyph, new Vector2(left, 0) + glyph.Shift * FontSize);
            left += glyph.Advance * FontSize;
        }
    }

    private void PaintOutline(SKCanvas canvas, SKPath letters)
    {
        using var pen = Pen(OutlineStroke, TextStyle.Outlined.OutlineColor with { A = Style.Shadow });
        if (Style.Shadow > 0)
        {
            using var blur = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, ShadowBlur * FontSize);
            pen.MaskFilter = blur;
            PaintLowered(canvas, letters, pen, ShadowDrop);
            // Without this the outline, drawn with the same pen, would be blurred too.
            pen.MaskFilter = null;
        }
        pen.Color = Style.OutlineColor.ToSkia();
        PaintLowered(canvas, letters, pen, OutlineDrop);
        canvas.DrawPath(letters, pen);
    }

    private void PaintLowered(SKCanvas canvas, SKPath letters, SKPaint pen, float drop)
    {
        canvas.Save();
        canvas.Translate(0, drop * FontSize);
        canvas.DrawPath(letters, pen);
        canvas.Restore();
    }

    private void PaintFace(SKCanvas canvas, SKPath letters)
    {
        using var pen = Pen(Style.Dilation * FontSize, Color);
        // Runs from the top of the capitals to the baseline; clamping gives accents above and
        // tails below the end colours.
        using var shading = SKShader.CreateLinearGradient(
            new SKPoint(0, -CapitalHeight * FontSize),
            SKPoint.Empty,
            [Color.ToSkia(), (Color * Style.FootTint).ToSkia()],
            SKShaderTileMode.Clamp);
        pen.Style = SKPaintStyle.StrokeAndFill;
        pen.Shader = shading;
        canvas.DrawPath(letters, pen);
    }

    private void PaintPicture(SKCanvas canvas, Glyph glyph, Vector2 place)
    {
        if (glyph.Picture is not null)
        {
            // Centres the picture on the capitals: at font size 100 it spans -86.35 to 13.65, and
            // the capitals -72.7 to 0, both with their middle at -36.35.
            var top = -(1 + CapitalHeight) / 2 * FontSize;
            canvas.DrawSprite(glyph.Picture, SKRect.Create(place.X, top, glyph.Advance * FontSize, FontSize));
        }
        else if (glyph.Face!.Outline(glyph.Id) is null)
        {
            // Drawn as text in its own colours, without the style's outline, shadow or tint.
            using var font = new SKFont(glyph.Face.Typeface, FontSize);
            using var builder = new SKTextBlobBuilder();
            builder.AddRun([glyph.Id], font, new SKPoint(place.X, place.Y));
            using var emoji = builder.Build();
            using var paint = new SKPaint();
            canvas.DrawText(emoji, 0, 0, paint);
        }
    }

    private static SKPaint Pen(float width, Color color) => new()
    {
        IsAntialias = true,
        Style = SKPaintStyle.Stroke,
        StrokeWidth = width,
        StrokeJoin = SKStrokeJoin.Round,
        Color = color.ToSkia(),
    };
}
