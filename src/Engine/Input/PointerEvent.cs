namespace Vantrel.Engine.Input;

/// <summary>What an element learns about the pointer: where it is, where it went down and what was really hit there.</summary>
public readonly record struct PointerEvent(Vector2 Position, Vector2 PressPosition, Node Hit)
{
    /// <summary>The pointer in the units of the node's local position.</summary>
    public Vector2 PositionFor(Node node) => Canvases.ToLocal(node.Parent ?? node, Position);
}

/// <summary>Takes presses and clicks on its node, and on nodes below it that have no handler of their own.</summary>
public interface IPressHandler
{
    void OnPress(PointerEvent pointer);

    /// <summary>The press is over, with or without a click.</summary>
    void OnRelease(PointerEvent pointer);

    void OnClick(PointerEvent pointer);
}

public interface IDragHandler
{
    void OnBeginDrag(PointerEvent pointer);

    void OnDrag(PointerEvent pointer);

    void OnEndDrag(PointerEvent pointer);
}

public interface IHoverHandler
{
    void OnEnter();

    void OnExit();
}

public interface IWheelHandler
{
    void OnWheel(float notches);
}

/// <summary>Takes the keyboard while it is selected.</summary>
public interface IKeyHandler
{
    void OnKey(Key key);

    void OnText(string text);
}
