/*
 * Finds its targets from the node under the start point, then follows the pointer for
 * InputDispatcher. Begin comes first, MoveTo may follow many times, and either Finish or Cancel
 * ends it. A drag rules out a click, because starting one releases and forgets the pressed
 * handler.
 */
namespace Vantrel.Engine.Input;

/// <summary>One press from pointer down to pointer up, which ends as a click, a drag or nothing.</summary>
internal sealed class Press(Vector2 start)
{
    private const float DragThresholdUnits = 20;

    private readonly Node? _hit = Canvases.Hit(start)?.Node;

    private IPressHandler? _pressed;
    private IDragHandler? _draggable;
    private bool _isDragging;
    private bool _isStray;

    public bool SelectedSomething { get; private set; }

    public PointerEvent At(Vector2 position) => new(position, start, _hit!);

    public void Begin()
    {
        var selected = Handlers.Above<Selectable>(_hit) ?? Canvases.Hit(start, blockersOnly: true) as Selectable;
        SelectedSomething = selected is not null;
        Selection.Select(selected);
        _draggable = Handlers.Above<IDragHandler>(_hit);
        // Asked before Stop, since a scroll view that is still gliding makes the press stray.
        _isStray = Pointer.IsStrayClick(_hit, start);
        Handlers.Above<ScrollView>(_hit)?.Stop();
        _pressed = _isStray ? null : Handlers.Above<IPressHandler>(_hit);
        _pressed?.OnPress(At(start));
    }

    public void MoveTo(Vector2 position)
    {
        if (Handlers.IfOn(_draggable) is not { } dragged)
            return;

        // At a view width of 540 pixels a unit is half a pixel, so the drag starts beyond 10
        // pixels.
        if (!_isDragging && Vector2.Distance(start, position) > DragThresholdUnits * CanvasMetrics.Current.PixelsPerUnit)
        {
            _isDragging = true;
            Release(position);
            dragged.OnBeginDrag(At(position));
        }
        if (_isDragging)
            dragged.OnDrag(At(position));
    }

    /// <summary>Ends the press. Returns the handler that was clicked: the one that was pressed, if the pointer is still on it.</summary>
    public IPressHandler? Finish(Vector2 position)
    {
        var under = Handlers.Above<IPressHandler>(Canvases.Hit(position)?.Node);
        // Compared before Cancel clears _pressed. A stray press left it null, so it yields no
        // click.
        var clicked = under == _pressed ? under : null;

        if (!_isDragging)
            Pointer.State.StrayClicks.NoteClick(clicked, position, wasRefused: _isStray);
        Cancel(position);
        return clicked;
    }

    public void Cancel(Vector2 position)
    {
        Release(position);
        if (_isDragging)
            Handlers.IfOn(_draggable)?.OnEndDrag(At(position));
    }

    private void Release(Vector2 position)
    {
        Handlers.IfOn(_pressed)?.OnRelease(At(position));
        // Forgotten here, so that Finish or Cancel after a drag does not send OnRelease twice.
        _pressed = null;
    }
}
