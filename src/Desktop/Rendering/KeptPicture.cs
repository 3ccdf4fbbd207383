using System.Runtime.InteropServices;
using Vantrel.Desktop.Rendering.Gpu;
using Vantrel.Desktop.Rendering.Pile;

namespace Vantrel.Desktop.Rendering;

/// <summary>A render target that keeps its meshes from frame to frame, and knows which of its tiles no longer show them rightly.</summary>
internal sealed class KeptPicture(MeshPainter painter, ShadeMaps? shade, bool isRough) : IDisposable
{
    /// <summary>In pixels. In a taller view, the facets of the simplified meshes would be seen however fast they move.</summary>
    private const int TallestViewForRoughMeshes = 1300;

    private readonly TileMask _emptied = new();
    private readonly List<Area> _redrawn = [];
    private RenderTarget? _target;

    public TileMask Stale { get; } = new();

    /// <summary>The parts that were drawn last.</summary>
    public ReadOnlySpan<Area> Redrawn => CollectionsMarshal.AsSpan(_redrawn);

    public uint Texture => _target!.Texture;

    public Vector2 Size => _target!.Size;

    public void Fit(Vector2 pixels)
    {
        if (RenderTarget.Fit(ref _target, pixels))
            Stale.Add(Area.Unit);
    }

    /// <summary>
    /// Draws stale tiles again, up to about that share of the view. An opaque mesh may be drawn beyond the emptied tiles without harm,
    /// since the kept depth lets it paint only the pixels that it had painted before. A mesh that is translucent or ignores depth
    /// would be painted over the old pixels, so all its tiles are emptied and drawn again.
    /// </summary>
    public void Mend(List<PlacedMesh> meshes, in Lens lens, float share = 1)
    {
        _redrawn.Clear();
        if (Stale.IsEmpty)
            return;
        Stale.MoveTo(_emptied, share);
        foreach (var placed in meshes)
        {
            if (placed.Surface is not { IsOpaque: true, DepthTest: true })
                _emptied.Add(placed.Covers);
        }
        _emptied.ToAreas(_redrawn);
        painter.Begin(_target!, lens, Redrawn, shade, isRough && lens.Pixels.Y <= TallestViewForRoughMeshes);
        foreach (var placed in meshes)
            painter.Draw(placed, _emptied);
    }

    public Texture Read() => _target!.Read();

    public void Dispose() => _target?.Dispose();
}
