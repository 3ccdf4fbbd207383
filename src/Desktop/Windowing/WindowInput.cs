using Raylib_cs;

namespace Vantrel.Desktop.Windowing;

/// <summary>Puts what the hand does with mouse and keyboard into the game's input queue.</summary>
internal sealed class WindowInput(GameWindow window)
{
    private static readonly (KeyboardKey Pressed, Key Meant)[] _keys =
    [
        (KeyboardKey.Escape, Key.Escape), (KeyboardKey.Enter, Key.Enter), (KeyboardKey.KpEnter, Key.Enter), (KeyboardKey.Tab, Key.Tab),
        (KeyboardKey.Backspace, Key.Backspace), (KeyboardKey.Delete, Key.Delete),
        (KeyboardKey.Left, Key.Left), (KeyboardKey.Right, Key.Right), (KeyboardKey.Up, Key.Up), (KeyboardKey.Down, Key.Down),
        (KeyboardKey.Home, Key.Home), (KeyboardKey.End, Key.End), (KeyboardKey.PageUp, Key.PageUp), (KeyboardKey.PageDown, Key.PageDown),
    ];

    private readonly X11Buttons? _buttons = X11Buttons.TryAttach();
    private Vector2 _position;
    private bool _isDown;

    /// <summary>Each poll empties the library's queues, so everything is collected each time.</summary>
    public void Poll()
    {
        foreach (var change in _buttons is null ? [] : _buttons.Peek())
            SetPointer(change.Place, change.IsDown);
        window.PollEvents();
        SetPointer(Raylib.GetMousePosition(), Raylib.IsMouseButtonDown(MouseButton.Left));
        if (Raylib.GetMouseWheelMoveV().Y is var notches and not 0)
            InputQueue.Current.Wheel(notches);
        for (int letter = Raylib.GetCharPressed(); letter != 0; letter = Raylib.GetCharPressed())
            InputQueue.Current.Type(char.ConvertFromUtf32(letter));
        CollectKeys();
    }

    private void SetPointer(Vector2 place, bool isDown)
    {
        var position = window.ToScreenPoint(place);
        if (position != _position)
            InputQueue.Current.Move(position);
        if (isDown && !_isDown)
            InputQueue.Current.Press(position);
        else if (!isDown && _isDown)
            InputQueue.Current.Release(position);
        (_position, _isDown) = (position, isDown);
    }

    private static void CollectKeys()
    {
        for (int code = Raylib.GetKeyPressed(); code != 0; code = Raylib.GetKeyPressed())
        {
            foreach (var (pressed, meant) in _keys)
            {
                if ((int)pressed == code)
                    InputQueue.Current.PressKey(meant);
            }
        }

        // A held key goes on deleting or scrolling, but must not close one dialog after the other.
        foreach (var (pressed, meant) in _keys)
        {
            if (meant is not (Key.Escape or Key.Enter) && Raylib.IsKeyPressedRepeat(pressed))
                InputQueue.Current.PressKey(meant);
        }
    }
}
