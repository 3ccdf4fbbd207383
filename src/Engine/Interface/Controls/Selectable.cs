namespace Vantrel.Engine.Interface.Controls;

/// <summary>An element that is selected by a press on it or below it, which keeps that tap from the board.</summary>
public abstract class Selectable : Element
{
    protected Selectable() => CatchesTaps = true;

    public bool IsSelected => Selection.Element == this;

    public void Select() => Selection.Select(IsActiveAndEnabled ? this : null);

    protected internal virtual void OnSelected()
    {
    }

    protected internal virtual void OnDeselected()
    {
    }

    protected override void OnDisable()
    {
        if (IsSelected)
            Selection.Clear();
    }
}
