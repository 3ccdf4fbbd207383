using System.Runtime.InteropServices;
using Vantrel.Desktop.Rendering.Gpu;

namespace Vantrel.Desktop.Rendering.Flat;

/// <summary>
/// Paints the frame from the batches of the draw list and the pictures that meshes were drawn into. Where the output keeps
/// its pixels, only what has changed is painted again: filling the whole view, layer on layer, takes a software driver too long.
/// </summary>
internal sealed class FlatPainter(DeviceCopies<Texture, GpuTexture> textures, PatchPainter patches)
{
    private const uint White = uint.MaxValue;
    private const int OutlineCopies = 8;
    private const int FramesAWindowTakesToResize = 10;

    private static readonly Color _barColor = Color.Hex(0x1D1150);

    private readonly List<FlatVertex> _vertices = [];
    private readonly List<FlatRun> _runs = [];
    private readonly FrameChanges _changes = new();
    private readonly List<Area> _changed = [];
    private (FrameOutput, Vector2) _lastOutput;
    private long _framesOnOutput;
    private Vector2 _viewSize;

    private Area View => new(Vector2.Zero, _viewSize);

    public void Begin(DrawList frame)
    {
        _viewSize = frame.Size;
        _runs.Clear();
        _vertices.Clear();
        _vertices.AddRange(frame.Vertices);
        _changes.Begin(_viewSize);
        if (!BeginsOpaque(frame))
            AddGround();
    }

    /// <summary>Whether the frame begins with an opaque rectangle over the whole view. Most do, and then need no ground below it.</summary>
    private bool BeginsOpaque(DrawList frame) =>
        frame is { Steps: [{ Layer: null, Batch: var first }, ..], Vertices: [var a, var b, var c, _, _, var d, ..] }
        && first.VertexCount >= 6 && first.Clip.Intersect(View) == View && textures[first.Texture].IsOpaque
        && a.Tint == White && c.Tint == White
        && b.Position == new Vector2(c.Position.X, a.Position.Y) && d.Position == new Vector2(a.Position.X, c.Position.Y)
        && new Area(a.Position, c.Position).Grown(0.4f).Intersect(View) == View;

    private void AddGround()
    {
        AddRectangle(Area.Unit, Vector2.Zero, FlatVertex.Bytes(new(_barColor.R, _barColor.G, _barColor.B, 1)));
        AddRun(new(textures[Texture.White].Id, BottomRowFirst: false, View, _vertices.Count - 6, 6), Texture.White.Size, stamp: 0);
    }

    public void Add(in Batch batch)
    {
        var isDrawn = batch.Texture is RenderTexture;
        var stamp = batch.Texture.GetHashCode();
        var run = new FlatRun(textures[batch.Texture].Id, isDrawn, batch.Clip.Intersect(View), batch.FirstVertex, batch.VertexCount);
        AddRun(run with { ShowsDrawing = isDrawn }, isDrawn ? default : batch.Texture.Size, stamp);

        // A batch is the first run only if no ground was added, which means that it is opaque and needs no blending.
        if (_runs is [{ Sampling: Sampling.Exact } backdrop])
            _runs[0] = backdrop with { IsOpaque = true };
        if (isDrawn)
            _changes.Touch(_runs[^1].Reach);
    }

    /// <summary>Lays a picture of the whole view over the frame, with a white line of that many pixels round what it shows.</summary>
    public void Add(MeshPicture picture, float outline)
    {
        var first = _vertices.Count;
        foreach (var region in picture.Covered)
        {
            for (var i = 0; outline > 0 && i < OutlineCopies; i++)
            {
                var (sin, cos) = float.SinCosPi(2f * i / OutlineCopies);
                AddRectangle(region, picture.Shift + new Vector2(cos, sin) * outline, White);
            }
        }
        foreach (var region in picture.Covered)
            AddRectangle(region, picture.Shift, 0);
        var run = new FlatRun(picture.Texture, BottomRowFirst: false, View, first, _vertices.Count - first);
        AddRun(run with { ShowsDrawing = true }, picture.Size, (int)picture.Texture);
        foreach (var redrawn in picture.Redrawn)
            _changes.Touch(InPixels(redrawn).Moved(picture.Shift).Grown(outline));
    }

    /// <summary>Paints unlit meshes as flat triangles, one over the other.</summary>
    public void Add(List<PlacedMesh> meshes, in Lens lens)
    {
        var first = _vertices.Count;
        foreach (var placed in meshes)
        {
            var color = placed.Surface.Color;
            foreach (var corner in placed.Mesh.Triangles)
            {
                var vertex = placed.Mesh.Vertices[corner];
                var point = Vector3.Transform(vertex.Position, placed.ToView).AsVector2() * lens.PixelsPerUnit + lens.Pixels / 2;
                var tint = (vertex.Color with { W = 1 }) * new Vector4(color.R, color.G, color.B, 1) * (vertex.Color.W * color.A);
                _vertices.Add(new(point, default, FlatVertex.Bytes(tint), 0));
            }
        }
        AddRun(new(textures[Texture.White].Id, BottomRowFirst: false, View, first, _vertices.Count - first), Texture.White.Size, stamp: 0);
    }

    private void AddRun(FlatRun run, Vector2 textureSize, int stamp)
    {
        var vertices = CollectionsMarshal.AsSpan(_vertices).Slice(run.FirstVertex, run.VertexCount);
        var sampling = run.Texture == textures[Texture.White].Id ? Sampling.None : Samplings.For(vertices, textureSize);
        _runs.Add(run with { Reach = _changes.Add(vertices, run.Reach, stamp), Sampling = sampling });
    }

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
        patches.Begin(output, _viewSize);
        if (!HoldsLastFrame(output))
        {
            Gl.ClearAll(_barColor);
            _changed.Clear();
            _changed.Add(Area.Unit);
        }
        foreach (var run in _runs)
        {
            foreach (var part in _changed)
                patches.Add(run, InPixels(part), CollectionsMarshal.AsSpan(_vertices));
        }
        patches.Finish();
    }

    private bool HoldsLastFrame(FrameOutput output)
    {
        _framesOnOutput = _lastOutput == (output, _viewSize) ? _framesOnOutput + 1 : 0;
        _lastOutput = (output, _viewSize);
        return output.KeepsPixels && _framesOnOutput > (output.Framebuffer == 0 ? FramesAWindowTakesToResize : 0);
    }
}
