namespace Vantrel.Engine.Drawing.Output;

/// <summary>The device that shows a frame.</summary>
public interface IGraphics
{
    void Draw(DrawList frame);
}

/// <summary>Stands in where there is no window. It shows nothing; a test asks <see cref="Scenery.Compose"/> what would be seen.</summary>
public sealed class NoGraphics : IGraphics
{
    public void Draw(DrawList frame)
    {
    }
}
