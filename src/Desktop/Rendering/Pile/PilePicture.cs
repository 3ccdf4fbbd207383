using Vantrel.Desktop.Rendering.Gpu;

namespace Vantrel.Desktop.Rendering.Pile;

/// <summary>
/// The picture of the main camera's scene. It is kept from frame to frame, and only the places where something moved
/// are drawn again: triangles are what a software driver is slow at, and most of the pile rests most of the time.
/// </summary>
internal sealed class PilePicture(MeshPainter painter) : IDisposable
{
    /// <summary>With this many meshes on the move no eye follows an edge, and the picture is drawn at the screen's own size.</summary>
    private const int HurriedFrom = 45;
    private const int CalmUpTo = 12;

    private readonly PileChanges _changes = new();
    private readonly ShadeMaps _shade = new();
    private readonly Regions _covered = new();
    private RenderTarget? _fine;
    private RenderTarget? _coarse;
    private Lighting _lighting;
    private bool _hurried;

    /// <summary>The parts of the picture that are not empty.</summary>
    public ReadOnlySpan<Area> Covered => _covered.Areas;

    public RenderTarget Update(MeshLayer layer, in Lighting lighting, bool mayHurry)
    {
        var layout = new ShadeLayout(layer.Lens, lighting.SunDirection);
        _changes.Compare(layer, layout);
        if (_changes.Count > 0)
        {
            _shade.Update(_changes.Meshes, layout);
            FindCovered(layer.Lens.Pixels);
        }
        var target = ChooseTarget(layer.Lens.Pixels, mayHurry);
        if (lighting != _lighting)
            _changes.MarkAll();
        _lighting = lighting;
        if (!_changes.Stale.Areas.IsEmpty)
            painter.Draw(target, layer.Lens, _changes.Meshes, _changes.Stale.Areas, _shade);
        return target;
    }

    private void FindCovered(Vector2 pixels)
    {
        _covered.Clear();
        foreach (var placed in _changes.Meshes)
            _covered.Add(placed.OnScreen, pixels);
    }

    private RenderTarget ChooseTarget(Vector2 pixels, bool mayHurry)
    {
        bool hurried = mayHurry && _changes.Count > (_hurried ? CalmUpTo : HurriedFrom);
        ref var target = ref hurried ? ref _coarse : ref _fine;
        if (RenderTarget.Fit(ref target, pixels * (hurried ? 1 : Supersampling.For(pixels))) || hurried != _hurried)
            _changes.MarkAll();
        _hurried = hurried;
        return target;
    }

    public void Dispose()
    {
        _fine?.Dispose();
        _coarse?.Dispose();
        _shade.Dispose();
    }
}
