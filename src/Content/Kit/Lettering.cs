namespace Vantrel.Content.Kit;

/// <summary>
/// Builds texts. Usual font sizes are 122 for the victory, 100 on a main button, and 74 to 80 for titles and buttons.
/// Amounts take 52 to 60, counters and sentences 38 to 50, and nothing is smaller than 32.
/// </summary>
public static class Lettering
{
    extension(Node parent)
    {
        /// <summary>Chubby white letters, outlined in ink or in the line colour of the tone they stand on.</summary>
        public Text Label(string text, float x, float y, float size, Tone? on = null) => parent.Label<Text>(text, x, y, size, on);

        public T Label<T>(string text, float x, float y, float size, Tone? on = null) where T : Text, new() =>
            parent.Part("Label", x, y, height: size)
                .Add(new T { Value = text, FontSize = size, Style = on?.Lettering ?? TextStyle.Outlined, FitsContent = true });

        /// <summary>A label that runs from white to cream.</summary>
        public Text Title(string text, float x, float y, float size, Tone? on = null) =>
            parent.Label(text, x, y, size, on).RunningTo(Palette.TitleFoot).Named("Title");

        /// <summary>One line without an outline, for light ground.</summary>
        public Text Plain(string text, float x, float y, float size = 48, Color? color = null) =>
            parent.Part("Text", x, y, height: size)
                .Add(new Text { Value = text, FontSize = size, Color = color ?? Palette.SecondText, FitsContent = true });

        /// <summary>Plain text that wraps in its box, and shrinks if it must.</summary>
        public Text Paragraph(string text, float x, float y, float width, float height, float size = 48) =>
            parent.Part("Text", x, y, width, height)
                .Add(new Text { Value = text, FontSize = size, Color = Palette.SecondText, Wraps = true, ShrinksToFit = true });

        /// <summary>A text to be written in sprite tags, from one of the <see cref="GlyphSets"/>.</summary>
        public Text Glyphs(SpriteSet set, float x, float y, float height = 120) =>
            parent.Part("Glyphs", x, y, height: height).Add(new Text { FontSize = height, Sprites = set, FitsContent = true });
    }

    extension<T>(T text) where T : Text
    {
        /// <summary>Aligns the text left, so that its x is where it begins.</summary>
        public T Left() => text.Aligned(TextAlign.Left);

        /// <summary>Aligns the text right, so that its x is where it ends.</summary>
        public T Right() => text.Aligned(TextAlign.Right);

        private T Aligned(TextAlign align)
        {
            text.Align = align;
            text.Rect.Pivot = new Vector2((int)align / 2f, 0.5f);
            return text;
        }

        /// <summary>Limits the text to a width. A longer text shrinks to fit.</summary>
        public T Within(float width)
        {
            text.FitsContent = false;
            text.ShrinksToFit = true;
            text.Rect.SetWidth(width);
            return text;
        }

        /// <summary>Gives all digits one width, so that a running clock does not jitter.</summary>
        public T AsClock() => text.With(_ => text.Style = text.Style with { EvenDigits = true });

        /// <summary>Shades the letters from white at the top to a colour at the foot.</summary>
        public T RunningTo(Color foot) => text.With(_ => text.Style = text.Style with { FootTint = foot });

        /// <summary>Gives the text a thinner outline and no shadow, for small plates.</summary>
        public T Slim() => text.With(_ => text.Style = text.Style with { OutlineWidth = 0.085f, Shadow = 0 });
    }
}
