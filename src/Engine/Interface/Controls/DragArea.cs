namespace Vantrel.Engine.Interface.Controls;

/// <summary>Reports drags that begin on its node or below it. A press that turns into a drag is no click.</summary>
public sealed class DragArea : Element, IDragHandler
{
    public DragArea() => CatchesTaps = true;

    public GameEvent<PointerEvent> Began { get; } = new();

    public GameEvent<PointerEvent> Dragged { get; } = new();

    public GameEvent<PointerEvent> Ended { get; } = new();

    void IDragHandler.OnBeginDrag(PointerEvent pointer) => Began.Invoke(pointer);

    void IDragHandler.OnDrag(PointerEvent pointer) => Dragged.Invoke(pointer);

    void IDragHandler.OnEndDrag(PointerEvent pointer) => Ended.Invoke(pointer);
}
