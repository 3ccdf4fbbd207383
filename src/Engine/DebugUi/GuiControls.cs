namespace Vantrel.Engine.DebugUi;

/// <summary>
/// The controls of a <see cref="Gui"/>. Texts are shown as they are. A control is known by its text; one whose text
/// repeats in its window, or may change between press and release, needs an id.
/// </summary>
public static class GuiControls
{
    public const float ButtonHeight = 24;
    public const string On = "☑";
    public const string Off = "☐";

    public static readonly Color Chosen = Color.Hex(0x238A3A);

    private static readonly Vector2 _buttonPadding = new(6, 5);
    private static readonly Vector2 _linePadding = new(0, 5);
    private static readonly GuiStyle _flat = new() { IsFlat = true };

    extension(Gui gui)
    {
        /// <summary>A text. In a column it wraps, unless its style fixes a height.</summary>
        public void Label(string text, GuiStyle? style = null)
        {
            style ??= GuiStyle.Default;
            gui.Write(text, gui.Place(text, style, gui.Group.IsRow ? _linePadding : default), style, TextAlign.Left);
        }

        /// <summary>One line at a given place. What does not fit is not wrapped.</summary>
        public void Label(Area area, string text, GuiStyle style)
        {
            var size = gui.Surface.Measure(text, style.FontSize, float.MaxValue);
            var corner = area.Min with { Y = area.Center.Y - size.Y / 2 };
            gui.Surface.Text(text, gui.OnSurface(new(corner, corner + size)), style.FontSize, style.TextColor, wraps: false);
        }

        public void Fill(Area area, Color color) => gui.Surface.Box(gui.OnSurface(area), color);

        public bool Button(string text, GuiStyle? style = null, string? id = null)
        {
            style ??= GuiStyle.Default;
            var padding = !style.IsFlat ? _buttonPadding : gui.Group.IsRow ? _linePadding : default;
            var area = gui.Place(text, style, padding);
            var touch = gui.Surface.Button(id ?? text, gui.OnSurface(area), style);
            var inset = new Vector2(padding.X, 0);
            gui.Write(text, new(area.Min + inset, area.Max - inset), style, style.IsFlat ? TextAlign.Left : TextAlign.Center);
            return touch.HasFlag(GuiTouch.Clicked);
        }

        /// <summary>A button that stands by itself, outside the window that it belongs to.</summary>
        public bool Button(Area area, string text, int windowId)
        {
            var isClicked = false;
            gui.Window($"{windowId}/{text}", area, null, _flat, _ => isClicked = gui.Button(text, new() { Height = area.Height }));
            return isClicked;
        }

        /// <summary>Whether the pointer has just gone down in the area.</summary>
        public bool IsPressed(string id, Area area) => gui.Surface.Button(id, gui.OnSurface(area), _flat).HasFlag(GuiTouch.Pressed);

        /// <summary>A text with a box before it. Gives the new value.</summary>
        public bool Toggle(bool isOn, string text, GuiStyle? style = null, string? id = null) =>
            isOn ^ gui.Button((isOn ? On : Off) + text, (style ?? _flat) with { IsFlat = true }, id ?? text);

        public string TextField(string id, string text, GuiStyle style) =>
            gui.Surface.TextField(id, gui.OnSurface(gui.Place("", style, _buttonPadding)), text);

        /// <summary>Buttons of one width, of which one is chosen. Gives the new choice.</summary>
        public int SelectionGrid(int selected, IReadOnlyList<string> texts, int columns)
        {
            var cell = new GuiStyle { Width = (gui.Remaining.X + Gui.Spacing) / columns - Gui.Spacing, Height = ButtonHeight };
            var chosen = selected;
            using var row = gui.Row();
            for (var i = 0; i < texts.Count; i++)
            {
                if (gui.Button(texts[i], i == selected ? cell with { Background = Chosen } : cell))
                    chosen = i;
            }
            return chosen;
        }

        private Area Place(string text, GuiStyle style, Vector2 padding)
        {
            var group = gui.Group;
            var width = style.Width is GuiStyle.Expand || style.Width is null && !group.IsRow
                ? gui.Remaining.X
                : style.Width ?? MathF.Max(style.MinWidth, gui.Surface.Measure(text, style.FontSize, float.MaxValue).X + 2 * padding.X);
            var wrapWidth = gui.Wraps(style) ? width - 2 * padding.X : float.MaxValue;
            return group.Place(new(width, style.Height ?? gui.Surface.Measure(text, style.FontSize, wrapWidth).Y + 2 * padding.Y));
        }

        private bool Wraps(GuiStyle style) => !gui.Group.IsRow && style.Height is null;

        /// <summary>A text that may not wrap shrinks until it fits.</summary>
        private void Write(string text, Area area, GuiStyle style, TextAlign usualAlign)
        {
            var wraps = gui.Wraps(style);
            var size = gui.Surface.Measure(text, style.FontSize, wraps ? area.Width : float.MaxValue);
            var shrink = !wraps && size.X > area.Width ? area.Width / size.X : 1;
            var share = (style.Align ?? usualAlign) switch { TextAlign.Left => 0, TextAlign.Center => 0.5f, _ => 1 };
            var corner = area.Min + (area.Size - size * shrink) * new Vector2(share, 0.5f);
            gui.Surface.Text(text, gui.OnSurface(new(corner, corner + size * shrink)), style.FontSize * shrink, style.TextColor, wraps);
        }
    }
}
