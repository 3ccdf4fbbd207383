namespace Vantrel.Content.Kit;

/// <summary>Texts. Sizes: 122 victory, 100 main button, 74 to 80 titles and buttons, 52 to 60 amounts, 38 to 50 counters and sentences, 32 least.</summary>
public static class Lettering
{
    extension(Node parent)
    {
        /// <summary>Chubby white letters, outlined in ink or in the line colour of the tone they stand on.</summary>
        public Text Label(string text, float x, float y, float size, Tone? on = null) => parent.Label<Text>(text, x, y, size, on);

        public T Label<T>(string text, float x, float y, float size, Tone? on = null) where T : Text, new() =>
            parent.Part("Label", x, y, height: size).Add(new T { Value = text, FontSize = size, Style = on?.Lettering ?? TextStyle.Outlined, FitsContent = true });

        /// <summary>A label that runs from white to cream.</summary>
        public Text Title(string text, float x, float y, float size, Tone? on = null) => parent.Label(text, x, y, size, on).RunningTo(Palette.TitleFoot).Named("Title");

        /// <summary>One line without an outline, for light ground.</summary>
        public Text Plain(string text, float x, float y, float size = 48, Color? color = null) =>
            parent.Part("Text", x, y, height: size).Add(new Text { Value = text, FontSize = size, Color = color ?? Palette.SecondText, FitsContent = true });

        /// <summary>Plain text that wraps in its box, and shrinks if it must.</summary>
        public Text Paragraph(string text, float x, float y, float width, float height, float size = 48) =>
            parent.Part("Text", x, y, width, height).Add(new Text { Value = text, FontSize = size, Color = Palette.SecondText, Wraps = true, ShrinksToFit = true });

        /// <summary>A text to be written in sprite tags, from one of the <see cref="GlyphSets"/>.</summary>
        public Text Glyphs(SpriteSet set, float x, float y, float height = 120) =>
            parent.Part("Glyphs", x, y, height: height).Add(new Text { FontSize = height, Sprites = set, FitsContent = true });
    }

    extension<T>(T text) where T : Text
    {
        /// <summary>Its x is where it begins.</summary>
        public T Left() => text.Aligned(TextAlign.Left);

        /// <summary>Its x is where it ends.</summary>
        public T Right() => text.Aligned(TextAlign.Right);

        private T Aligned(TextAlign align) => text.With(_ => (text.Align, text.Rect.Pivot) = (align, new Vector2((int)align / 2f, 0.5f)));

        /// <summary>Shrinks as a whole where it would be wider.</summary>
        public T Within(float width)
        {
            (text.FitsContent, text.ShrinksToFit) = (false, true);
            text.Rect.SetWidth(width);
            return text;
        }

        /// <summary>With digits of one width, for a running clock.</summary>
        public T AsClock() => text.With(_ => text.Style = text.Style with { EvenDigits = true });

        /// <summary>Its letters run from white down to a colour.</summary>
        public T RunningTo(Color foot) => text.With(_ => text.Style = text.Style with { FootTint = foot });

        /// <summary>With the thinner outline and no shadow, for small plates.</summary>
        public T Slim() => text.With(_ => text.Style = text.Style with { OutlineWidth = 0.085f, Shadow = 0 });
    }
}
