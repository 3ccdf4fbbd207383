/*
 * Draws the frame's batches and layered pictures with one shader and premultiplied blending. Begin
 * comes first: it stores the output and view size that the other methods use, uploads the vertices
 * of the draw list and clears. Draw then names ranges of those vertices, while Lay builds its own
 * in a second buffer, so a layer between two batches leaves the frame's vertices alone. Resume
 * restores the target, viewport and program, and Use sets the texture and clip of a single draw.
 */
using System.Runtime.InteropServices;
using Raylib_cs;
using Vantrel.Desktop.Rendering.Gpu;

namespace Vantrel.Desktop.Rendering;

/// <summary>Paints onto the frame: the batches of the draw list, and the pictures that meshes were drawn into.</summary>
internal sealed class FlatPainter(DeviceCopies<Texture, GpuTexture> textures) : IDisposable
{
    private const uint White = uint.MaxValue;
    private const int OutlineCopies = 12;

    private static readonly Color _barColor = Color.Hex(0x1D1150);

    private readonly ShaderProgram _program = new("Flat.vert", "Flat.frag");
    private readonly FlatBuffer _frameBuffer = new();
    private readonly FlatBuffer _layerBuffer = new();
    private readonly List<FlatVertex> _layerVertices = [];
    private FrameOutput _output;
    private Vector2 _viewSize;

    public void Begin(DrawList frame, FrameOutput output)
    {
        (_output, _viewSize) = (output, frame.Size);
        _frameBuffer.Upload(frame.Vertices);
        Rlgl.SetBlendMode(BlendMode.AlphaPremultiply);
        Resume();
        // Clearing obeys the scissor but not the viewport, so with the scissor off the bars around
        // the view get the colour too.
        Rlgl.DisableScissorTest();
        Gl.Clear(_barColor);
    }

    /// <summary>Returns to the frame after something was drawn elsewhere.</summary>
    public void Resume()
    {
        Rlgl.EnableFramebuffer(_output.Framebuffer);
        Rlgl.Viewport((int)_output.ViewCorner.X, (int)_output.ViewCorner.Y, (int)_viewSize.X, (int)_viewSize.Y);
        Rlgl.DisableDepthTest();
        Rlgl.DisableBackfaceCulling();
        Rlgl.EnableColorBlend();
        _program.Use();
    }

    public void Draw(in Batch batch)
    {
        uint texture = textures[batch.Texture].Id;
        bool isDrawn = batch.Texture is RenderTexture;

        // The first use of a render texture makes its target, and leaves that open.
        if (isDrawn)
            Resume();
        Use(texture, bottomRowFirst: isDrawn, batch.Clip);
        _frameBuffer.Draw(batch.FirstVertex, batch.VertexCount);
    }

    /// <summary>Lays parts of a picture of the whole view over the frame, with a white line of that many pixels round what they show.</summary>
    public void Lay(RenderTarget picture, ReadOnlySpan<Area> regions, float outline = 0)
    {
        _layerVertices.Clear();
        foreach (var region in regions)
        {
            for (int i = 0; outline > 0 && i < OutlineCopies; i++)
            {
                // The copies lie 30 degrees apart on a circle: i = 0 gives the offset (outline,
                // 0), and i = 3 gives (0, outline).
                var (sin, cos) = float.SinCosPi(2f * i / OutlineCopies);
                AddRectangle(region, new Vector2(cos, sin) * outline, White);
            }
        }
        // The outlines of all regions come before the pictures, so that the outline of one region
        // does not cover another.
        foreach (var region in regions)
            AddRectangle(region, Vector2.Zero, 0);
        Resume();
        _layerBuffer.Upload(CollectionsMarshal.AsSpan(_layerVertices));
        Use(picture.Texture, bottomRowFirst: false, new(Vector2.Zero, _viewSize));
        _layerBuffer.Draw(0, _layerVertices.Count);
    }

    private void AddRectangle(Area share, Vector2 offset, uint fill)
    {
        var area = new Area(share.Min * _viewSize, share.Max * _viewSize);
        Vector2 lowerRight = new(area.Max.X, area.Min.Y), upperLeft = new(area.Min.X, area.Max.Y);
        // Two triangles share the diagonal from Min to Max. The texture position comes from the
        // corner without the offset, so an outline copy has the same texels, only moved.
        foreach (var corner in (ReadOnlySpan<Vector2>)[area.Min, lowerRight, area.Max, area.Min, area.Max, upperLeft])
            _layerVertices.Add(new(corner + offset, corner / _viewSize, White, fill));
    }

    private void Use(uint texture, bool bottomRowFirst, Area clip)
    {
        _program.Set("view", new Vector4(_viewSize, bottomRowFirst ? 1 : 0, 0));
        Rlgl.EnableTexture(texture);
        // A clip that reaches beyond the view is cut to it, which keeps batches off the bars.
        Gl.Scissor(clip.Intersect(new(Vector2.Zero, _viewSize)).Moved(_output.ViewCorner));
    }

    public void Dispose()
    {
        _program.Dispose();
        _frameBuffer.Dispose();
        _layerBuffer.Dispose();
    }
}
