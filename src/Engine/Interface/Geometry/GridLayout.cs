namespace Vantrel.Engine.Interface.Geometry;

/// <summary>Puts the children into cells of one size, row by row. A last row that is not full is aligned on its own.</summary>
public sealed class GridLayout : Layout
{
    public int Columns { get; set; } = 3;

    public Vector2 CellSize { get; set; } = new(100);

    public Vector2 Spacing { get; set; }

    protected override void Arrange(List<Rect> items)
    {
        var step = CellSize + Spacing;
        var height = Math.Max(0, (items.Count + Columns - 1) / Columns * step.Y - Spacing.Y);
        if (FitsContent)
            Rect.SetHeight(height + Padding.Total.Y);

        for (var i = 0; i < items.Count; i++)
        {
            var (row, column) = Math.DivRem(i, Columns);
            var width = Math.Min(Columns, items.Count - row * Columns) * step.X - Spacing.X;
            items[i].Size = CellSize;
            Put(items[i], CornerOf(new Vector2(width, height)) + step * new Vector2(column, -row));
        }
    }
}
