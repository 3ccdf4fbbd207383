namespace Vantrel.Game.Screens.PackItems;

/// <summary>Holds one render texture at a time.</summary>
public sealed class RenderTextureBuilder(int width, int height) : IDisposable
{
    public int Width => width;

    public int Height => height;

    public RenderTexture? Temporary { get; private set; }

    public RenderTexture Create() => Temporary = new(width, height);

    /// <summary>The graphics device forgets a texture by itself once nothing draws it.</summary>
    public void ReleaseTemporary() => Temporary = null;

    public void Dispose() => ReleaseTemporary();
}
