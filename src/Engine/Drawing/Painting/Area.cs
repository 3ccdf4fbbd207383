namespace Vantrel.Engine.Drawing.Painting;

/// <summary>An upright rectangle, from its least to its greatest corner.</summary>
public readonly record struct Area(Vector2 Min, Vector2 Max)
{
    public Area(float minX, float minY, float maxX, float maxY) : this(new(minX, minY), new(maxX, maxY))
    {
    }

    /// <summary>The whole of a texture.</summary>
    public static Area Unit => new(Vector2.Zero, Vector2.One);

    public Vector2 Size => Max - Min;
    public Vector2 Center => (Min + Max) / 2;
    public float Width => Max.X - Min.X;
    public float Height => Max.Y - Min.Y;
    public bool IsEmpty => !(Max.X > Min.X && Max.Y > Min.Y);

    public static Area Around(Vector2 center, Vector2 size) => new(center - size / 2, center + size / 2);

    /// <summary>The point at a share of the width and the height.</summary>
    public Vector2 At(Vector2 share) => Min + Size * share;

    public bool Contains(Vector2 point) => point.X >= Min.X && point.X <= Max.X && point.Y >= Min.Y && point.Y <= Max.Y;

    public Area Intersect(Area other) => new(Vector2.Max(Min, other.Min), Vector2.Min(Max, other.Max));

    public Area Join(Area other) => new(Vector2.Min(Min, other.Min), Vector2.Max(Max, other.Max));

    public bool Overlaps(Area other) => !Intersect(other).IsEmpty;

    public Area Grown(float margin) => new(Min - new Vector2(margin), Max + new Vector2(margin));

    public Area Moved(Vector2 offset) => new(Min + offset, Max + offset);

    /// <summary>The smallest area that holds this one after the transformation.</summary>
    public Area Bounds(in Matrix3x2 transformation)
    {
        var half = Size / 2;
        var reach = Vector2.Abs(half.X * transformation.X) + Vector2.Abs(half.Y * transformation.Y);
        return Around(Vector2.Transform(Center, transformation), 2 * reach);
    }
}
