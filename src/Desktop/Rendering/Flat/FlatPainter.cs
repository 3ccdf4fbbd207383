using System.Runtime.InteropServices;
using Raylib_cs;
using Vantrel.Desktop.Rendering.Gpu;

namespace Vantrel.Desktop.Rendering.Flat;

/// <summary>
/// Paints the frame from the batches of the draw list and the pictures that meshes were drawn into. The frame is kept,
/// and only what has changed is painted again: filling the whole view, layer on layer, takes a software driver too long.
/// </summary>
internal sealed class FlatPainter(DeviceCopies<Texture, GpuTexture> textures) : IDisposable
{
    private const uint White = uint.MaxValue;
    private const int OutlineCopies = 12;

    /// <summary>When this share of the view changes, keeping the rest saves less than the copy costs.</summary>
    private const float NotWorthKeeping = 0.9f;

    private static readonly Color _barColor = Color.Hex(0x1D1150);

    private readonly ShaderProgram _program = new("Flat.vert", "Flat.frag");
    private readonly FlatBuffer _buffer = new();
    private readonly List<FlatVertex> _vertices = [];
    private readonly List<FlatRun> _runs = [];
    private readonly FrameChanges _changes = new();
    private readonly List<Area> _changed = [];
    private RenderTarget? _kept;
    private bool _isKeptCurrent;
    private Vector2 _viewSize;

    private Area View => new(Vector2.Zero, _viewSize);

    public void Begin(DrawList frame)
    {
        _viewSize = frame.Size;
        _runs.Clear();
        _vertices.Clear();
        _vertices.AddRange(frame.Vertices);
        _changes.Begin(_viewSize);
    }

    public void Add(in Batch batch)
    {
        bool isDrawn = batch.Texture is RenderTexture;
        int stamp = HashCode.Combine(batch.Texture, batch.Texture.Version);
        AddRun(new(textures[batch.Texture].Id, isDrawn, batch.Clip.Intersect(View), batch.FirstVertex, batch.VertexCount), stamp);
        if (isDrawn)
            _changes.Touch(_runs[^1].Reach);
    }

    /// <summary>Lays a picture of the whole view over the frame, with a white line of that many pixels round what it shows.</summary>
    public void Add(MeshPicture picture, float outline)
    {
        int first = _vertices.Count;
        foreach (var region in picture.Covered)
        {
            for (int i = 0; outline > 0 && i < OutlineCopies; i++)
            {
                var (sin, cos) = float.SinCosPi(2f * i / OutlineCopies);
                AddRectangle(region, new Vector2(cos, sin) * outline, White);
            }
        }
        foreach (var region in picture.Covered)
            AddRectangle(region, Vector2.Zero, 0);
        AddRun(new(picture.Texture, BottomRowFirst: false, View, first, _vertices.Count - first), (int)picture.Texture);
        foreach (var redrawn in picture.Redrawn)
            _changes.Touch(InPixels(redrawn).Grown(outline));
    }

    private void AddRun(FlatRun run, int stamp) =>
        _runs.Add(run with { Reach = _changes.Add(CollectionsMarshal.AsSpan(_vertices).Slice(run.FirstVertex, run.VertexCount), run.Reach, stamp) });

    private void AddRectangle(Area share, Vector2 offset, uint fill)
    {
        var area = InPixels(share);
        Vector2 lowerRight = new(area.Max.X, area.Min.Y), upperLeft = new(area.Min.X, area.Max.Y);
        foreach (var corner in (ReadOnlySpan<Vector2>)[area.Min, lowerRight, area.Max, area.Min, area.Max, upperLeft])
            _vertices.Add(new(corner + offset, corner / _viewSize, White, fill));
    }

    private Area InPixels(Area share) => new(share.Min * _viewSize, share.Max * _viewSize);

    public void Finish(FrameOutput output)
    {
        _changes.Finish(_changed);
        _buffer.Upload(CollectionsMarshal.AsSpan(_vertices));
        if (_changed.Sum(static area => area.Width * area.Height) >= NotWorthKeeping)
        {
            _isKeptCurrent = false;
            Empty(output);
            Paint(output, [Area.Unit]);
            return;
        }
        bool isNew = RenderTarget.Fit(ref _kept, _viewSize);
        Paint(_kept.AsOutput, _isKeptCurrent && !isNew ? CollectionsMarshal.AsSpan(_changed) : [Area.Unit]);
        _isKeptCurrent = true;
        Empty(output);
        _kept.CopyTo(output);
    }

    private static void Empty(FrameOutput output)
    {
        Rlgl.EnableFramebuffer(output.Framebuffer);
        Rlgl.DisableScissorTest();
        Gl.ClearColor(_barColor);
    }

    private void Paint(FrameOutput output, ReadOnlySpan<Area> parts)
    {
        Open(output);
        foreach (var part in parts)
        {
            Gl.Scissor(InPixels(part).Moved(output.ViewCorner));
            Gl.ClearColor(_barColor);
        }
        foreach (var run in _runs)
        {
            foreach (var part in parts)
            {
                if (run.Reach.Intersect(InPixels(part)) is { IsEmpty: false } pixels)
                    Draw(run, pixels.Moved(output.ViewCorner));
            }
        }
    }

    private void Open(FrameOutput output)
    {
        Rlgl.EnableFramebuffer(output.Framebuffer);
        Rlgl.Viewport((int)output.ViewCorner.X, (int)output.ViewCorner.Y, (int)_viewSize.X, (int)_viewSize.Y);
        Rlgl.DisableDepthTest();
        Rlgl.DisableBackfaceCulling();
        Rlgl.EnableColorBlend();
        _program.Use();
    }

    private void Draw(in FlatRun run, Area pixels)
    {
        _program.Set("view", new Vector4(_viewSize, run.BottomRowFirst ? 1 : 0, 0));
        Rlgl.EnableTexture(run.Texture);
        Gl.Scissor(pixels);
        _buffer.Draw(run.FirstVertex, run.VertexCount);
    }

    public void Dispose()
    {
        _program.Dispose();
        _buffer.Dispose();
        _kept?.Dispose();
    }
}
