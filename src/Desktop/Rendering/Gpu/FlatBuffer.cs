using Raylib_cs;

namespace Vantrel.Desktop.Rendering.Gpu;

/// <summary>Flat triangles on the graphics device, replaced as often as wanted.</summary>
internal sealed unsafe class FlatBuffer : IDisposable
{
    private readonly uint _array = Rlgl.LoadVertexArray();
    private uint _buffer;
    private int _capacity;

    public void Upload(ReadOnlySpan<FlatVertex> vertices)
    {
        if (vertices.Length > _capacity)
            Grow(vertices.Length * 2);
        if (vertices.IsEmpty)
            return;
        fixed (FlatVertex* first = vertices)
            Rlgl.UpdateVertexBuffer(_buffer, first, vertices.Length * sizeof(FlatVertex), 0);
    }

    private void Grow(int capacity)
    {
        _capacity = capacity;
        Rlgl.UnloadVertexBuffer(_buffer);
        Rlgl.EnableVertexArray(_array);
        _buffer = Rlgl.LoadVertexBuffer(null, capacity * sizeof(FlatVertex), true);
        Gl.SetAttribute(0, 4, Rlgl.FLOAT, sizeof(FlatVertex), 0);
        Gl.SetAttribute(1, 4, Rlgl.UNSIGNED_BYTE, sizeof(FlatVertex), 16);
        Gl.SetAttribute(2, 4, Rlgl.UNSIGNED_BYTE, sizeof(FlatVertex), 20);
    }

    public void Draw(int first, int count)
    {
        Rlgl.EnableVertexArray(_array);
        Rlgl.DrawVertexArray(first, count);
    }

    public void Dispose()
    {
        Rlgl.UnloadVertexArray(_array);
        Rlgl.UnloadVertexBuffer(_buffer);
    }
}
