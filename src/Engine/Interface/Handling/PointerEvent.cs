namespace Vantrel.Engine.Interface.Handling;

/// <summary>What an element learns about the pointer: where it is, where it went down and what was really hit there.</summary>
public readonly record struct PointerEvent(Vector2 Position, Vector2 PressPosition, Node Hit)
{
    /// <summary>The pointer in the units of the node's local position.</summary>
    public Vector2 PositionFor(Node node) => Canvases.ToLocal(node.Parent ?? node, Position);
}
