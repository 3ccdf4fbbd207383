/*
 * Shows the chosen text in its label and, on a click, builds the list of options as new nodes
 * under the canvas node. A full-size button behind the rows closes the list without a choice. A
 * click on a row closes it and sets Value, which goes through Limit and ShowValue before Changed
 * is raised. Disabling the control closes the list too.
 */
namespace Vantrel.Engine.Interface.Controls;

/// <summary>Chooses the index of a text from a list that opens below it, over everything else on its canvas.</summary>
public sealed class DropDown : ValueControl<int>
{
    private static readonly Color _rowColor = Color.Hex(0xFFFBEF);
    private static readonly Color _chosenColor = Color.Hex(0xFFE85C);

    private Node? _list;

    /// <summary>Shows the chosen text; the rows of the list take its size and style.</summary>
    public required Text Label { get; init; }

    public IReadOnlyList<string> Options
    {
        get;
        set
        {
            // The index is limited anew without raising Changed: index 4 becomes 2 when only three
            // options are left.
            field = value;
            SetSilently(Value);
        }
    } = [];

    /// <summary>
    /// Max comes last, so an empty list, whose upper end is -1, still gives 0.
    /// </summary>
    protected override int Limit(int index) => Math.Max(0, Math.Min(index, Options.Count - 1));

    /// <summary>
    /// Label is still null if an object initializer sets Options or Value first.
    /// </summary>
    protected override void ShowValue() => Label?.Value = Options.ElementAtOrDefault(Value) ?? "";

    protected override void OnClick(PointerEvent pointer)
    {
        _list = new Node("List", Canvas.Of(Node)!.Node);
        _list.Rect().Stretch();
        _list.Add(new Button { AnswersEscape = true }).Clicked.Bind(Close);

        var area = Rect.Local.Bounds(Canvases.ToScreen(Node));
        var top = Canvases.ToLocal(_list, area.At(new Vector2(0.5f, 0)));
        // Five rows of 60 need 300, but with 200 left down to the canvas's lower edge the window
        // gets 200 and scrolls.
        var rows = Scroller(top, Math.Min(Options.Count * Rect.Size.Y, top.Y - _list.Rect().Local.Min.Y));
        for (var i = 0; i < Options.Count; i++)
            AddRow(rows, i);
    }

    private Node Scroller(Vector2 top, float height)
    {
        var window = new Node("Window", _list);
        window.Rect().Size = Rect.Size with { Y = height };
        window.Rect().AnchoredPosition = top - new Vector2(0, height / 2);
        var rows = new Node("Rows", window);
        // ScrollView needs its content to hang from the top edge.
        rows.Rect().AnchorAt(rows.Rect().Pivot = new Vector2(0.5f, 1));
        rows.Add(new StackLayout { FitsContent = true });
        window.Add(new Clip());
        window.Add(new ScrollView { Content = rows.Rect() });
        return rows;
    }

    private void AddRow(Node rows, int index)
    {
        var row = new Node(Options[index], rows);
        row.Rect().Size = Rect.Size;
        row.Add(new Image { Color = index == Value ? _chosenColor : _rowColor });
        row.Add(new Text
        {
            Value = Options[index],
            FontSize = Label.FontSize,
            Style = Label.Style,
            Color = Label.Color,
            ShrinksToFit = true,
        });
        row.Add(new Button()).Clicked.Bind(() =>
        {
            Close();
            Value = index;
        });
    }

    private void Close() => _list?.Destroy();

    protected override void OnDisable()
    {
        Close();
        base.OnDisable();
    }
}
