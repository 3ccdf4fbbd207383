/*
 * Paints parts of a view by drawing only the triangles whose bounding boxes touch them. Begin
 * opens the target and empties the lists, Add copies the triangles that matter into one shared
 * vertex list and notes a patch for them, and Finish uploads that list once and draws the patches
 * in the order they were added. Nothing is drawn before Finish, and Begin must come first, since
 * it sets the view in which Finish places the patches.
 */
using System.Runtime.InteropServices;
using Vantrel.Desktop.Rendering.Gpu;

namespace Vantrel.Desktop.Rendering.Flat;

/// <summary>Paints runs within rectangles of the view. The driver gets only the triangles that reach into each.</summary>
internal sealed class PatchPainter : IDisposable
{
    /// <summary>
    /// GetNames sorts by value and the values run 0, 1, 2, so the number of a Sampling is also the
    /// index of its program. A gap in the values would break that.
    /// </summary>
    private readonly ShaderProgram[] _programs =
        [.. Enum.GetNames<Sampling>().Select(name => new ShaderProgram("Flat.vert", "Flat.frag", name.ToUpperInvariant()))];
    private readonly FlatBuffer _buffer = new();
    private readonly List<FlatRun> _patches = [];
    private readonly List<FlatVertex> _vertices = [];
    private Vector2 _viewCorner;
    private Vector2 _viewSize;

    /// <summary>The pixels that a triangle may paint.</summary>
    public static Area ReachOf(ReadOnlySpan<FlatVertex> triangle)
    {
        var a = triangle[0].Position;
        var b = triangle[1].Position;
        var c = triangle[2].Position;
        return new Area(Vector2.MinNative(a, Vector2.MinNative(b, c)), Vector2.MaxNative(a, Vector2.MaxNative(b, c))).Grown(1);
    }

    public void Begin(FrameOutput output, Vector2 viewSize)
    {
        _viewCorner = output.ViewCorner;
        _viewSize = viewSize;
        _patches.Clear();
        _vertices.Clear();
        Gl.DrawInto(output.Framebuffer, _viewCorner, viewSize);
        Gl.SetDepth(isTested: false, isWritten: false);
        Gl.SetCulling(false);
    }

    public void Add(in FlatRun run, Area within, ReadOnlySpan<FlatVertex> verticesOfFrame)
    {
        if (run.Reach.Intersect(within) is not { IsEmpty: false } pixels)
            return;
        var first = _vertices.Count;
        for (var i = run.FirstVertex; i < run.FirstVertex + run.VertexCount; i += 3)
        {
            var triangle = verticesOfFrame.Slice(i, 3);
            if (ReachOf(triangle).Overlaps(pixels))
                _vertices.AddRange(triangle);
        }
        // FirstVertex now counts in _vertices instead of the frame: with 12 vertices there and two
        // triangles kept, the patch starts at 12 and has 6. A run without such triangles leaves no
        // patch, so it costs no binding.
        if (_vertices.Count > first)
            _patches.Add(run with { Reach = pixels, FirstVertex = first, VertexCount = _vertices.Count - first });
    }

    public void Finish()
    {
        _buffer.Upload(CollectionsMarshal.AsSpan(_vertices));
        (uint, Sampling, bool)? bound = null;
        foreach (var patch in _patches)
        {
            if ((patch.Texture, patch.Sampling, patch.IsOpaque) != bound)
                Bind(patch);
            bound = (patch.Texture, patch.Sampling, patch.IsOpaque);
            // The scissor can differ between patches that share a binding, and it cuts off what
            // their triangles would paint outside.
            Gl.Scissor(patch.Reach.Moved(_viewCorner));
            _buffer.Draw(patch.FirstVertex, patch.VertexCount);
        }
    }

    private void Bind(in FlatRun run)
    {
        var program = _programs[(int)run.Sampling];
        program.Use();
        Gl.SetBlending(!run.IsOpaque);
        program.Set("view", new Vector4(_viewSize, run.BottomRowFirst ? 1 : 0, 0));
        if (run.ShowsDrawing)
            Gl.HandOver();
        Gl.BindTexture(run.Texture);
    }

    public void Dispose()
    {
        Array.ForEach(_programs, program => program.Dispose());
        _buffer.Dispose();
    }
}
