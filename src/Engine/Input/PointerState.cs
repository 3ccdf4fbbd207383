/*
 * Mutable pointer state of one host, which InputDispatcher updates and the others reach through
 * Pointer.
 */
namespace Vantrel.Engine.Input;

internal sealed class PointerState
{
    public Vector2 Position { get; set; }

    public bool IsDown { get; set; }

    public bool PressedThisFrame { get; set; }

    public StrayClickGuard StrayClicks { get; } = new();

    public List<Func<InputEvent, bool>> Interceptors { get; } = [];
}
