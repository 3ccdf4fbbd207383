using Raylib_cs;

namespace Vantrel.Desktop.Rendering.Gpu;

/// <summary>The graphics device's copy of a mesh.</summary>
internal sealed unsafe class GpuMesh : IDisposable
{
    private readonly uint _array = Rlgl.LoadVertexArray();
    private readonly uint _vertices;
    private readonly uint _indices;
    private readonly int _indexCount;

    public GpuMesh(Mesh mesh)
    {
        var packed = Array.ConvertAll(mesh.Vertices, Pack);
        _indexCount = mesh.Triangles.Length;
        Rlgl.EnableVertexArray(_array);
        fixed (PackedVertex* vertices = packed)
            _vertices = Rlgl.LoadVertexBuffer(vertices, packed.Length * sizeof(PackedVertex), false);
        Gl.SetAttribute(0, 3, Rlgl.FLOAT, sizeof(PackedVertex), 0);
        Gl.SetAttribute(1, 4, Gl.SignedByte, sizeof(PackedVertex), 12);
        Gl.SetAttribute(2, 4, Rlgl.UNSIGNED_BYTE, sizeof(PackedVertex), 16);

        // The second half is room for a selection.
        fixed (ushort* indices = (ushort[])[.. mesh.Triangles, .. mesh.Triangles])
            _indices = Rlgl.LoadVertexBufferElement(indices, 2 * _indexCount * sizeof(ushort), true);
        Rlgl.DisableVertexArray();
    }

    private static PackedVertex Pack(Vertex vertex)
    {
        static uint Signed(float value) => (byte)(sbyte)MathF.Round(Math.Clamp(value, -1, 1) * sbyte.MaxValue);
        var normal = vertex.Normal;
        uint normalAndShade = Signed(normal.X) | Signed(normal.Y) << 8 | Signed(normal.Z) << 16 | Signed(vertex.Shade) << 24;
        return new(vertex.Position, normalAndShade, FlatVertex.Bytes(vertex.Color));
    }

    public void Draw()
    {
        Rlgl.EnableVertexArray(_array);
        Rlgl.DrawVertexArrayElements(0, _indexCount, null);
    }

    /// <summary>Draws other triangles over the same corners, no more than the mesh has.</summary>
    public void Draw(ReadOnlySpan<ushort> selection)
    {
        Rlgl.EnableVertexArray(_array);
        fixed (ushort* indices = selection)
            Rlgl.UpdateVertexBufferElements(_indices, indices, selection.Length * sizeof(ushort), _indexCount * sizeof(ushort));
        Rlgl.DrawVertexArrayElements(_indexCount, selection.Length, null);
    }

    public void Dispose()
    {
        Rlgl.UnloadVertexArray(_array);
        Rlgl.UnloadVertexBuffer(_vertices);
        Rlgl.UnloadVertexBuffer(_indices);
    }

    private readonly record struct PackedVertex(Vector3 Position, uint NormalAndShade, uint Color);
}
