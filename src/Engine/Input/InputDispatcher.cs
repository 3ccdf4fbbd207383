namespace Vantrel.Engine.Input;

/// <summary>Works off the queued input once a frame and hands each event to its topmost taker.</summary>
internal sealed class InputDispatcher(Queue<InputEvent> events)
{
    private readonly PointerState _pointer = Pointer.State;

    // A control takes one click a frame. The counts that it shows follow a frame late, so a second click could spend what is gone.
    private readonly HashSet<object> _clickedThisFrame = [];

    private Press? _press;
    private IHoverHandler? _hovered;

    public void Run()
    {
        _pointer.PressedThisFrame = false;
        _clickedThisFrame.Clear();
        while (events.TryDequeue(out var next))
        {
            try
            {
                if (!IsSwallowed(next) || next.Kind == InputKind.Release)
                    Dispatch(next);
            }
            catch (Exception error)
            {
                Log.Exception(error);
            }
        }
    }

    private bool IsSwallowed(InputEvent next)
    {
        for (var i = _pointer.Interceptors.Count - 1; i >= 0; i--)
        {
            if (_pointer.Interceptors[i](next))
                return true;
        }
        return false;
    }

    private void Dispatch(InputEvent next)
    {
        switch (next.Kind)
        {
            case InputKind.Move: OnMove(next.Position); break;
            case InputKind.Press: OnPress(next.Position); break;
            case InputKind.Release: OnRelease(next.Position); break;
            case InputKind.Wheel: Handlers.Above<IWheelHandler>(Canvases.Hit(_pointer.Position)?.Node)?.OnWheel(next.Notches); break;
            case InputKind.Key when next.Key == Key.Escape: OnEscape(); break;
            case InputKind.Key: (Selection.Element as IKeyHandler)?.OnKey(next.Key); break;
            case InputKind.Text: (Selection.Element as IKeyHandler)?.OnText(next.Text); break;
        }
    }

    private void OnMove(Vector2 position)
    {
        _pointer.Position = position;
        _press?.MoveTo(position);

        var hovered = Handlers.Above<IHoverHandler>(Canvases.Hit(position)?.Node);
        if (hovered == _hovered)
            return;

        var left = _hovered;
        _hovered = hovered;
        Handlers.IfOn(left)?.OnExit();
        hovered?.OnEnter();
    }

    private void OnPress(Vector2 position)
    {
        // A window that lost the focus in mid-press never reports the release.
        EndPress()?.Cancel(position);
        OnMove(position);
        if (!Canvases.View.Contains(position))
            return;

        _pointer.IsDown = _pointer.PressedThisFrame = true;
        _press = new Press(position);
        _press.Begin();
    }

    private void OnRelease(Vector2 position)
    {
        OnMove(position);
        if (EndPress() is not { } press)
            return;

        var clicked = press.Finish(position);
        if (clicked is not null && _clickedThisFrame.Add(clicked))
            clicked.OnClick(press.At(position));

        // A button that closes its own dialog is deselected by that, and listeners would then mistake its click for one on the board.
        var lostSelection = press.SelectedSomething && Selection.Current is null;
        if (!lostSelection && Canvases.View.Contains(position))
            ClickAction.PerformAll();
    }

    private Press? EndPress()
    {
        var press = _press;
        _press = null;
        _pointer.IsDown = false;
        return press;
    }

    private void OnEscape()
    {
        if (Canvases.EscapeButton() is { } button and not { ComesUnasked: true, IsNew: true } && _clickedThisFrame.Add(button))
            button.Click();
    }
}
