/*
 * Draws debug windows through one ImGui context and hands the result to a painter. Feed queues
 * input, which the library takes in at the NewFrame of the next BeginPass; then come windows with
 * their contents, and EndPass passes the finished triangles on. Callers count positions from the
 * design's corner, so _origin is added on the way into the library and taken off on the way out.
 * Text, boxes, buttons and scroll areas go into the window begun last, so they need an open one.
 */
using ImGuiNET;

namespace Vantrel.Desktop.DebugPages;

/// <summary>One context of the library. Its space has the design's units, but begins at the view's corner.</summary>
internal sealed unsafe class ImGuiSurface : IGuiSurface
{
    /// <summary>
    /// ImGui.NET counts this in bytes of UTF-8 and not in characters: an "é" takes two.
    /// </summary>
    private const uint LongestInput = 256;
    private const float SidewaysStep = 45;
    /// <summary>
    /// Moving is not ruled out: the pointer may still drag a window, and BeginWindow reports where
    /// it went.
    /// </summary>
    private const ImGuiWindowFlags Fixed = ImGuiWindowFlags.NoResize | ImGuiWindowFlags.NoCollapse | ImGuiWindowFlags.NoScrollbar
        | ImGuiWindowFlags.NoScrollWithMouse | ImGuiWindowFlags.NoSavedSettings | ImGuiWindowFlags.NoNav;
    private const ImGuiWindowFlags Frameless = ImGuiWindowFlags.NoTitleBar | ImGuiWindowFlags.NoBackground;

    private readonly nint _context;
    private readonly ImGuiPainter _painter;

    // The positions last returned to the caller. If it passes the same one back, the pointer may move the window or scroll it;
    // if it passes another, the caller wants to set the position itself, and that wins.
    private readonly Dictionary<string, Vector2> _windowCorners = [];
    /// <summary>
    /// The key is the library's hash, which includes the enclosing window, so equal names in two
    /// windows stay apart.
    /// </summary>
    private readonly Dictionary<uint, Vector2> _scrollOffsets = [];
    private string? _windowToFocus;
    private Vector2 _origin;

    public ImGuiSurface(GuiFont font, int order)
    {
        // The context borrows the font's atlas, and does not free it when it is destroyed. If
        // another context is current, that one stays current, hence the Enter before the setup.
        _context = ImGui.CreateContext(font.Atlas);
        var io = Enter();
        io.NativePtr->IniFilename = null;
        // Lets one draw list pass 65,536 vertices despite 16-bit indices. In return, the painter
        // must heed each command's vertex offset.
        io.BackendFlags |= ImGuiBackendFlags.RendererHasVtxOffset;
        io.FontGlobalScale = ImGuiSkin.FontSize / GuiFont.Pixels;
        ImGuiSkin.Apply();
        Painters.Add(_painter = new(font.Texture, order) { Matrix = new(1, Vector2.Zero) });
    }

    /// <summary>
    /// Makes this surface's context the library's current one. Every call does so, because a page may open another surface in mid-pass.
    /// </summary>
    private ImGuiIOPtr Enter()
    {
        ImGui.SetCurrentContext(_context);
        return ImGui.GetIO();
    }

    public void Feed(InputEvent input)
    {
        var io = Enter();
        // The painter's matrix has no offset, so this point is already in the library's space and
        // needs no _origin.
        var point = _painter.Matrix.ToDesign(input.Position);
        // The position goes in before the button, so that a press counts where it happens even if
        // no move came first.
        if (input.Kind is InputKind.Move or InputKind.Press or InputKind.Release)
            io.AddMousePosEvent(point.X, point.Y);
        switch (input.Kind)
        {
            case InputKind.Press or InputKind.Release: io.AddMouseButtonEvent(0, input.Kind == InputKind.Press); break;
            case InputKind.Wheel: io.AddMouseWheelEvent(0, input.Notches); break;
            case InputKind.Text: io.AddInputCharactersUTF8(input.Text); break;
            case InputKind.Key: Strike(io, input.Key); break;
        }
    }

