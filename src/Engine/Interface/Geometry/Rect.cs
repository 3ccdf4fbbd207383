namespace Vantrel.Engine.Interface.Geometry;

/// <summary>
/// A node's rectangle on the canvas, in design units with y up. Its anchors are shares of the parent's rectangle:
/// where they coincide the size is fixed, where they lie apart it follows the parent's.
/// </summary>
public sealed class Rect : Component
{
    private static readonly Vector2 _middle = new(0.5f);

    private Vector2 _anchorMin = _middle;
    private Vector2 _anchorMax = _middle;
    private Vector2 _pivot = _middle;
    private Vector2 _sizeDelta = new(100);
    private Vector2 _offset;

    // The anchored position is not stored but derived from the node's local position, so that tweens of the node move the rectangle.
    // These fields remember where the anchors lay, and where the node stood, when it was last placed.
    private Vector2 _anchorPoint;
    private Vector2 _anchorSpan;
    private Node? _placedIn;
    private Vector3 _placedAt;

    /// <summary>A node gets its rectangle from <see cref="RectExtensions.Rect"/>.</summary>
    internal Rect()
    {
    }

    public GameEvent SizeChanged => field ??= new();

    public Vector2 AnchorMin { get => _anchorMin; set => Reshape(ref _anchorMin, value); }

    public Vector2 AnchorMax { get => _anchorMax; set => Reshape(ref _anchorMax, value); }

    /// <summary>The share of the rectangle at which the node stands, and about which it turns and scales.</summary>
    public Vector2 Pivot { get => _pivot; set => Reshape(ref _pivot, value); }

    /// <summary>The size beyond what the anchors span.</summary>
    public Vector2 SizeDelta { get => _sizeDelta; set => Reshape(ref _sizeDelta, value); }

    public Vector2 Size { get => _anchorSpan + _sizeDelta; set => SizeDelta = value - _anchorSpan; }

    /// <summary>From the anchors to the pivot.</summary>
    public Vector2 AnchoredPosition
    {
        get => Node.LocalPosition.AsVector2() - _anchorPoint - _offset;
        set => Place(value);
    }

    /// <summary>Added to the anchored position, so that an animation and a layout never fight.</summary>
    public Vector2 Offset { get => _offset; set => Reshape(ref _offset, value); }

    /// <summary>The rectangle in the node's own space.</summary>
    public Area Local => new(-_pivot * Size, (Vector2.One - _pivot) * Size);

    public void SetWidth(float width) => SizeDelta = _sizeDelta with { X = width - _anchorSpan.X };

    public void SetHeight(float height) => SizeDelta = _sizeDelta with { Y = height - _anchorSpan.Y };

    /// <summary>Puts both anchors on one point of the parent.</summary>
    public void AnchorAt(Vector2 share) => AnchorMin = AnchorMax = share;

    /// <summary>Fills the parent, whatever its size, but for a margin.</summary>
    public void Stretch(Edges margin = default)
    {
        AnchorMin = Vector2.Zero;
        AnchorMax = Vector2.One;
        SizeDelta = -margin.Total;
        AnchoredPosition = new Vector2(margin.Left, margin.Bottom) - margin.Total * _pivot;
    }

    protected override void OnAttach()
    {
        var local = Node.LocalPosition;
        FollowParent();
        if (local != Vector3.Zero)
            Node.LocalPosition = _placedAt = local;
    }

    protected override void OnParentChanged() => FollowParent();

    /// <summary>
    /// Places the rectangle anew after its parent has changed or was resized. It keeps its anchored position,
    /// unless the node was given a new parent with its world pose kept: then it stays where it is.
    /// </summary>
    internal void FollowParent()
    {
        var keptWorldPlace = _placedIn is not null && _placedIn != Node.Parent && _placedAt != Node.LocalPosition;
        var anchored = AnchoredPosition;
        var local = Node.LocalPosition;
        Resolve(anchored, Local);
        if (keptWorldPlace)
            Node.LocalPosition = _placedAt = local;
    }

    private void Reshape(ref Vector2 part, Vector2 value)
    {
        if (part == value || !this.Alive())
            return;

        var anchored = AnchoredPosition;
        var before = Local;
        part = value;
        Resolve(anchored, before);
    }

    private void Resolve(Vector2 anchored, Area before)
    {
        var parent = Node.Parent?.Get<Rect>()?.Local ?? default;
        _placedIn = Node.Parent;
        _anchorSpan = parent.Size * (_anchorMax - _anchorMin);
        _anchorPoint = parent.At(_anchorMin) + _anchorSpan * _pivot;
        Place(anchored);
        if (Local == before)
            return;

        for (var i = 0; i < Node.ChildCount; i++)
            Node.Child(i).Get<Rect>()?.FollowParent();
        if (Local.Size != before.Size)
            SizeChanged.Invoke();
    }

    private void Place(Vector2 anchored)
    {
        _placedAt = new Vector3(_anchorPoint + _offset + anchored, Node.LocalPosition.Z);
        if (Node.LocalPosition != _placedAt)
            Node.LocalPosition = _placedAt;
    }
}
