using Vantrel.Game.Core.Widgets;

namespace Vantrel.Content.Kit;

/// <summary>A ground with a text on it.</summary>
public sealed record Tag(Image Ground, Text Text)
{
    public Node Node => Ground.Node;
}

/// <summary>A dark pill with an icon over its left end and an amount.</summary>
public sealed record Counter(Node Node, Image Icon, Text Text, KitButton? Plus);

/// <summary>What tells the player how much, how far and how long.</summary>
public static class Indicators
{
    extension(Node parent)
    {
        public Counter Counter(
            string icon, string amount, float x, float y, float width = 300, bool plus = false, float height = 72, bool solid = false)
        {
            var pill = parent.Image(solid ? PillShape.Solid : new(), x, y, width, height).Named("Counter").Node;
            var left = height * 1.05f;
            var right = width - (plus ? height : height * 0.3f);
            var picture = pill.Icon(icon, height / 4, height / 2 - 2, height * 1.4f);
            var text = pill.Label(amount, (left + right) / 2, height / 2, height * 0.64f).Within(right - left);
            return new Counter(pill, picture, text, plus ? pill.RoundButton("Plus", width - 26, height / 2, Tone.Green, 66) : null);
        }

        /// <summary>
        /// A round badge, red unless told otherwise, that grows with its text.
        /// <paramref name="size"/> is that of the letters.
        /// </summary>
        public Tag Badge(string text, float x, float y, float size = 44, Tone? tone = null)
        {
            var colors = tone ?? Tone.Red;
            var ground = parent.Image(CardShape.Badge(colors), x, y, size * 1.45f, size * 1.45f).Named("Badge");
            var label = ground.Node.Label(text, size * 0.725f, size * 0.725f, size, colors).Slim();
            void Fit() => ground.Rect.SetWidth(Math.Max(ground.Rect.Size.Y, label.Rect.Size.X + size * 0.7f));
            label.Rect.SizeChanged.Bind(Fit);
            Fit();
            return new Tag(ground, label);
        }

        /// <summary>A green disc with a white sign: "Plus" to buy more, "Check" for what is chosen.</summary>
        public Image SignBadge(string icon, float x, float y, float size = 64) =>
            parent.Image(CardShape.Badge(Tone.Green), x, y, size, size).Named(icon)
                .With(disc => disc.Node.Icon(icon, size / 2, size / 2, size * 0.7f, shadow: false));

        /// <summary>A small plate of fixed width for a count, a time or a name.</summary>
        public Tag Tag(string text, float x, float y, float width = 132, float height = 46, Tone? tone = null)
        {
            var ground = parent.Image(CardShape.Badge(tone ?? Tone.Night), x, y, width, height).Named("Tag");
            return new Tag(ground, ground.Node.Label(text, width / 2, height / 2, height * 0.7f, tone).Slim().Within(width - height / 2));
        }

        /// <summary>The red rosette of a discount, a little askew.</summary>
        public Tag Sticker(string text, float x, float y, float size = 168)
        {
            var ground = parent.Image(Ornaments.Rosette, x, y, size, size).Named("Sticker").Turned(-11);
            return new Tag(ground, ground.Node.Label(text, size / 2, size / 2, size / 4, Tone.Red).Within(size * 0.75f));
        }

        /// <summary>A heading on a banner, whose tails reach about its height beyond each side.</summary>
        public Tag Ribbon(string text, float x, float y, float width = 660, float height = 184, Tone? tone = null)
        {
            var colors = tone ?? Tone.Pink;
            var ground = parent.Image(new RibbonShape(colors), x, y, width, height).Named("Ribbon");
            return new Tag(ground, ground.Node.Title(text, width / 2, height * 0.47f, height * 0.66f, colors).Within(width - 80));
        }

        /// <summary>A speech bubble with a sentence. Its tail stands <paramref name="tailOffset"/> right of its middle.</summary>
        public Tag Bubble(string text, float x, float y, float width, float height = 130, float tailOffset = 0, bool pointsUp = false)
        {
            var ground = parent.Image(new BubbleShape(tailOffset, pointsUp), x, y, width, height).Named("Bubble");
            return new Tag(ground, ground.Node.Paragraph(text, width / 2, height / 2 - 4, width - 56, height - 44, 42).Tinted(Palette.Ink));
        }

        /// <summary>A notice that starts unseen, by default above where dialogs stand. Build it last, so that it lies on top.</summary>
        public Toast Toast(string text, float x = 540, float y = 330)
        {
            const float Height = 124;
            var ground = parent.Image(new CardShape(Tone.Night, 44, 8, Painting.Outline), x, y, 0, Height).Named("Toast");
            var label = ground.Node.Label(text, 0, Height / 2 - 4, 46).Slim();
            ground.Rect.SetWidth(Math.Min(label.ShownSize.X + 110, 1000));
            label.Within(ground.Rect.Size.X - 80);
            return new Toast(ground.Node.Add(new Group { Alpha = 0 }));
        }

        /// <summary>An empty bar. To change the tone of its fill later, give the fill another <see cref="BarFillShape"/>.</summary>
        public ProgressBar Bar(float x, float y, float width, float height, Tone tone)
        {
            var trough = parent.Image(BarFillShape.Trough, x, y, width, height).Named("Bar");
            var fill = trough.Node.Image<BarFillImage>(new BarFillShape(tone), width / 2, height / 2, 0, height).Named("Fill");
            fill.Rect.AnchorAt(fill.Rect.Pivot = new Vector2(0, 0.5f));
            return new ProgressBar(trough.Rect, fill, width);
        }

        /// <summary>
        /// Builds an empty ring and returns its fill, whose <c>FillAmount</c> runs clockwise from the top.
        /// The fill's parent is the whole ring.
        /// </summary>
        public Image Ring(float x, float y, float radius, Tone tone, float width = 15) =>
            parent.Image(RingShape.Trough(width), x, y, 2 * radius, 2 * radius).Named("Ring").Node
                .Overlay("Fill").Add(new RingFillImage(new RingShape(tone.Top, tone.Bottom, width)));

        /// <summary>A closed lock, whose child "Shackle" can be lifted.</summary>
        public Node Padlock(float x, float y, float size)
        {
            var padlock = parent.Part("Padlock", x, y, size, size);
            padlock.Picture("Lock/Shackle", size / 2, size / 2, size);
            padlock.Picture("Lock/Body", size / 2, size / 2, size);
            return padlock;
        }

        /// <summary>The ring that turns while something loads.</summary>
        public Image TurningRing(float x, float y, float size = 160) =>
            parent.Image(Ornaments.TurningRing, x, y, size, size).Named("TurningRing")
                .With(ring => ring.Node.Add(new Turning { DegreesPerSecond = 300 }));

        /// <summary>
        /// An inactive dark layer with a turning ring, which takes all taps while it is active.
        /// Only what is built after it lies above.
        /// </summary>
        public Node LoadingLayer(string text = "Loading ad...")
        {
            var layer = parent.DarkLayer().Named("Loading").Node;
            layer.TurningRing(540, 920);
            layer.Label(text, 540, 1070, 52);
            return layer.Hidden();
        }
    }
}
