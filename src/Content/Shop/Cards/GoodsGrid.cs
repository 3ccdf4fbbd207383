namespace Vantrel.Content.Shop.Cards;

/// <summary>Spreads a pack's goods over one row, or evenly over two. With two rows it makes the card one row higher.</summary>
internal sealed class GoodsGrid(Rect card, GridLayout grid, float rowHeight) : Component
{
    private const int MostInRow = 4;

    private readonly float _heightWithOneRow = card.Size.Y;

    protected override void OnChildrenChanged()
    {
        var rows = Node.ChildCount > MostInRow ? 2 : 1;
        grid.Columns = Math.Max(1, (Node.ChildCount + rows - 1) / rows);
        grid.CellSize = new Vector2(Node.Rect().Size.X / Math.Max(grid.Columns, 3.3f), rowHeight) - grid.Spacing;
        card.SetHeight(_heightWithOneRow + (rows - 1) * rowHeight);
    }
}
