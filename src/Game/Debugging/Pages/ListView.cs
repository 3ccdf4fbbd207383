namespace Vantrel.Game.Debugging.Pages;

/// <summary>A list that takes the room of all its rows but hands out only the visible cells, so its length costs nothing.</summary>
public static class ListViewGUI
{
    private const int SpareHeight = 3;

    public static IEnumerable<ListViewElement> ListView(Gui gui, ListViewState state, GuiStyle style) => ListView(gui, state, null, style);

    /// <summary>The cells row by row. Without widths there is one column.</summary>
    public static IEnumerable<ListViewElement> ListView(Gui gui, ListViewState state, float[]? colWidths, GuiStyle style)
    {
        using var box = gui.Box(style, padding: 1);
        var offset = state.ScrollPos;
        using var view = gui.ScrollView(state.Id, ref offset);
        state.ScrollPos = offset;
        var whole = gui.Reserve(state.TotalRows * state.RowHeight + SpareHeight);
        var pass = ListViewShared.InternalListViewState.Of(state, gui.VisibleRect);
        colWidths ??= [whole.Width];
        for (var row = Math.Max(pass.InvisibleRows, 0); row <= Math.Min(pass.EndRow, state.TotalRows - 1); row++)
        {
            var corner = new Vector2(0, row * state.RowHeight);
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

/// <summary>What the owner of a list keeps from pass to pass.</summary>
public sealed class ListViewState
{
    /// <summary>The selected row; -1 for none.</summary>
    public int Row { get; set; } = -1;

    public int Column { get; set; }

    public Vector2 ScrollPos { get; set; }

    public int TotalRows { get; set; }

    public int RowHeight { get; set; } = 16;

    /// <summary>Tells the list from others in its window.</summary>
    public string Id { get; init; } = "ListView";

    public void Init(int rows, int itemHeight)
    {
        Row = -1;
        Column = 0;
        ScrollPos = Vector2.Zero;
        TotalRows = rows;
        RowHeight = itemHeight;
    }
}

/// <summary>A visible cell, for the list's owner to draw. It is pressed in the pass in which the pointer goes down on it.</summary>
public readonly record struct ListViewElement(int Row, int Column, Area Position, bool IsPressed);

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
