namespace Vantrel.Engine.Interface.Handling;

/// <summary>Takes presses and clicks on its node, and on nodes below it that have no handler of their own.</summary>
public interface IPressHandler
{
    void OnPress(PointerEvent pointer);

    /// <summary>The press is over, with or without a click.</summary>
    void OnRelease(PointerEvent pointer);

    void OnClick(PointerEvent pointer);
}
