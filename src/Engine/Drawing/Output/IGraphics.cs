namespace Vantrel.Engine.Drawing.Output;

/// <summary>
/// The device that shows frames. A host without a window has none; a test asks <see cref="Scenery.Compose"/> what would be seen.
/// </summary>
public interface IGraphics
{
    /// <summary>False while nothing can be seen, as in a minimised window; no frame is composed then.</summary>
    bool IsShowing { get; }

    void Draw(DrawList frame);

    Texture Read(RenderTexture texture);
}
