/*
 * Names the keys passed to IKeyHandler.OnKey; text arrives separately, through OnText.
 */
namespace Vantrel.Engine.Interface.Handling;

public enum Key
{
    Escape,
    Enter,
    Backspace,
    Delete,
    Left,
    Right,
    Up,
    Down,
    Home,
    End,
    PageUp,
    PageDown,
    Tab,
}
