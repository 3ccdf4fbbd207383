namespace Vantrel.Game.Debugging.Lists;

/// <summary>Selects the rows of a list by pointer and keys, and keeps the selected one in view.</summary>
public static class ListViewShared
{
    /// <summary>One pass over a list: its first and last visible row, and the height of what is seen.</summary>
    public sealed record InternalListViewState(ListViewState State, int InvisibleRows, int EndRow, int RectHeight)
    {
        public static InternalListViewState Of(ListViewState state, Area visible)
        {
            var height = MathF.Max(1, visible.Height);
            var first = (int)(visible.Min.Y / state.RowHeight);
            var count = (int)MathF.Ceiling((height + visible.Min.Y % state.RowHeight) / state.RowHeight);
            return new(state, first, first + count - 1, (int)height);
        }
    }

    /// <summary>Whether the cell was just pressed. A press also gives the list the keyboard focus.</summary>
    public static bool HasMouseDown(Gui gui, InternalListViewState pass, Area cell)
    {
        if (!gui.IsPressed($"{cell.Min}", cell))
            return false;
        gui.KeyboardControl = pass.State.Id;
        return true;
    }

    public static void ListViewKeyboard(Gui gui, InternalListViewState pass, int totalCols)
    {
        if (gui.Key is { } key && gui.KeyboardControl == pass.State.Id && pass.State.TotalRows > 0 && SendKey(pass, key, totalCols))
            gui.Key = null;
    }

    /// <summary>False for a key that means nothing to a list.</summary>
    public static bool SendKey(InternalListViewState pass, Key key, int totalCols)
    {
        var state = pass.State;
        int? row = key switch
        {
            Key.Up => state.Row - 1,
            Key.Down => state.Row + 1,
            Key.Left or Key.Right => state.Row,
            Key.Home => 0,
            Key.End => state.TotalRows - 1,
            Key.PageUp or Key.PageDown => DoLvPageUpDown(pass, state.Row, up: key == Key.PageUp),
            _ => null,
        };
        if (row is null)
            return false;
        state.Row = Math.Clamp(row.Value, 0, state.TotalRows - 1);
        state.Column = Math.Clamp(state.Column + key switch { Key.Left => -1, Key.Right => 1, _ => 0 }, 0, totalCols - 1);
        state.ScrollPos = ListViewScrollToRow(pass, state.Row);
        return true;
    }

    /// <summary>The row that lies a page away.</summary>
    public static int DoLvPageUpDown(InternalListViewState pass, int selectedRow, bool up) =>
        Math.Clamp(selectedRow + (up ? -1 : 1) * (pass.EndRow - pass.InvisibleRows), 0, pass.State.TotalRows - 1);

    public static Vector2 ListViewScrollToRow(InternalListViewState pass, int row) => ListViewScrollToRow(pass, pass.State.ScrollPos, row);

    public static Vector2 ListViewScrollToRow(InternalListViewState pass, Vector2 currPos, int row)
    {
        if (row > pass.InvisibleRows && row < pass.EndRow)
            return currPos;
        var height = pass.State.RowHeight;
        var wanted = row <= pass.InvisibleRows ? height * row : height * (row + 1) - pass.RectHeight;
        // Math.Clamp would throw here, because the upper limit is below 0 when the rows do not fill the list.
        return currPos with { Y = Math.Max(0, Math.Min(wanted, height * pass.State.TotalRows - pass.RectHeight)) };
    }
}
