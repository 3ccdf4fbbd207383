namespace Vantrel.Engine.DebugUi;

/// <summary>
/// The immediate-mode interface of the debug pages. Once a frame it calls its owner, who describes windows and controls anew
/// and learns from their return values what was clicked or typed. It lies above all canvases; lengths are design units, y runs down.
/// </summary>
public sealed class Gui : IDisposable
{
    public const float Spacing = 4;
    public const float TitleHeight = 22;
    public const float ScrollBarWidth = 10;
    private const float WindowPadding = 10;

    private static readonly Color _boxColor = Color.White.WithAlpha(0.04f);

    private readonly IGuiSurface? _surface = Devices.Get<IGuiDevice>(static () => new HeadlessGui()).Open();
    private readonly Stack<GuiGroup> _groups = [];
    private readonly Dictionary<(string Window, string Id), Vector2> _contentSizes = [];
    private readonly Queue<Key> _keys = [];
    private readonly Bag _hooks = new();
    private string _window = "";
    private bool _isInPass;

    // Added to a point inside the innermost scroll view, this gives the point in the space in which the windows stand.
    private Vector2 _shift;

    /// <param name="draw">Describes the windows.</param>
    /// <param name="intercepts">While it answers true, no input reaches the game.</param>
    public Gui(Action<Gui> draw, Func<bool>? intercepts = null)
    {
        if (_surface is null)
            return;
        FrameLoop.Add(FrameStep.AfterUpdateStreams, () => RunPass(draw)).AddTo(_hooks);
        Pointer.Intercept(input =>
        {
            Feed(input);
            return intercepts?.Invoke() ?? false;
        }).AddTo(_hooks);
    }

    public GuiMatrix Matrix { get; set; } = new(1, Vector2.Zero);

    /// <summary>The key that went down for this pass.</summary>
    public Key? Key { get; set; }

    /// <summary>The id of the control that has claimed the keys. Any press takes them away.</summary>
    public string? KeyboardControl { get; set; }

    /// <summary>The upper left corner of the window that is being described.</summary>
    public Vector2 WindowCorner { get; private set; }

    /// <summary>What the innermost scroll view shows of its content.</summary>
    public Area VisibleRect { get; private set; }

    /// <summary>The room that is left in the current group.</summary>
    public Vector2 Remaining => Group.Rest.Size;

    internal GuiGroup Group =>
        _groups.TryPeek(out var group) ? group : throw new InvalidOperationException("Controls need a window round them.");

    internal IGuiSurface Surface => _surface!;

    private void Feed(InputEvent input)
    {
        if (input.Kind == InputKind.Press)
            KeyboardControl = null;
        else if (input.Kind == InputKind.Key)
            _keys.Enqueue(input.Key);
        Surface.Feed(input);
    }

    private void RunPass(Action<Gui> draw)
    {
        Key = _keys.TryDequeue(out var key) ? key : null;
        _isInPass = true;
        Surface.BeginPass(Matrix);
        Log.Guard(this, draw);
        Surface.EndPass();
        _isInPass = false;
        if (_hooks.IsDisposed)
            Surface.Dispose();
    }

    /// <summary>Gives the window's area for the next pass: moved by the pointer, and grown to hold its content.</summary>
    public Area Window(int id, Area area, string? title, GuiStyle style, Action<Gui> content) =>
        Window($"{id}", area, title, style, content);

    internal Area Window(string id, Area area, string? title, GuiStyle style, Action<Gui> content)
    {
        area = Surface.BeginWindow(_window = id, area, title ?? "", style);
        WindowCorner = area.Min;
        var top = style.IsFlat ? 0 : TitleHeight;
        var padding = style.IsFlat ? 0 : WindowPadding;
        var inside = new Area(area.Min + new Vector2(padding, top), area.Max - new Vector2(padding));
        var group = new GuiGroup(inside, isRow: false, style.IsFlat ? 0 : Spacing);
        using (Enter(group, Surface.EndWindow))
            content(this);
        return new(area.Min, area.Min + area.Size with { Y = MathF.Max(area.Height, MathF.Floor(top + group.Extent.Y + padding)) });
    }

    /// <summary>Also brings the window to the front.</summary>
    public void FocusWindow(int id) => _surface?.FocusWindow($"{id}");

    /// <summary>What is drawn until the result is disposed stands side by side.</summary>
    public GuiScope Row(float spacing = Spacing)
    {
        var outer = Group;
        var row = new GuiGroup(outer.Rest, isRow: true, spacing);
        return Enter(row, () => outer.Place(row.Extent));
    }

    /// <summary>What is drawn until the result is disposed stands in a framed column.</summary>
    public GuiScope Box(GuiStyle? style = null, float padding = Spacing)
    {
        var outer = Group;
        var size = Vector2.Min(Remaining, new(style?.Width ?? GuiStyle.Expand, style?.Height ?? GuiStyle.Expand));
        var column = new GuiGroup(new Area(outer.Rest.Min, outer.Rest.Min + size).Grown(-padding), isRow: false, Spacing);
        return Enter(column, () =>
        {
            var area = outer.Place(style?.Height is null ? size with { Y = column.Extent.Y + 2 * padding } : size);
            Surface.Box(OnSurface(area), style?.Background ?? _boxColor);
        });
    }

    /// <summary>
    /// A column, or a row without a scroll bar, that may be longer than its room. Places in it count from its own corner.
    /// </summary>
    public GuiScope ScrollView(string id, ref Vector2 offset, float height = GuiStyle.Expand, bool sideways = false)
    {
        var area = Group.Place(Remaining with { Y = MathF.Min(height, Remaining.Y) });
        var key = (_window, id);
        var content = _contentSizes.GetValueOrDefault(key);
        var farthest = Vector2.Max(Vector2.Zero, content - area.Size);
        offset = Surface.BeginScroll(id, OnSurface(area), content, Vector2.Clamp(offset, Vector2.Zero, farthest));

        var outerShift = _shift;
        var outerVisibleRect = VisibleRect;
        _shift = _shift + area.Min - offset;
        VisibleRect = new(offset, offset + area.Size);
        var room = sideways ? new(GuiStyle.Expand, area.Height) : new Vector2(area.Width - ScrollBarWidth, GuiStyle.Expand);
        var group = new GuiGroup(new(Vector2.Zero, room), isRow: sideways, Spacing);
        return Enter(group, () =>
        {
            _contentSizes[key] = group.Extent;
            _shift = outerShift;
            VisibleRect = outerVisibleRect;
            Surface.EndScroll();
        });
    }

    private GuiScope Enter(GuiGroup group, Action leave)
    {
        _groups.Push(group);
        return new(() =>
        {
            _groups.Pop();
            leave();
        });
    }

    public void Space(float length) => Group.Skip(length);

    /// <summary>Skips all that is left of the group but the given length.</summary>
    public void FlexibleSpace(float leaving) => Space(MathF.Max(0, (Group.IsRow ? Remaining.X : Remaining.Y) - leaving));

    /// <summary>Keeps the group's full width free, for a caller that places things itself.</summary>
    public Area Reserve(float height) => Group.Place(Remaining with { Y = height });

    internal Area OnSurface(Area area) => area.Moved(_shift);

    /// <summary>A window may close its own interface; the surface then lasts until the end of the pass.</summary>
    public void Dispose()
    {
        if (_hooks.IsDisposed)
            return;
        _hooks.Dispose();
        if (!_isInPass)
            _surface?.Dispose();
    }
}

/// <summary>An open group of a <see cref="Gui"/>.</summary>
public readonly struct GuiScope(Action close) : IDisposable
{
    public void Dispose() => close();
}
