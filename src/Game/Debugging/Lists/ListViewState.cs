namespace Vantrel.Game.Debugging.Lists;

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
