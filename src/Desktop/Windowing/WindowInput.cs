using SDL;

namespace Vantrel.Desktop.Windowing;

/// <summary>Puts every mouse and keyboard event into the game's input queue, in order and with its own position.</summary>
internal sealed class WindowInput(GameWindow window)
{
    private static readonly Vector2 _besideTheView = new(-1, -1);

    private bool _isHeld;

    /// <summary>Where a held pointer is since the window has moved below it. SDL learns of that only when the pointer moves.</summary>
    private Vector2? _placeInMovedWindow;

    /// <summary>Whether the player has clicked since the window lost the focus. Without a window manager no click brings it back.</summary>
    public bool IsClickedBack { get; private set; }

    private static InputQueue Queue => InputQueue.Current;

    public void Handle(in SDL_Event happened)
    {
        switch (happened.Type)
        {
            case SDL_EventType.SDL_EVENT_MOUSE_MOTION: OnMotion(happened.motion); break;
            case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_DOWN or SDL_EventType.SDL_EVENT_MOUSE_BUTTON_UP: OnButton(happened.button); break;
            case SDL_EventType.SDL_EVENT_MOUSE_WHEEL when happened.wheel.y != 0: Queue.Wheel(happened.wheel.y); break;
            case SDL_EventType.SDL_EVENT_KEY_DOWN: OnKey(happened.key); break;
            case SDL_EventType.SDL_EVENT_TEXT_INPUT: Queue.Type(happened.text.GetText() ?? ""); break;
            case SDL_EventType.SDL_EVENT_WINDOW_MOVED or SDL_EventType.SDL_EVENT_WINDOW_PIXEL_SIZE_CHANGED when _isHeld:
                Queue.Move((_placeInMovedWindow = window.PointerPlace).Value);
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_FOCUS_LOST: IsClickedBack = false; break;
            case SDL_EventType.SDL_EVENT_QUIT: App.Quit(); break;
        }
    }

    /// <summary>Under X11 a window that is minimised in mid-press never hears of the release. That press ends without a click.</summary>
    public void EndForsakenPress()
    {
        if (!_isHeld || window.HasFocus || Sdl.IsLeftButtonDown)
            return;
        _isHeld = false;
        _placeInMovedWindow = null;
        Queue.Tap(_besideTheView);
    }

    private void OnMotion(SDL_MouseMotionEvent motion)
    {
        _placeInMovedWindow = null;
        Queue.Move(window.ToScreenPoint(motion.x, motion.y));
    }

    private void OnButton(SDL_MouseButtonEvent change)
    {
        // From macOS 14 on SDL also tells of clicks beside the window, such as in the Dock, and of no window then.
        var isBeside = change.windowID == 0 && !_isHeld;
        if (change.Button != SDLButton.SDL_BUTTON_LEFT || isBeside)
            return;
        IsClickedBack |= change.down;
        var position = _placeInMovedWindow ?? window.ToScreenPoint(change.x, change.y);
        _placeInMovedWindow = null;
        if (change.down)
            Queue.Press(position);
        else if (_isHeld)
            Queue.Release(position);
        else
            Queue.Tap(position); // SDL has missed a release, so it took the button for held and left out this click's press.
        _isHeld = change.down;
    }

    private static void OnKey(SDL_KeyboardEvent stroke)
    {
        if (IsPaste(stroke))
            Queue.Type(Machine.Clipboard.Text);

        // A held key goes on deleting or scrolling, but must not close one dialog after the other.
        if (MeaningOf(stroke.key) is { } key && !(stroke.repeat && key is Key.Escape or Key.Enter))
            Queue.PressKey(key);
    }

    /// <summary>With AltGr the letter may type a sign of its own, and on some systems that key counts as Ctrl and Alt.</summary>
    private static bool IsPaste(SDL_KeyboardEvent stroke)
    {
        var command = OperatingSystem.IsMacOS() ? SDL_Keymod.SDL_KMOD_GUI : SDL_Keymod.SDL_KMOD_CTRL;
        return stroke.key switch
        {
            SDL_Keycode.SDLK_V => (stroke.mod & command) != 0 && (stroke.mod & (SDL_Keymod.SDL_KMOD_ALT | SDL_Keymod.SDL_KMOD_MODE)) == 0,
            SDL_Keycode.SDLK_INSERT => (stroke.mod & SDL_Keymod.SDL_KMOD_SHIFT) != 0,
            _ => false,
        };
    }

    private static Key? MeaningOf(SDL_Keycode code) => code switch
    {
        SDL_Keycode.SDLK_ESCAPE => Key.Escape,
        SDL_Keycode.SDLK_RETURN or SDL_Keycode.SDLK_KP_ENTER => Key.Enter,
        SDL_Keycode.SDLK_TAB => Key.Tab,
        SDL_Keycode.SDLK_BACKSPACE => Key.Backspace,
        SDL_Keycode.SDLK_DELETE => Key.Delete,
        SDL_Keycode.SDLK_LEFT => Key.Left,
        SDL_Keycode.SDLK_RIGHT => Key.Right,
        SDL_Keycode.SDLK_UP => Key.Up,
        SDL_Keycode.SDLK_DOWN => Key.Down,
        SDL_Keycode.SDLK_HOME => Key.Home,
        SDL_Keycode.SDLK_END => Key.End,
        SDL_Keycode.SDLK_PAGEUP => Key.PageUp,
        SDL_Keycode.SDLK_PAGEDOWN => Key.PageDown,
        _ => null,
    };
}
