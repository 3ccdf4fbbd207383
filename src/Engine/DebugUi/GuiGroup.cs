namespace Vantrel.Engine.DebugUi;

/// <summary>A row or a column that is being filled. A row that runs out of room goes on in a new line.</summary>
internal sealed class GuiGroup(Area bounds, bool isRow, float spacing)
{
    private const float Tolerance = 0.5f;

    private Vector2 _next = bounds.Min;
    private Vector2 _reach = bounds.Min;

    public bool IsRow => isRow;

    /// <summary>The size of all that was placed.</summary>
    public Vector2 Extent => _reach - bounds.Min;

    public Area Rest => new(_next, Vector2.Max(_next, bounds.Max));

    public Area Place(Vector2 size)
    {
        if (isRow && _next.X > bounds.Min.X && _next.X + size.X > bounds.Max.X + Tolerance)
            _next = new(bounds.Min.X, _reach.Y + spacing);
        var area = new Area(_next, _next + size);
        _reach = Vector2.Max(_reach, area.Max);
        _next += isRow ? new(size.X + spacing, 0) : new Vector2(0, size.Y + spacing);
        return area;
    }

    public void Skip(float length)
    {
        _next += isRow ? new(length, 0) : new Vector2(0, length);
        _reach = Vector2.Max(_reach, _next);
    }
}