    private static void Strike(ImGuiIOPtr io, Key key)
    {
        // Keys are matched by name, and only the arrows are called differently. A key whose name
        // the library lacks makes Parse throw.
        var same = Enum.Parse<ImGuiKey>(key is Key.Left or Key.Right or Key.Up or Key.Down ? $"{key}Arrow" : $"{key}");
        // Both events may come at once: the library's queue spreads them over two frames, so the
        // press is still seen.
        io.AddKeyEvent(same, true);
        io.AddKeyEvent(same, false);
    }

    public void BeginPass(GuiMatrix matrix)
    {
        var io = Enter();
        // The library keeps windows at whole units. With a whole origin, a whole corner comes back
        // as it was passed: an offset of 100 at scale 3 gives 33, not 33.33.
        _origin = Vector2.Round(matrix.Offset / matrix.Scale);
        _painter.Matrix = matrix with { Offset = Vector2.Zero };
        io.DisplaySize = Screen.Size / matrix.Scale;
        // The library demands a time above zero, even if the clock has not moved.
        io.DeltaTime = MathF.Max(Clock.RealDelta, 0.001f);
        ImGui.NewFrame();
    }

    public void EndPass()
    {
        Enter();
        ImGui.Render();
        // These data belong to the context, and hold only until its next NewFrame.
        _painter.Drawn = ImGui.GetDrawData();
    }

    public Area BeginWindow(string id, Area area, string title, GuiStyle style)
    {
        Enter();
        // Corners are compared in the library's space, so a changed origin moves the window too.
        // With an origin of (10, 0) and a stored (110, 50), passing (100, 50) leaves the window
        // alone, and (0, 50) moves it.
        if (!_windowCorners.TryGetValue(id, out var corner) || corner != area.Min + _origin)
            ImGui.SetNextWindowPos(area.Min + _origin);
        if (_windowToFocus == id)
        {
            ImGui.SetNextWindowFocus();
            _windowToFocus = null;
        }
        // A size of zero would tell the library to fit the window to its contents.
        ImGui.SetNextWindowSize(Vector2.Max(area.Size, Vector2.One));
        ImGui.PushStyleColor(ImGuiCol.WindowBg, (style.Background ?? ImGuiSkin.Window).ToVector());
        // Only what follows "###" identifies the window, so its title may change from pass to
        // pass. EndWindow must follow whatever Begin answers.
        ImGui.Begin($"{title}###{id}", style.IsFlat ? Fixed | Frameless | ImGuiWindowFlags.NoFocusOnAppearing : Fixed);
        ImGui.PopStyleColor();
        corner = (_windowCorners[id] = ImGui.GetWindowPos()) - _origin;
        return new(corner, corner + area.Size);
    }

    public void EndWindow()
    {
        Enter();
        ImGui.End();
    }

    /// <summary>
    /// Waits for the next BeginWindow with this id. A later call replaces one still waiting.
    /// </summary>
    public void FocusWindow(string id) => _windowToFocus = id;

    public Vector2 BeginScroll(string id, Area area, Vector2 contentSize, Vector2 offset)
    {
        MoveTo(area);
        // Taken before BeginChild, which makes the child the current window and would change the
        // hash.
        var key = ImGui.GetID(id);
        ImGui.SetNextWindowContentSize(Vector2.Max(contentSize, Vector2.One));
        ImGui.BeginChild(id, Vector2.Max(area.Size, Vector2.One), false, ImGuiWindowFlags.NoNav);
        // The library scrolls only up and down; X is worked out below and merely returned, so the
        // caller has to shift its contents. An area not seen before counts as being at zero.
        if (_scrollOffsets.GetValueOrDefault(key).Y != offset.Y)
            ImGui.SetScrollY(offset.Y);
        else
            offset.Y = ImGui.GetScrollY();
        // The ordinary wheel scrolls contents that are too wide. With 400 units in an area of 300,
        // one notch down from 80 gives 125, limited to 100.
        if (contentSize.X > area.Width && ImGui.IsWindowHovered())
            offset.X = Math.Clamp(offset.X - ImGui.GetIO().MouseWheel * SidewaysStep, 0, contentSize.X - area.Width);
        return _scrollOffsets[key] = offset;
    }

    public void EndScroll()
    {
        Enter();
        ImGui.EndChild();
    }

