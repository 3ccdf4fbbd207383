/*
 * Reports a drag in three stages, each with a PointerEvent whose PositionFor converts into a
 * node's units.
 */
namespace Vantrel.Engine.Interface.Handling;

public interface IDragHandler
{
    void OnBeginDrag(PointerEvent pointer);

    void OnDrag(PointerEvent pointer);

    void OnEndDrag(PointerEvent pointer);
}
