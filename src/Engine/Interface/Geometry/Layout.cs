namespace Vantrel.Engine.Interface.Geometry;

/// <summary>Arranges the active children of its node, in every layout step while it is enabled.</summary>
public abstract class Layout : Component
{
    private static readonly HostLocal<List<Layout>> _enabled = new(Begin);

    private readonly List<Rect> _items = [];

    public Edges Padding { get; set; }

    /// <summary>Where the children gather as a share of the rectangle: (0, 1) is its upper left corner.</summary>
    public Vector2 Alignment { get; set; } = new(0.5f);

    /// <summary>Whether the rectangle takes the length that its children need.</summary>
    public bool FitsContent { get; set; }

    protected Rect Rect => field ??= Node.Rect();

    /// <summary>Arranges everything on and below a rectangle at once, so that places can be read in the same call.</summary>
    public static void Refresh(Rect rect)
    {
        for (var i = 0; i < rect.Node.ChildCount; i++)
        {
            if (rect.Node.Child(i).Get<Rect>() is { } child)
                Refresh(child);
        }
        rect.Node.Get<Layout>()?.Run();
    }

    protected override void OnEnable() => _enabled.Value.Add(this);

    protected override void OnDisable() => _enabled.Value.Remove(this);

    protected abstract void Arrange(List<Rect> items);

    /// <summary>The upper left corner of a block of this size inside the padding.</summary>
    protected Vector2 CornerOf(Vector2 block)
    {
        var inner = new Area(
            Rect.Local.Min + new Vector2(Padding.Left, Padding.Bottom),
            Rect.Local.Max - new Vector2(Padding.Right, Padding.Top));
        return inner.Min + (inner.Size - block) * Alignment + new Vector2(0, block.Y);
    }

    protected void Put(Rect item, Vector2 upperLeft)
    {
        var anchor = Rect.Local.At(Vector2.Lerp(item.AnchorMin, item.AnchorMax, item.Pivot));
        item.AnchoredPosition = upperLeft + (item.Pivot - Vector2.UnitY) * item.Size - anchor;
    }

    private static List<Layout> Begin()
    {
        List<Layout> layouts = [];
        FrameLoop.Add(FrameStep.Layout, () =>
        {
            for (var i = 0; i < layouts.Count; i++)
                layouts[i].Run();
        });
        return layouts;
    }

    private void Run()
    {
        if (!Enabled)
            return;

        _items.Clear();
        for (var i = 0; i < Node.ChildCount; i++)
        {
            var child = Node.Child(i);
            if (!child.ActiveSelf || child.Get<Rect>() is not { } item)
                continue;

            // A child that fits its own content must know its size before it is placed.
            child.Get<Layout>()?.Run();
            _items.Add(item);
        }
        Arrange(_items);
    }
}
