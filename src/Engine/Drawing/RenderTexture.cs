namespace Vantrel.Engine.Drawing;

/// <summary>
/// A texture that a camera draws into, on a clear ground and with depth of its own. Its pixels live on the graphics device alone, which
/// forgets them some seconds after they were last drawn, shown or read.
/// </summary>
public sealed class RenderTexture(int width, int height) : Texture(width, height, [])
{
    /// <summary>A copy of what was last drawn, as fine as the device drew it. Without a device it is clear.</summary>
    public override Texture Readable() => Devices.Find<IGraphics>()?.Read(this) ?? new Texture(Width, Height);
}
