using System.Globalization;

namespace Vantrel.Engine.Interface.Controls;

/// <summary>One line of typed text. It takes the keyboard while it is selected; Enter or a press elsewhere ends the editing.</summary>
public sealed class TextInput : Control, IKeyHandler
{
    private const float BlinkPeriod = 1;

    private string _value = "";
    private int _caret;
    private float _blinkTime;

    /// <summary>Shows the value. It is left-aligned.</summary>
    public required Text Label { get; init; }

    /// <summary>A thin bar below the label's node, anchored at its left edge.</summary>
    public Graphic? Caret { get; init; }

    /// <summary>Shown while the value is empty.</summary>
    public Graphic? Placeholder { get; init; }

    /// <summary>The most characters that can be typed.</summary>
    public int CharacterLimit { get; set; } = int.MaxValue;

    public GameEvent<string> Changed { get; } = new();

    public GameEvent<string> EditingEnded { get; } = new();

    /// <summary>Raised by Enter, after the editing has ended.</summary>
    public GameEvent<string> Submitted { get; } = new();

    public string Value { get => _value; set => Edit(value, value.Length); }

    public void Focus() => Select();

    protected override void OnEnable() => Show();

    protected override void OnUpdate()
    {
        _blinkTime = (_blinkTime + Clock.RealDelta) % BlinkPeriod;
        Caret?.Enabled = IsSelected && _blinkTime < BlinkPeriod / 2;
    }

    protected override void OnPress(PointerEvent pointer)
    {
        var x = Canvases.ToLocal(Label.Node, pointer.Position).X - Label.Rect.Local.Min.X;
        Edit(_value, Stops().MinBy(stop => Math.Abs(Label.WidthOf(_value[..stop]) - x)));
    }

    protected internal override void OnSelected() => Edit(_value, _value.Length);

    protected internal override void OnDeselected() => EditingEnded.Invoke(_value);

    void IKeyHandler.OnText(string text)
    {
        foreach (var character in text.EnumerateRunes())
        {
            if (IsUsable && !System.Text.Rune.IsControl(character) && _value.Length + character.Utf16SequenceLength <= CharacterLimit)
                Edit(_value.Insert(_caret, character.ToString()), _caret + character.Utf16SequenceLength);
        }
    }

    void IKeyHandler.OnKey(Key key)
    {
        if (!IsUsable)
            return;

        var before = Stops().LastOrDefault(stop => stop < _caret);
        var after = Stops().FirstOrDefault(stop => stop > _caret, _caret);
        switch (key)
        {
            case Key.Backspace: Edit(_value.Remove(before, _caret - before), before); break;
            case Key.Delete: Edit(_value.Remove(_caret, after - _caret), _caret); break;
            case Key.Left: Edit(_value, before); break;
            case Key.Right: Edit(_value, after); break;
            case Key.Home: Edit(_value, 0); break;
            case Key.End: Edit(_value, _value.Length); break;
            case Key.Enter: Submit(); break;
        }
    }

    private void Submit()
    {
        Selection.Clear();
        Submitted.Invoke(_value);
    }

    /// <summary>The places where the caret can stand: never inside what the eye takes for one character.</summary>
    private IEnumerable<int> Stops() => StringInfo.ParseCombiningCharacters(_value).Append(_value.Length);

    private void Edit(string value, int caret)
    {
        var changed = value != _value;
        _value = value;
        _caret = caret;
        _blinkTime = 0;
        Show();
        if (changed)
            Changed.Invoke(value);
    }

    private void Show()
    {
        if (!Node.Alive())
            return;

        Label.Value = _value;
        Placeholder?.Enabled = _value.Length == 0;
        Caret?.Rect.AnchoredPosition = Caret.Rect.AnchoredPosition with { X = Label.WidthOf(_value[.._caret]) };
    }
}
