using Raylib_cs;
using Vantrel.Desktop.Rendering.Gpu;
using Vantrel.Desktop.Rendering.Pile;

namespace Vantrel.Desktop.Rendering;

/// <summary>Draws frames with OpenGL. Meshes go into larger pictures of their own, which are laid between the flat shapes.</summary>
internal sealed class Renderer : IDisposable
{
    private const int FramesTexturesAreKept = 300;

    /// <summary>Smoothing reads a little beyond what is laid over the frame, and must find nothing old there.</summary>
    private const float EmptiedMargin = 0.008f;

    /// <summary>The outline's width and the swing of its pulse, as shares of the view's width.</summary>
    private const float OutlineWidth = 7f / 1080;
    private const float OutlineSwing = 1.5f / 1080;
    private const double OutlinePulseSeconds = 0.9;

    private readonly DeviceCopies<Texture, GpuTexture> _textures = new(texture => new(texture), FramesTexturesAreKept);
    private readonly FlatPainter _flat;
    private readonly MeshPainter _meshes;
    private readonly PilePicture _pile;
    private readonly List<PlacedMesh> _placed = [];
    private readonly Regions _emptied = new();
    private readonly Regions _laid = new();
    private RenderTarget? _loose;

    public Renderer()
    {
        _flat = new(_textures);
        _meshes = new(_textures);
        _pile = new(_meshes);
    }

    /// <summary>Whether the pile may be drawn without smooth edges while most of it moves.</summary>
    public bool MayHurry { get; init; }

    public void Draw(DrawList frame, FrameOutput output)
    {
        _meshes.Lighting = frame.Lighting;
        _flat.Begin(frame, output);
        foreach (var (layer, batch) in frame.Steps)
        {
            if (layer is null)
                _flat.Draw(batch);
            else if (layer.Target is { } texture)
                DrawInto(texture, layer);
            else if (layer.Kind == MeshLayerKind.Pile)
                _flat.Lay(_pile.Update(layer, frame.Lighting, MayHurry), _pile.Covered);
            else
                DrawLoose(layer);
        }
        Rlgl.DisableScissorTest();
        _textures.EndFrame();
        _meshes.EndFrame();
    }

    public Texture Read(RenderTexture texture) => _textures[texture].Target.Read();

    private void DrawInto(RenderTexture texture, MeshLayer layer)
    {
        Place(layer);
        _meshes.Begin(_textures[texture].Target, layer.Lens, [Area.Unit]);
        DrawPlaced();
        _flat.Resume();
    }

    private void DrawLoose(MeshLayer layer)
    {
        var pixels = layer.Lens.Pixels;
        Place(layer);
        _emptied.Clear();
        _laid.Clear();
        foreach (var placed in _placed)
        {
            _emptied.Add(placed.Covers.Grown(EmptiedMargin));
            _laid.Add(placed.Covers);
        }
        RenderTarget.Fit(ref _loose, pixels * Supersampling.For(pixels));
        _meshes.Begin(_loose, layer.Lens, _emptied.Areas);
        DrawPlaced();
        float pulse = (float)double.SinPi(2 * Clock.Time / OutlinePulseSeconds);
        _flat.Lay(_loose, _laid.Areas, layer.Kind == MeshLayerKind.Outlined ? pixels.X * (OutlineWidth + OutlineSwing * pulse) : 0);
    }

    private void Place(MeshLayer layer)
    {
        _placed.Clear();
        foreach (var draw in layer.Draws)
            _placed.Add(PlacedMesh.Of(draw, layer.Lens));
        _placed.Sort(PlacedMesh.DrawingOrder);
    }

    private void DrawPlaced()
    {
        foreach (var placed in _placed)
            _meshes.Draw(placed, Area.Unit);
    }

    public void Dispose()
    {
        foreach (var part in (IDisposable?[])[_pile, _loose, _meshes, _flat, _textures])
            part?.Dispose();
    }
}
