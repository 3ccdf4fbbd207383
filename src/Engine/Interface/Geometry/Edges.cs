/*
 * Holds four side distances; Total sums them per axis, which is the size that a padding or margin
 * takes away.
 */
namespace Vantrel.Engine.Interface.Geometry;

/// <summary>A distance on each side of a rectangle.</summary>
public readonly record struct Edges(float Left, float Top, float Right, float Bottom)
{
    public Edges(float all) : this(all, all, all, all)
    {
    }

    public Vector2 Total => new(Left + Right, Top + Bottom);

    public static Edges operator +(Edges a, Edges b) => new(a.Left + b.Left, a.Top + b.Top, a.Right + b.Right, a.Bottom + b.Bottom);
}
