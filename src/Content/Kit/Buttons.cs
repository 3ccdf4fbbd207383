namespace Vantrel.Content.Kit;

/// <summary>
/// The controls that the player works with the pointer.
/// Usual sizes: a main button is 600 x 196, one in a dialog 660 x 170, a price button 84 to 112 high, a round one 106 to 118.
/// </summary>
public static class Buttons
{
    private static readonly InsetShape _switchOn = new(Tone.Green.Bottom, Tone.Green.Top, Tone.Green.Line, 40, Painting.Outline);
    public static InsetShape SwitchOff { get; } =
        new(Color.Hex(0x8E92C4), Color.Hex(0xB9BDE2), InsetShape.Place.Shade, 40, Painting.Outline);

    extension(Node parent)
    {
        /// <summary>A button with a caption, to which an icon and a price can be chained. Without a caption its face stays empty.</summary>
        public KitButton Button(string? caption, float x, float y, Tone tone, float width = 660, float height = 170)
        {
            var button = parent.Part(caption ?? "Button", x, y, width, height).Add(new KitButton(new PlateShape(tone)));
            return caption is null ? button : button.WithCaption(caption);
        }

        /// <summary>A small square button with a white sign.</summary>
        public KitButton RoundButton(string icon, float x, float y, Tone tone, float size = 112, float iconShare = 0.6f) =>
            parent.Part(icon, x, y, size, size).Add(new KitButton(new PlateShape(tone, size * 0.34f)))
                .WithIcon(icon, size * iconShare, shadow: false);

        /// <summary>The red X, which Escape presses too.</summary>
        public KitButton CloseButton(float x, float y) => parent.RoundButton("Close", x, y, Tone.Red, iconShare: 0.58f).OnEscape();

        /// <summary>A button without a plate. Whatever is built on its <c>Face</c> shrinks while it is pressed.</summary>
        public KitButton Tappable(string name, float x, float y, float width, float height) =>
            parent.Part(name, x, y, width, height).Add(new KitButton(null));

        /// <summary>Blue words that can be tapped.</summary>
        public KitButton Link(string text, float x, float y, float width = 400, float size = 40)
        {
            const float Height = 88;
            var link = parent.Tappable(text, x, y, width, Height);
            link.Face.Plain(text, width / 2, Height / 2, size, Tone.Blue.Edge).Within(width);
            return link;
        }

        public Toggle Toggle(float x, float y)
        {
            var track = parent.Image(_switchOn, x, y, 160, 80).Named("Toggle");
            var knob = track.Node.Image(new PlateShape(Tone.Milk, 42, 10, Gleams: false), 40, 38, 84, 84).Named("Knob");
            var toggle = track.Node.Add<Toggle>();
            track.OverrideSprite = SwitchOff;
            toggle.Shown.Bind(isOn => track.OverrideSprite = isOn ? null : SwitchOff);
            track.Node.Add(new ToggleKnob(toggle, knob.Rect));
            return toggle;
        }

        public Slider Slider(float x, float y, float width, float min = 0, float max = 1)
        {
            var slider = parent.Part("Slider", x, y, width, 88);
            var fill = slider.Bar(width / 2, 44, width, 32, Tone.Blue).Fill.Rect;
            fill.Stretch();
            var knob = slider.Image(new PlateShape(Tone.Milk, 32, 8, Gleams: false), width / 2, 44, 64, 64);
            return slider.Add(new Slider { Min = min, Max = max, Fill = fill, Handle = knob.Rect });
        }

        public DropDown DropDown(float x, float y, float width, float height = 96)
        {
            var strip = parent.Strip(x, y, width, height).Named("DropDown").Node;
            return strip.Add(new DropDown { Label = strip.Plain("", width / 2, height / 2 - 4, 42, Palette.Ink).Within(width - 48) });
        }

        /// <summary>A recess to type one line into.</summary>
        public TextInput Field(float x, float y, float width, int characterLimit, string placeholder = "")
        {
            const float Height = 110;
            const float Margin = 36;
            var field = parent.Inset(x, y, width, Height).Named("Field").Node;
            var hint = field.Plain(placeholder, Margin, Height / 2).Left().Within(width - 2 * Margin).Faded(0.85f).Named("Placeholder");
            var label = field.Plain("", Margin, Height / 2, color: Palette.Ink).Left().Within(width - 2 * Margin);
            var caret = label.Node.Image(null, 0, 24, 4, 60).Tinted(Tone.Violet.Bottom).Named("Caret");
            caret.Rect.AnchorAt(caret.Rect.Pivot = new Vector2(0, 0.5f));
            caret.Rect.Offset = new Vector2(3, 0);
            return field.Add(new TextInput { Label = label, Caret = caret, Placeholder = hint, CharacterLimit = characterLimit });
        }
    }

    extension<T>(T button) where T : Button
    {
        /// <summary>Binds a handler that is never removed. It runs before those that the game adds.</summary>
        public T OnClick(Action handler) => button.With(_ => button.Clicked.Bind(handler));

        /// <summary>Lets Escape press this button. A view has one such button: its X, or else its "OK" or "Claim".</summary>
        public T OnEscape() => button.With(_ => button.AnswersEscape = true);

        /// <summary>
        /// Keeps stray clicks from pressing the button, such as those of a hand that taps on while the button comes into sight.
        /// Use it on every button that spends gold or starts an ad or a purchase, and on one that turns down an offer as that appears.
        /// </summary>
        public T Costly() => button.With(_ => button.IsCostly = true);

        /// <summary>
        /// Also keeps off the calm click that was meant for a toy, and Escape, until the player can have noticed the button.
        /// Use it on the costly buttons of a dialog that opens by itself over the board.
        /// </summary>
        public T Unasked() => button.Costly().With(_ => button.ComesUnasked = true);
    }
}
