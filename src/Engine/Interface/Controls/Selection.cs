namespace Vantrel.Engine.Interface.Controls;

/// <summary>The element on which the pointer last went down. While there is one, the board takes no taps.</summary>
public static class Selection
{
    private static readonly HostLocal<Selectable?> _selected = new(() => null);

    public static Node? Current => Element?.Node;

    internal static Selectable? Element => _selected.Value;

    public static void Clear() => Select(null);

    internal static void Select(Selectable? element)
    {
        var previous = _selected.Value;
        if (previous == element)
            return;

        _selected.Value = element;
        previous?.OnDeselected();
        element?.OnSelected();
    }
}
