using System.Runtime.InteropServices;

namespace Vantrel.Engine.Drawing.Painting;

/// <summary>
/// A corner as the graphics device takes it. Tint and fill are four bytes each, red lowest; the tint is multiplied by its alpha.
/// </summary>
public readonly record struct FlatVertex(Vector2 Position, Vector2 Uv, uint Tint, uint Fill)
{
    public static uint Bytes(Vector4 color)
    {
        var scaled = Vector4.Clamp(color, Vector4.Zero, Vector4.One) * 255 + new Vector4(0.5f);
        return (uint)scaled.X | (uint)scaled.Y << 8 | (uint)scaled.Z << 16 | (uint)scaled.W << 24;
    }
}

/// <summary>A run of flat triangles with one texture and one clip.</summary>
public readonly record struct Batch(Texture Texture, Area Clip, int FirstVertex, int VertexCount);

/// <summary>One step of a frame: a layer of meshes or, where that is null, a batch.</summary>
public readonly record struct DrawStep(MeshLayer? Layer, Batch Batch);

/// <summary>Everything that one frame shows, back to front. It is reused, so it holds only until the next frame.</summary>
public sealed class DrawList
{
    private readonly List<DrawStep> _steps = [];
    private readonly List<FlatVertex> _vertices = [];

    /// <summary>The size of the view in pixels.</summary>
    public Vector2 Size { get; private set; }

    public Lighting Lighting { get; internal set; }
    public ReadOnlySpan<DrawStep> Steps => CollectionsMarshal.AsSpan(_steps);
    public ReadOnlySpan<FlatVertex> Vertices => CollectionsMarshal.AsSpan(_vertices);

    public void Reset(Vector2 size)
    {
        Size = size;
        _steps.Clear();
        _vertices.Clear();
    }

    internal void Add(MeshLayer layer)
    {
        if (layer.Draws.Count > 0 || layer.Target is not null)
            _steps.Add(new(layer, default));
    }

    internal void AddTriangle(Texture texture, Area clip, in FlatVertex a, in FlatVertex b, in FlatVertex c)
    {
        if (Steps is [.., { Layer: null, Batch: var last }] && last.Texture == texture && last.Clip == clip)
            _steps[^1] = new(null, last with { VertexCount = last.VertexCount + 3 });
        else
            _steps.Add(new(null, new(texture, clip, _vertices.Count, 3)));
        _vertices.Add(a);
        _vertices.Add(b);
        _vertices.Add(c);
    }
}
