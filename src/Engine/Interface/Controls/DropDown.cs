namespace Vantrel.Engine.Interface.Controls;

/// <summary>Chooses one of several texts from a list that opens below it, over everything else on its canvas.</summary>
public sealed class DropDown : Control
{
    private static readonly Color _rowColor = Color.Hex(0xFFFBEF);
    private static readonly Color _chosenColor = Color.Hex(0xFFE85C);

    private int _value;
    private Node? _list;

    /// <summary>Shows the chosen text; the rows of the list take its size and style.</summary>
    public required Text Label { get; init; }

    public IReadOnlyList<string> Options
    {
        get;
        set
        {
            field = value;
            SetSilently(_value);
        }
    } = [];

    public GameEvent<int> Changed { get; } = new();

    /// <summary>The index of the chosen option.</summary>
    public int Value
    {
        get => _value;
        set
        {
            var before = _value;
            SetSilently(value);
            if (_value != before)
                Changed.Invoke(_value);
        }
    }

    public void SetSilently(int index)
    {
        _value = Math.Max(0, Math.Min(index, Options.Count - 1));
        Label?.Value = Options.ElementAtOrDefault(_value) ?? "";
    }

    protected override void OnClick(PointerEvent pointer)
    {
        _list = new Node("List", Canvas.Of(Node)!.Node);
        _list.Rect().Stretch();
        _list.Add(new Button { AnswersEscape = true }).Clicked.Bind(Close);

        var area = Rect.Local.Bounds(Canvases.ToScreen(Node));
        var top = Canvases.ToLocal(_list, area.At(new Vector2(0.5f, 0)));
        var rows = Scroller(top, Math.Min(Options.Count * Rect.Size.Y, top.Y - _list.Rect().Local.Min.Y));
        for (var i = 0; i < Options.Count; i++)
            AddRow(rows, i);
    }

    private Node Scroller(Vector2 top, float height)
    {
        var window = new Node("Window", _list);
        (window.Rect().Size, window.Rect().AnchoredPosition) = (Rect.Size with { Y = height }, top - new Vector2(0, height / 2));
        var rows = new Node("Rows", window);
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
        row.Add(new Image { Color = index == _value ? _chosenColor : _rowColor });
        row.Add(new Text { Value = Options[index], FontSize = Label.FontSize, Style = Label.Style, Color = Label.Color, ShrinksToFit = true });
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
