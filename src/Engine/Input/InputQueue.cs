namespace Vantrel.Engine.Input;

/// <summary>
/// The one way in for pointer and keyboard. The window queues what the player does, a test or a tool queues the same
/// events, and the next frame handles them. Positions are screen points: pixels of the view, y up.
/// </summary>
public sealed class InputQueue
{
    private static readonly HostLocal<InputQueue> _current = new(() => new InputQueue());

    private readonly Queue<InputEvent> _events = [];

    private InputQueue()
    {
        var dispatcher = new InputDispatcher(_events);
        FrameLoop.Add(FrameStep.Pointer, dispatcher.Run);
    }

    public static InputQueue Current => _current.Value;

    public void Move(Vector2 position) => Add(new InputEvent(InputKind.Move, position));

    public void Press(Vector2 position) => Add(new InputEvent(InputKind.Press, position));

    public void Release(Vector2 position) => Add(new InputEvent(InputKind.Release, position));

    public void Tap(Vector2 position)
    {
        Press(position);
        Release(position);
    }

    /// <summary>Turns the wheel; notches away from the player are positive and scroll up.</summary>
    public void Wheel(float notches) => Add(new InputEvent(InputKind.Wheel, Notches: notches));

    public void PressKey(Key key) => Add(new InputEvent(InputKind.Key, Key: key));

    public void Type(string text) => Add(new InputEvent(InputKind.Text, Text: text));

    private void Add(InputEvent happened) => _events.Enqueue(happened);
}
