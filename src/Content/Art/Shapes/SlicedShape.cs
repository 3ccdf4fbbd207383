namespace Vantrel.Content.Art.Shapes;

/// <summary>A part that is painted at whatever size it is given. A wide one is painted narrow and stretched between its ends.</summary>
public abstract record SlicedShape : Sprite
{
    public override float EndWidth(Vector2 size) => Ends(size.Y) is var ends && size.X > 2 * ends + 16 ? ends : 0;

    /// <summary>How far in from each side the shape still differs from its middle.</summary>
    protected abstract float Ends(float height);
}
