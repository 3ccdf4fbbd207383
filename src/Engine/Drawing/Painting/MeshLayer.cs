namespace Vantrel.Engine.Drawing.Painting;

public enum MeshLayerKind
{
    /// <summary>The main camera's scene: its meshes shade each other, and most of them rest in most frames.</summary>
    Pile,

    /// <summary>Meshes without shadows, laid over what was drawn before.</summary>
    Loose,

    /// <summary>As loose, with a white line round them.</summary>
    Outlined,
}

/// <summary>One mesh with one surface, placed in the world.</summary>
public readonly record struct MeshDraw(MeshRenderer Renderer, Mesh Mesh, Surface Surface, Matrix4x4 World);

/// <summary>Meshes that are seen through one lens and hide each other, with depth of their own.</summary>
public sealed class MeshLayer
{
    public MeshLayerKind Kind { get; private set; }
    public Lens Lens { get; private set; }

    /// <summary>The texture that takes the picture; null for the screen.</summary>
    public RenderTexture? Target { get; private set; }

    public List<MeshDraw> Draws { get; } = [];

    internal void Reset(MeshLayerKind kind, Camera camera)
    {
        Kind = kind;
        Lens = camera.Lens;
        Target = camera.Target;
        Draws.Clear();
    }
}
