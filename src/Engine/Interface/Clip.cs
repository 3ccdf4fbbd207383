namespace Vantrel.Engine.Interface;

/// <summary>Cuts everything on and below its node off at the node's rectangle, for the eye and for taps.</summary>
public sealed class Clip : Component
{
    protected override void OnAttach() => Node.Rect();
}