    public Vector2 Measure(string text, float fontSize, float wrapWidth)
    {
        Enter();
        // The scale belongs to the current window, so it is set back to 1 for whatever follows. A
        // size of 21 gives 21 / 14 = 1.5.
        ImGui.SetWindowFontScale(fontSize / ImGuiSkin.FontSize);
        var size = text.Length == 0 ? new(0, fontSize) : ImGui.CalcTextSize(text, wrapWidth);
        ImGui.SetWindowFontScale(1);
        return size;
    }

    public void Text(string text, Area area, float fontSize, Color color, bool wraps)
    {
        MoveTo(area);
        ImGui.SetWindowFontScale(fontSize / ImGuiSkin.FontSize);
        ImGui.PushStyleColor(ImGuiCol.Text, color.ToVector());
        // Counted from the window's edge, not the screen's. A negative value turns wrapping off,
        // while zero would wrap at the window's end.
        ImGui.PushTextWrapPos(wraps ? ImGui.GetCursorPosX() + area.Width + 1 : -1);
        // The library's other text calls read "%" as a format, and a log line may hold anything.
        ImGui.TextUnformatted(text);
        ImGui.PopTextWrapPos();
        ImGui.PopStyleColor();
        ImGui.SetWindowFontScale(1);
    }

    public void Box(Area area, Color fill)
    {
        Enter();
        // Draw lists take screen positions and ignore the cursor, so the origin is added here
        // instead of in MoveTo.
        area = area.Moved(_origin);
        ImGui.GetWindowDrawList().AddRectFilled(area.Min, area.Max, fill.ToPacked(), ImGuiSkin.Rounding);
        ImGui.GetWindowDrawList().AddRect(area.Min, area.Max, ImGuiSkin.Line.ToPacked(), ImGuiSkin.Rounding);
    }

    public GuiTouch Button(string id, Area area, GuiStyle style)
    {
        MoveTo(area);
        var size = Vector2.Max(area.Size, Vector2.One);
        var isClicked = style.IsFlat ? ImGui.InvisibleButton(id, size) : RaisedButton(id, size, style.Background ?? ImGuiSkin.Button);
        // The press that drags a window must not also click its button.
        if (style.DragsWindow && DragWindow())
            return GuiTouch.None;
        // IsItemClicked asks about the item submitted last, so no other may come between it and
        // the button.
        return (ImGui.IsItemClicked() ? GuiTouch.Pressed : GuiTouch.None) | (isClicked ? GuiTouch.Clicked : GuiTouch.None);
    }

    private static bool RaisedButton(string id, Vector2 size, Color color)
    {
        ImGui.PushStyleColor(ImGuiCol.Button, color.ToVector());
        // The button brightens towards white: a channel of 0.4 becomes 0.49 under the pointer and
        // 0.58 while pressed.
        ImGui.PushStyleColor(ImGuiCol.ButtonHovered, Color.Lerp(color, Color.White, 0.15f).ToVector());
        ImGui.PushStyleColor(ImGuiCol.ButtonActive, Color.Lerp(color, Color.White, 0.3f).ToVector());
        var isClicked = ImGui.Button($"###{id}", size);
        ImGui.PopStyleColor(3);
        return isClicked;
    }

    /// <summary>Answers whether the latest press has become a drag.</summary>
    private static bool DragWindow()
    {
        var io = ImGui.GetIO();
        // The pass of the press itself is left out, since its delta may hold the pointer's jump to
        // the button.
        if (ImGui.IsItemActive() && !ImGui.IsItemActivated())
            ImGui.SetWindowPos(ImGui.GetWindowPos() + io.MouseDelta);
        // This is the square of the farthest distance since the press, so a drag stays one even if
        // the pointer returns. With a threshold of 6, a distance of 5 (25 against 36) is still a
        // click.
        return io.MouseDragMaxDistanceSqr[0] > io.MouseDragThreshold * io.MouseDragThreshold;
    }

    public string TextField(string id, Area area, string text)
    {
        MoveTo(area);
        ImGui.SetNextItemWidth(area.Width);
        ImGui.InputText($"###{id}", ref text, LongestInput);
        return text;
    }

    private void MoveTo(Area area)
    {
        Enter();
        ImGui.SetCursorScreenPos(area.Min + _origin);
    }

    public void Dispose()
    {
        // The painter goes first, because its draw data lie in memory that the context frees.
        Painters.Remove(_painter);
        ImGui.DestroyContext(_context);
    }
}
