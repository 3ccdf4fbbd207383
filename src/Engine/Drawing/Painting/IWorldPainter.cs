namespace Vantrel.Engine.Drawing.Painting;

/// <summary>
/// Paints flat shapes that stand in the world, such as particles, once for each camera that draws the layer. They lie
/// over that camera's meshes without a depth test; those of the main camera also over the slot bar, but under collected items.
/// </summary>
public interface IWorldPainter
{
    Layer Layer { get; }

    void Paint(Brush brush, in Lens lens);
}
