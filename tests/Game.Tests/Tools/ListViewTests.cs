/*
 * Draws a list of fixed-height rows in a headless window and records which rows the list view
 * hands out. Show sets the row count and draws a first frame; the tests then scroll or press keys,
 * step the host and compare the rows, selection and offset.
 */
using Vantrel.Game.Debugging.Pages;

namespace Vantrel.Game.Tests.Tools;

public sealed class ListViewTests : IDisposable
{
    private readonly Host _host = Host.Headless();
    private readonly ListViewState _list = new();
    private readonly List<int> _rows = [];

    public void Dispose() => _host.Dispose();

    /// <summary>Rows of 20 in a view of 300.</summary>
    private void Show(int rows)
    {
        _list.Init(rows, 20);
        _ = new Gui(gui => gui.Window(1, new(0, 0, 200, 400), null, new() { IsFlat = true }, DrawList));
        _host.Step();
    }

    private void DrawList(Gui gui)
    {
        // Cleared on each draw, so only the latest pass is compared.
        _rows.Clear();
        foreach (var cell in ListViewGUI.ListView(gui, _list, new GuiStyle { Height = 302 }))
        {
            _rows.Add(cell.Row);
            gui.Label(cell.Position, $"row {cell.Row}", GuiStyle.Default);
        }
    }

    /// <summary>
    /// An offset of 20,000 starts at row 1000 and shows 300 / 20 = 15 rows; ten more cut a row at
    /// both ends, giving 16. Three rows need no scrolling, so the offset of 500 is pulled back to
    /// 0.
    /// </summary>
    [Theory]
    [InlineData(10_000, 20_000, 1000, 15)]
    [InlineData(10_000, 20_010, 1000, 16)]
    [InlineData(3, 500, 0, 3)]
    [InlineData(0, 0, 0, 0)]
    public void Only_visible_rows_are_handed_out(int rows, float offset, int first, int count)
    {
        Show(rows);
        _list.ScrollPos = new(0, offset);
        _host.Step();
        Assert.Equal(Enumerable.Range(first, count), _rows);
        Assert.Empty(Log.Errors);
    }

    /// <summary>
    /// A page is 14 rows: 2 + 14 = 16, whose lower edge at 340 needs an offset of 340 - 300 = 40.
    /// End gives 50 * 20 - 300 = 700. Row 35 starts exactly there, so PageUp does not scroll.
    /// </summary>
    [Theory]
    [InlineData(50, 3, 0, Key.Down)]
    [InlineData(50, 0, 0, Key.Up, Key.Up, Key.Up)]
    [InlineData(50, 16, 40, Key.PageDown)]
    [InlineData(50, 49, 700, Key.End, Key.Down)]
    [InlineData(50, 35, 700, Key.End, Key.PageUp)]
    [InlineData(50, 0, 0, Key.End, Key.Home)]
    [InlineData(5, 0, 0, Key.End, Key.Home)]
    public void Keys_move_the_pressed_row_and_keep_it_in_view(int rows, int selected, float offset, params Key[] keys)
    {
        Show(rows);
        // The press selects row 2, from which the keys then move.
        HeadlessGui.Current.Press("row 2");
        _host.Step();
        Array.ForEach(keys, InputQueue.Current.PressKey);
        _host.Step(0.1);
        Assert.Equal((selected, offset), (_list.Row, _list.ScrollPos.Y));
        Assert.Empty(Log.Errors);
    }
}
