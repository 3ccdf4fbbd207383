/*
 * Paints the name in three passes: dark ink, violet plate and gold face, with ever narrower pens.
 * PaintLayer sets out the line and hands each letter's outline to the pass, in coordinates whose
 * baseline is zero. A pass covers the whole word before the next begins, so one letter's thick ink
 * cannot cover its neighbour's gold.
 */
using SkiaSharp;

namespace Vantrel.Content.Art;

/// <summary>The game's name in gold letters on a violet plate, slightly arched.</summary>
public sealed record Logo : Sprite
{
    private const string Name = "Vantrel";
    private const float LetterSize = 214;
    private const float Capital = LetterSize * TextSprite.CapitalHeight;
    /// <summary>
    /// Negative, so letters move about 2.6 closer together.
    /// </summary>
    private const float Kerning = -0.012f * LetterSize;

    private static readonly TextStyle _bare = TextStyle.Plain with { Tracking = 0 };

    // Tilt in degrees, and how far right and down of its place in the line each letter stands.
    private static readonly (float Tilt, float Right, float Down)[] _arch =
        [(-7, 6.4f, 18), (-4, -12.8f, 5.6f), (-2, 0, -2.3f), (0, 0, -6.8f), (2, 0, -3.4f), (4, 0, 5.6f), (7, 0, 18)];

    public override Vector2 Size => new(880, 300);

    public override void Paint(SKCanvas canvas, Vector2 size)
    {
        canvas.Scale(size.X / Size.X, size.Y / Size.Y);
        // Puts the origin at the middle of the line, from which PaintLayer counts to both sides.
        canvas.Translate(Size.X / 2, 126);
        TextSprite[] letters = [.. Name.Select(letter => new TextSprite(letter.ToString(), LetterSize, _bare, Color.White))];
        PaintLayer(canvas, letters, PaintInk);
        PaintLayer(canvas, letters, PaintPlate);
        PaintLayer(canvas, letters, PaintGold);
    }

    private static void PaintLayer(SKCanvas canvas, TextSprite[] letters, Action<SKCanvas, SKPath> paint)
    {
        // The sum counts one kerning too many, after the last letter, so it is taken off again.
        // Two letters 100 wide with a kerning of -3 span 197, and the line starts at -98.5.
        var x = -(letters.Sum(letter => letter.Size.X + Kerning) - Kerning) / 2;
        // Zip stops at the shorter list, so a longer name would lose its last letters unless _arch
        // grows with it.
        foreach (var (letter, pose) in letters.Zip(_arch))
        {
            var width = letter.Size.X;
            // Undoes the moves, the tilt and any clip that the pass sets before the next letter
            // comes.
            using var restore = new SKAutoCanvasRestore(canvas);
            using var outline = letter.Outline();
            canvas.Translate(x + width / 2 + pose.Right, pose.Down);
            canvas.RotateDegrees(pose.Tilt);
            // After the move to the letter's centre and the tilt, this steps back to its left end
            // and baseline, so it turns about its own middle.
            canvas.Translate(-width / 2, Capital / 2);
            paint(canvas, outline);
            x += width + Kerning;
        }
    }

    private static void PaintInk(SKCanvas canvas, SKPath letter)
    {
        // Four copies, each about 9.4 lower than the last, give the word a thick dark foot.
        for (var step = 0; step <= 3; step++)
            canvas.Draw(letter, Painting.Stroke(Palette.Ink, LetterSize * 0.3f, filled: true), drop: step * LetterSize * 0.044f);
    }

    private static void PaintPlate(SKCanvas canvas, SKPath letter)
    {
        var pen = Painting.Stroke(Color.White, LetterSize * 0.2f, filled: true);
        canvas.Draw(letter, pen.Down(-Capital, 0, Color.Hex(0x9E79FF), Color.Hex(0x5F34DA)));
    }

    private static void PaintGold(SKCanvas canvas, SKPath letter)
    {
        const float Fattening = LetterSize * 0.05f;
        // This darker copy lies about 7.5 lower than the face and shows as a rim beneath it.
        canvas.Draw(letter, Painting.Stroke(Tone.Gold.Edge, Fattening, filled: true), drop: LetterSize * 0.035f);
        var face = Painting.Stroke(Color.White, Fattening, filled: true);
        canvas.Draw(letter, face.Down(-Capital, 0, Color.Hex(0xFFF9B0), Color.Hex(0xFFE23E), Color.Hex(0xFFA416)));
        // Keeps the gloss within the letter's unfattened outline. PaintLayer lifts the clip again.
        canvas.ClipPath(letter, antialias: true);
        using var gloss = Painting.Fill(Palette.White(0.37f));
        // The oval's centre is 1.05 capitals above the baseline and it reaches 0.56 down, so the
        // gloss ends near the letter's middle.
        canvas.DrawOval(letter.Bounds.MidX, -Capital * 1.05f, LetterSize * 0.62f, Capital * 0.56f, gloss);
    }
}
