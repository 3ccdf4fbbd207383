namespace Vantrel.Engine.Interface.Geometry;

public static class RectExtensions
{
    /// <summary>The node's rectangle, which is added if it has none.</summary>
    public static Rect Rect(this Node node) => node.Get<Rect>() ?? node.Add(new Rect());
}
