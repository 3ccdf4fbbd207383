/*
 * Moves each side of an area outwards; y points up, so Bottom lowers Min.
 */
namespace Vantrel.Engine.Interface.Geometry;

public static class EdgesExtensions
{
    public static Area Grown(this Area area, Edges by) =>
        new(area.Min - new Vector2(by.Left, by.Bottom), area.Max + new Vector2(by.Right, by.Top));
}
