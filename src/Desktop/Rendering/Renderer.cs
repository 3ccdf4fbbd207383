using Raylib_cs;
using Vantrel.Desktop.Rendering.Gpu;
using Vantrel.Desktop.Rendering.Pile;

namespace Vantrel.Desktop.Rendering;

/// <summary>Draws frames with OpenGL. Meshes go into larger pictures of their own, which are laid between the flat shapes.</summary>
internal sealed class Renderer : IDisposable
{
    private const int FramesTexturesAreKept = 300;

    /// <summary>The outline's width and the swing of its pulse, as shares of the view's width.</summary>
    private const float OutlineWidth = 7f / 1080;
    private const float OutlineSwing = 1.5f / 1080;
    private const double OutlinePulseSeconds = 0.9;

    private readonly DeviceCopies<Texture, GpuTexture> _textures = new(texture => new(texture), FramesTexturesAreKept);
    private readonly FlatPainter _flat;
    private readonly MeshPainter _meshes;
    private readonly PilePicture _pile;
    private readonly List<PlacedMesh> _placed = [];
    private readonly Regions _regions = new();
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

    private void DrawInto(RenderTexture texture, MeshLayer layer)
    {
        Place(layer);
        _meshes.Draw(_textures[texture].Target, layer.Lens, _placed, [new(Vector2.Zero, texture.Size)]);
        _flat.Resume();
    }

    private void DrawLoose(MeshLayer layer)
    {
        var pixels = layer.Lens.Pixels;
        Place(layer);
        _regions.Clear();
        foreach (var placed in _placed)
            _regions.Add(placed.OnScreen.Grown(2), pixels);
        RenderTarget.Fit(ref _loose, pixels * Supersampling.For(pixels));
        _meshes.Draw(_loose, layer.Lens, _placed, _regions.Areas);
        float pulse = (float)double.SinPi(2 * Clock.Time / OutlinePulseSeconds);
        _flat.Lay(_loose, _regions.Areas, layer.Kind == MeshLayerKind.Outlined ? pixels.X * (OutlineWidth + OutlineSwing * pulse) : 0);
    }

    private void Place(MeshLayer layer)
    {
        _placed.Clear();
        foreach (var draw in layer.Draws)
            _placed.Add(PlacedMesh.Of(draw, layer.Lens));
        _placed.Sort(PlacedMesh.DrawingOrder);
    }

    public void Dispose()
    {
        foreach (var part in (IDisposable?[])[_pile, _loose, _meshes, _flat, _textures])
            part?.Dispose();
    }
}
