/*
 * Draws a scrolling list as a lazy sequence of cells. The scroll view and box stay open while the
 * caller enumerates, so each cell is drawn inside them. Visit handles the pointer before a cell is
 * handed out, and keys are handled after the last one, so the caller must enumerate to the end.
 */
namespace Vantrel.Game.Debugging.Lists;

/// <summary>A list that takes the room of all its rows but hands out only the visible cells, so its length costs nothing.</summary>
public static class ListViewGUI
{
    private const int SpareHeight = 3;

    public static IEnumerable<ListViewElement> ListView(Gui gui, ListViewState state, GuiStyle style) => ListView(gui, state, null, style);

    /// <summary>The cells row by row. Without widths there is one column.</summary>
    public static IEnumerable<ListViewElement> ListView(Gui gui, ListViewState state, float[]? colWidths, GuiStyle style)
    {
        using var box = gui.Box(style, padding: 1);
        // ScrollPos is a property and cannot be passed by reference, so a local carries it in and
        // out.
        var offset = state.ScrollPos;
        using var view = gui.ScrollView(state.Id, ref offset);
        state.ScrollPos = offset;
        var whole = gui.Reserve(state.TotalRows * state.RowHeight + SpareHeight);
        var pass = ListViewShared.InternalListViewState.Of(state, gui.VisibleRect);
        colWidths ??= [whole.Width];
        // With rows of 16, a view 100 high that starts at 40 covers rows 2 to 8; a list of five
        // rows stops at row 4.
        for (var row = Math.Max(pass.InvisibleRows, 0); row <= Math.Min(pass.EndRow, state.TotalRows - 1); row++)
        {
            var corner = new Vector2(0, row * state.RowHeight);
            // The step adds the finished column's width before moving on: widths of 50 and 80 put
            // cells at 0 and 50.
            for (var column = 0; column < colWidths.Length; corner.X += colWidths[column++])
                yield return Visit(gui, pass, row, column, new(corner, corner + new Vector2(colWidths[column], state.RowHeight)));
        }
        ListViewShared.ListViewKeyboard(gui, pass, colWidths.Length);
    }

    private static ListViewElement Visit(Gui gui, ListViewShared.InternalListViewState pass, int row, int column, Area cell)
    {
        var isPressed = ListViewShared.HasMouseDown(gui, pass, cell);
        if (isPressed)
        {
            pass.State.Row = row;
            pass.State.Column = column;
            pass.State.ScrollPos = ListViewShared.ListViewScrollToRow(pass, row);
        }
        return new(row, column, cell, isPressed);
    }
}
