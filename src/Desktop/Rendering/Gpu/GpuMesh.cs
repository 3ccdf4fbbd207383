/*
 * Holds a mesh as packed vertices and 16-bit indices in device memory. The constructor packs and
 * uploads everything once, so later changes to the mesh do not reach the copy. One Draw takes the
 * first half of the index buffer, which stays as uploaded; the other writes its selection into the
 * second half and draws from there, replacing the selection before it.
 */
using Silk.NET.OpenGL;

namespace Vantrel.Desktop.Rendering.Gpu;

/// <summary>The graphics device's copy of a mesh.</summary>
internal sealed unsafe class GpuMesh : IDisposable
{
    private const BufferTargetARB Corners = BufferTargetARB.ArrayBuffer;
    private const BufferTargetARB Indices = BufferTargetARB.ElementArrayBuffer;

    private readonly uint _array = Gl.Api.GenVertexArray();
    private readonly uint _vertices = Gl.Api.GenBuffer();
    private readonly uint _indices = Gl.Api.GenBuffer();
    private readonly int _indexCount;

    public GpuMesh(Mesh mesh)
    {
        var packed = Array.ConvertAll(mesh.Vertices, Pack);
        // SelectionOffset depends on this count, so it is set before the index buffer is sized.
        _indexCount = mesh.Triangles.Length;
        Gl.Api.BindVertexArray(_array);
        Gl.Api.BindBuffer(Corners, _vertices);
        fixed (PackedVertex* vertices = packed)
            Gl.Api.BufferData(Corners, (nuint)(packed.Length * sizeof(PackedVertex)), vertices, BufferUsageARB.StaticDraw);
        Gl.SetAttribute(0, 3, VertexAttribPointerType.Float, sizeof(PackedVertex), 0);
        Gl.SetAttribute(1, 4, VertexAttribPointerType.Byte, sizeof(PackedVertex), 12);
        Gl.SetAttribute(2, 4, VertexAttribPointerType.UnsignedByte, sizeof(PackedVertex), 16);

        // The index buffer is twice as long as needed. Its second half takes the triangles that are passed to Draw as a selection.
        Gl.Api.BindBuffer(Indices, _indices);
        fixed (ushort* indices = (ushort[])[.. mesh.Triangles, .. mesh.Triangles])
            Gl.Api.BufferData(Indices, (nuint)(2 * SelectionOffset), indices, BufferUsageARB.DynamicDraw);
    }

    private nint SelectionOffset => _indexCount * sizeof(ushort);

    private static PackedVertex Pack(Vertex vertex)
    {
        // Going through sbyte and byte keeps a negative number to its own 8 bits, so it cannot
        // spill into its neighbours: -1 becomes -127, or 0x81, and 0.5 becomes 64, or 0x40.
        static uint Signed(float value) => (byte)(sbyte)MathF.Round(Math.Clamp(value, -1, 1) * sbyte.MaxValue);
        var normal = vertex.Normal;
        var normalAndShade = Signed(normal.X) | Signed(normal.Y) << 8 | Signed(normal.Z) << 16 | Signed(vertex.Shade) << 24;
        return new(vertex.Position, normalAndShade, FlatVertex.Bytes(vertex.Color));
    }

    public void Draw()
    {
        Gl.Api.BindVertexArray(_array);
        Gl.Api.DrawElements(PrimitiveType.Triangles, (uint)_indexCount, DrawElementsType.UnsignedShort, null);
    }

    /// <summary>Draws other triangles over the same corners, no more than the mesh has.</summary>
    public void Draw(ReadOnlySpan<ushort> selection)
    {
        // The index buffer's binding belongs to the vertex array, so the array must be bound
        // before BufferSubData, or the selection could go into another mesh's indices.
        Gl.Api.BindVertexArray(_array);
        fixed (ushort* indices = selection)
            Gl.Api.BufferSubData(Indices, SelectionOffset, (nuint)(selection.Length * sizeof(ushort)), indices);
        Gl.Api.DrawElements(PrimitiveType.Triangles, (uint)selection.Length, DrawElementsType.UnsignedShort, (void*)SelectionOffset);
    }

    public void Dispose()
    {
        Gl.Api.DeleteVertexArray(_array);
        Gl.Api.DeleteBuffer(_vertices);
        Gl.Api.DeleteBuffer(_indices);
    }

    private readonly record struct PackedVertex(Vector3 Position, uint NormalAndShade, uint Color);
}
