/*
 * Lets debug pages be worked without drawing, by remembering where windows and texts lay. Input
 * fed between two passes is matched against the windows of the earlier one, and the controls of
 * the later one pick it up as they are laid out. EndPass then drops the touch and the typed text,
 * so that no later pass sees them again. Texts and controls belong between BeginWindow and
 * EndWindow, since the top of the clip stack bounds them.
 */
namespace Vantrel.Engine.DebugUi;

/// <summary>Hits controls by their areas and draws nothing. Every letter is taken to be half as wide as it is high.</summary>
internal sealed class HeadlessSurface : IGuiSurface
{
    // Back to front.
    private readonly OrderedDictionary<string, Area> _windows = [];
    private readonly HashSet<string> _drawnWindows = [];
    private readonly Stack<Area> _clips = [];
    private GuiMatrix _matrix = new(1, Vector2.Zero);
    private string _window = "";
    private (string? Window, Vector2 Point) _press;
    private GuiTouch _touch;
    private string? _focusedField;
    private string _typed = "";

    public List<ShownText> Shown { get; } = [];

    public void Feed(InputEvent input)
    {
        switch (input.Kind)
        {
            case InputKind.Press: Press(_matrix.ToDesign(input.Position)); break;
            case InputKind.Release: _touch |= GuiTouch.Clicked; break;
            case InputKind.Text: _typed += input.Text; break;
        }
    }

    private void Press(Vector2 point)
    {
        // The frontmost window drawn in the latest pass takes the press; where none lies, the
        // window is null and matches no control.
        _press = (_windows.LastOrDefault(window => _drawnWindows.Contains(window.Key) && window.Value.Contains(point)).Key, point);
        _touch |= GuiTouch.Pressed;
        _focusedField = null;
    }

    public void BeginPass(GuiMatrix matrix)
    {
        _matrix = matrix;
        _drawnWindows.Clear();
        Shown.Clear();
    }

    public void EndPass()
    {
        // A press outlives its pass until the release, so a click goes to the control where the
        // press began.
        if (_touch.HasFlag(GuiTouch.Clicked))
            _press = default;
        _touch = GuiTouch.None;
        _typed = "";
    }

    public Area BeginWindow(string id, Area area, string title, GuiStyle style)
    {
        _windows[_window = id] = area;
        _drawnWindows.Add(id);
        _clips.Push(area);
        Keep(title, area with { Max = area.Max with { Y = area.Min.Y + Gui.TitleHeight } });
        return area;
    }

    public void EndWindow() => _clips.Pop();

    public void FocusWindow(string id)
    {
        // Adding it again moves it to the end, which is the front; the assignment in BeginWindow
        // keeps its rank.
        if (_windows.Remove(id, out var area))
            _windows.Add(id, area);
    }

    public Vector2 BeginScroll(string id, Area area, Vector2 contentSize, Vector2 offset)
    {
        _clips.Push(area.Intersect(_clips.Peek()));
        return offset;
    }

    public void EndScroll() => _clips.Pop();

    public Vector2 Measure(string text, float fontSize, float wrapWidth)
    {
        float[] widths = [.. text.Split('\n').Select(line => line.Length * fontSize / 2)];
        // An empty line still counts as one row. Four letters at size 14 are 28 wide; wrapped at
        // 20 they measure 20 by 28.
        return new(MathF.Min(wrapWidth, widths.Max()), fontSize * widths.Sum(width => MathF.Max(1, MathF.Ceiling(width / wrapWidth))));
    }

    public void Text(string text, Area area, float fontSize, Color color, bool wraps) => Keep(text, area);

    private void Keep(string text, Area area)
    {
        // The centre of the visible part is kept, so that a tap there passes the clip check in
        // Button.
        if (text.Length > 0 && area.Intersect(_clips.Peek()) is { IsEmpty: false } seen)
            Shown.Add(new(text, _matrix.ToScreen(seen.Center)));
    }

    public void Box(Area area, Color fill) { }

    public GuiTouch Button(string id, Area area, GuiStyle style) =>
        _press.Window == _window && area.Contains(_press.Point) && _clips.Peek().Contains(_press.Point) ? _touch : GuiTouch.None;

    public string TextField(string id, Area area, string text)
    {
        if (Button(id, area, GuiStyle.Default) != GuiTouch.None)
            _focusedField = id;
        Keep(text.Length > 0 ? text : id, area);
        return _focusedField == id ? text + _typed : text;
    }

    public void Dispose() => Shown.Clear();
}
