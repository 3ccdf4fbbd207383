using SkiaSharp;

namespace Vantrel.Content.Art;

/// <summary>Letters as pictures, for texts that are written with sprite tags. Give such a text the font size 120.</summary>
public static class GlyphSets
{
    private const string DigitCharacters = "0123456789";

    /// <summary>The digits "0" to "9", white at the top and yellow at the foot.</summary>
    public static SpriteSet Digits { get; } = new(DigitCharacters.ToDictionary(
        digit => digit.ToString(), Sprite (digit) => new Letter(digit, Color.Hex(0xFFD84A), Palette.Ink)));

    /// <summary>The glyphs "Combo_X_0" to "Combo_9_2". A name holds the character, then the combo's level.</summary>
    public static SpriteSet Combo { get; } = new((
        from level in Palette.Combo.Index()
        from character in "X" + DigitCharacters
        select ($"Combo_{character}_{level.Index}", (Sprite)new Letter(character, level.Item.Bottom, level.Item.Line))).ToDictionary());

    private sealed record Letter(char Character, Color Foot, Color Line) : Sprite
    {
        private const float Height = 120;

        private TextStyle Style => TextStyle.Outlined with { OutlineColor = Line, FootTint = Foot, EvenDigits = true };

        private TextSprite Text => new(Character.ToString(), Height, Style, Color.White);

        // Wider than the letter, so that a neighbour's outline does not cut into its face.
        public override Vector2 Size => new(Text.Size.X + Height * 0.1f, Height);

        public override void Paint(SKCanvas canvas, Vector2 size)
        {
            canvas.Scale(size.Y / Height);
            canvas.Translate(0, Height * (1 - TextSprite.CapitalHeight) / 2);
            Text.Paint(canvas, Size);
        }
    }
}
