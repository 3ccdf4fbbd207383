namespace Vantrel.Engine.Interface.Controls;

/// <summary>
/// Reports presses and clicks on its rectangle and on children without a handler of their own. It is not selected by them.
/// Nothing in the game uses it.
/// </summary>
public class TapArea : Element, IPressHandler, IHoverHandler
{
    public TapArea() => CatchesTaps = true;

    public GameEvent<PointerEvent> Pressed { get; } = new();

    public GameEvent<PointerEvent> Released { get; } = new();

    public GameEvent<PointerEvent> Clicked { get; } = new();

    public GameEvent Entered { get; } = new();

    public GameEvent Exited { get; } = new();

    void IPressHandler.OnPress(PointerEvent pointer) => Pressed.Invoke(pointer);

    void IPressHandler.OnRelease(PointerEvent pointer) => Released.Invoke(pointer);

    void IPressHandler.OnClick(PointerEvent pointer) => Clicked.Invoke(pointer);

    void IHoverHandler.OnEnter() => Entered.Invoke();

    void IHoverHandler.OnExit() => Exited.Invoke();
}
