using System.Runtime.InteropServices;
using Vantrel.Desktop.Rendering.Gpu;
using Vantrel.Desktop.Rendering.Pile;

namespace Vantrel.Desktop.Rendering;

/// <summary>
/// The picture of a layer of meshes. It is kept from frame to frame, and only the tiles in which something or its
/// shade moved are drawn again: a software driver cannot draw the whole pile in time, and most of it rests most of the time.
/// </summary>
internal sealed class MeshPicture(MeshPainter painter, ShadeMaps? shade = null, bool mayHurry = false) : IDisposable
{
    /// <summary>With this many meshes on the move no eye follows an edge, and the picture is drawn at the screen's own size.</summary>
    private const int HurriedFrom = 45;
    private const int CalmUpTo = 8;

    private readonly MeshChanges _changes = new();
    private readonly LensSteadier _steadier = new();
    private readonly TileMask _stale = new();
    private readonly List<Area> _staleAreas = [];
    private readonly Regions _covered = new();
    private RenderTarget? _fine;
    private RenderTarget? _coarse;
    private Lighting _lighting;
    private bool _hurried;

    /// <summary>The parts of the picture that are not empty.</summary>
    public ReadOnlySpan<Area> Covered => _covered.Areas;

    /// <summary>The parts that the last update has drawn again.</summary>
    public ReadOnlySpan<Area> Redrawn => CollectionsMarshal.AsSpan(_staleAreas);

    /// <summary>How many pixels aside the picture is to be shown.</summary>
    public Vector2 Shift => _steadier.Shift;

    public uint Texture => (_hurried ? _coarse : _fine)!.Texture;

    /// <summary>Takes the memory for a view of this size ahead of the first update.</summary>
    public void Reserve(Vector2 pixels)
    {
        _fine ??= new(Vector2.Round(pixels * Supersampling.For(pixels)));
        _coarse ??= mayHurry ? new(pixels) : null;
    }

    public void Update(MeshLayer layer, in Lighting lighting)
    {
        _staleAreas.Clear();
        _stale.Clear();
        var lens = layer.Kind == MeshLayerKind.Pile ? _steadier.Follow(layer.Lens) : layer.Lens;
        _changes.Compare(layer, lens, _stale);
        if (lighting != _lighting)
            _stale.Add(Area.Unit);
        _lighting = lighting;
        var target = ChooseTarget(lens.Pixels);
        if (_stale.IsEmpty)
            return;
        shade?.Update(_changes.Meshes, lens, lighting.SunDirection, _stale);
        FindCovered();
        Redraw(target, lens);
    }

    private RenderTarget ChooseTarget(Vector2 pixels)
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
    /// before. That does not hold for what can be seen through or ignores depth, which is therefore always drawn whole.
    /// </summary>
    private void Redraw(RenderTarget target, in Lens lens)
    {
        foreach (var placed in _changes.Meshes)
        {
            if (placed.Surface is not { IsOpaque: true, DepthTest: true })
                _stale.Add(placed.Covers);
        }
        _stale.ToAreas(_staleAreas);
        painter.Begin(target, lens, Redrawn, shade);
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
        shade?.Dispose();
    }
}
