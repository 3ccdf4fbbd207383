using System.Runtime.InteropServices;
using Vantrel.Desktop.Rendering.Gpu;

namespace Vantrel.Desktop.Rendering.Pile;

/// <summary>
/// The picture of the main camera's scene. It is kept from frame to frame, and only the tiles in which something or its
/// shade moved are drawn again: a software driver cannot draw the whole pile in time, and most of it rests most of the time.
/// </summary>
internal sealed class PilePicture(MeshPainter painter) : IDisposable
{
    /// <summary>With this many meshes on the move no eye follows an edge, and the picture is drawn at the screen's own size.</summary>
    private const int HurriedFrom = 45;
    private const int CalmUpTo = 8;

    private readonly PileChanges _changes = new();
    private readonly ShadeMaps _shade = new();
    private readonly TileMask _stale = new();
    private readonly List<Area> _staleAreas = [];
    private readonly Regions _covered = new();
    private RenderTarget? _fine;
    private RenderTarget? _coarse;
    private Lighting _lighting;
    private bool _hurried;

    /// <summary>The parts of the picture that are not empty.</summary>
    public ReadOnlySpan<Area> Covered => _covered.Areas;

    public RenderTarget Update(MeshLayer layer, in Lighting lighting, bool mayHurry)
    {
        _stale.Clear();
        _changes.Compare(layer, _stale);
        if (lighting != _lighting)
            _stale.Add(Area.Unit);
        _lighting = lighting;
        var target = ChooseTarget(layer.Lens.Pixels, mayHurry);
        if (_stale.IsEmpty)
            return target;
        _shade.Update(_changes.Meshes, layer.Lens, lighting.SunDirection, _stale);
        FindCovered();
        Redraw(target, layer.Lens);
        return target;
    }

    private RenderTarget ChooseTarget(Vector2 pixels, bool mayHurry)
    {
        bool hurried = mayHurry && _changes.Count > (_hurried ? CalmUpTo : HurriedFrom);
        ref var target = ref hurried ? ref _coarse : ref _fine;
        if (RenderTarget.Fit(ref target, pixels * (hurried ? 1 : MathF.Min(Supersampling.For(pixels), Quality.SupersamplingLimit))) || hurried != _hurried)
            _stale.Add(Area.Unit);
        _hurried = hurried;
        return target;
    }

    private void FindCovered()
    {
        _covered.Clear();
        foreach (var placed in _changes.Meshes)
            _covered.Add(placed.Covers);
    }

    /// <summary>
    /// An opaque mesh may spill over the emptied tiles: the kept depth lets it paint only the pixels that it had painted
    /// before. That does not hold for what can be seen through, which is therefore always drawn whole.
    /// </summary>
    private void Redraw(RenderTarget target, in Lens lens)
    {
        foreach (var placed in _changes.Meshes)
        {
            if (!placed.Surface.IsOpaque)
                _stale.Add(placed.Covers);
        }
        _stale.ToAreas(_staleAreas);
        painter.Begin(target, lens, CollectionsMarshal.AsSpan(_staleAreas), _shade);
        foreach (var placed in _changes.Meshes)
        {
            if (_stale.Within(placed.Covers) is { IsEmpty: false } part)
                painter.Draw(placed, part);
        }
    }

    public void Dispose()
    {
        _fine?.Dispose();
        _coarse?.Dispose();
        _shade.Dispose();
    }
}
