/*
 * Keeps vertices in a buffer that grows as needed: the constructor fixes their layout once, Upload
 * overwrites them from the start, and Draw draws a range of what was uploaded.
 */
using Silk.NET.OpenGL;

namespace Vantrel.Desktop.Rendering.Gpu;

/// <summary>Flat triangles on the graphics device, replaced as often as wanted.</summary>
internal sealed unsafe class FlatBuffer : IDisposable
{
    private readonly uint _array = Gl.Api.GenVertexArray();
    private readonly uint _buffer = Gl.Api.GenBuffer();
    private int _capacity;

    public FlatBuffer()
    {
        // The vertex array remembers the buffer bound at each SetAttribute, so both are bound
        // first and Draw needs only the array.
        Gl.Api.BindVertexArray(_array);
        Gl.Api.BindBuffer(BufferTargetARB.ArrayBuffer, _buffer);
        Gl.SetAttribute(0, 4, VertexAttribPointerType.Float, sizeof(FlatVertex), 0);
        Gl.SetAttribute(1, 4, VertexAttribPointerType.UnsignedByte, sizeof(FlatVertex), 16);
        Gl.SetAttribute(2, 4, VertexAttribPointerType.UnsignedByte, sizeof(FlatVertex), 20);
    }

    public void Upload(ReadOnlySpan<FlatVertex> vertices)
    {
        if (vertices.IsEmpty)
            return;
        Gl.Api.BindBuffer(BufferTargetARB.ArrayBuffer, _buffer);
        if (vertices.Length > _capacity)
        {
            // Doubling spares new storage for small growth: 100 vertices make room for 200, so 150
            // fit later and 201 raise it to 402.
            _capacity = vertices.Length * 2;
            Gl.Api.BufferData(BufferTargetARB.ArrayBuffer, (nuint)(_capacity * sizeof(FlatVertex)), null, BufferUsageARB.DynamicDraw);
        }
        fixed (FlatVertex* first = vertices)
            Gl.Api.BufferSubData(BufferTargetARB.ArrayBuffer, 0, (nuint)(vertices.Length * sizeof(FlatVertex)), first);
    }

    public void Draw(int first, int count)
    {
        Gl.Api.BindVertexArray(_array);
        Gl.Api.DrawArrays(PrimitiveType.Triangles, first, (uint)count);
    }

    public void Dispose()
    {
        Gl.Api.DeleteVertexArray(_array);
        Gl.Api.DeleteBuffer(_buffer);
    }
}
