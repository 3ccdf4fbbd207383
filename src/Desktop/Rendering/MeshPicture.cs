using Vantrel.Desktop.Rendering.Gpu;
using Vantrel.Desktop.Rendering.Pile;

namespace Vantrel.Desktop.Rendering;

/// <summary>
/// The picture of a layer of meshes. It is kept from frame to frame, and only the tiles in which something or its
/// shade moved are drawn again: a software driver cannot draw the whole pile in time, and most of it rests most of the time.
/// </summary>
internal sealed class MeshPicture(MeshPainter painter, ShadeMaps? shade = null, bool mayHurry = false) : IDisposable
{
    /// <summary>
    /// The work of a frame is reckoned as the changed share of the view times the number of meshes. Above this much, so much moves
    /// that jagged edges go unnoticed, and a rough picture without supersampling is shown in place of the fine one.
    /// </summary>
    private const float HurriedFrom = 16;

    /// <summary>In frames with no more work than this, the hidden fine picture is brought up to date, a strip at a time.</summary>
    private const float CalmUpTo = 6;
    private const float CaughtUpInAFrame = 11;

    /// <summary>
    /// While the computer sleeps, a graphics card may lose what it has drawn. Its driver restores only the textures and meshes that it
    /// was given, so a card draws one such strip anew in each frame, and the whole picture in about a second.
    /// </summary>
    private const int Strips = 64;

    private readonly MeshChanges _changes = new();
    private readonly LensSteadier _steadier = new();
    private readonly TileMask _changed = new();
    private readonly Regions _covered = new();
    private readonly KeptPicture _fine = new(painter, shade, isRough: false);
    private readonly KeptPicture _rough = new(painter, shade, isRough: true);
    private Lighting _lighting;
    private bool _hurried;
    private int _strip;

    /// <summary>The parts of the picture that are not empty.</summary>
    public ReadOnlySpan<Area> Covered => _covered.Areas;

    /// <summary>The parts that the last update has drawn again.</summary>
    public ReadOnlySpan<Area> Redrawn => Shown.Redrawn;

    /// <summary>How many pixels aside the picture is to be shown.</summary>
    public Vector2 Shift => _steadier.Shift;

    public uint Texture => Shown.Texture;

    public Vector2 Size => Shown.Size;

    private float Work => _changed.Share * _changes.Meshes.Count;

    private KeptPicture Shown => _hurried ? _rough : _fine;

    /// <summary>Allocates the pictures for a view of this size, unless they already fit it. None is finer than the window can show.</summary>
    public void Fit(Vector2 pixels)
    {
        pixels *= MathF.Min(1, Screen.Size.Y / pixels.Y);
        _fine.Fit(pixels * MathF.Min(Supersampling.For(pixels), Quality.SupersamplingLimit));
        if (mayHurry)
            _rough.Fit(pixels);
    }

    public void Update(MeshLayer layer, in Lighting lighting)
    {
        var lens = layer.Kind == MeshLayerKind.Pile ? _steadier.Follow(layer.Lens) : layer.Lens;
        Fit(lens.Pixels);
        FindChanges(layer, lens, lighting);
        if (!Gl.IsSoftware)
            RenewStrip();
        var meshes = _changes.Meshes;

        // While the camera shakes, nobody sees fine edges, so the rough picture will do.
        var work = _steadier.IsShaken ? float.MaxValue : Work;
        _hurried |= mayHurry && work > HurriedFrom;
        if (!_hurried || work <= CalmUpTo)
        {
            _fine.Mend(meshes, lens, _hurried ? CaughtUpInAFrame / meshes.Count : 1);
            _hurried = !_fine.Stale.IsEmpty;
        }
        if (_hurried)
            _rough.Mend(meshes, lens);
    }

    private void RenewStrip()
    {
        _strip = (_strip + 1) % Strips;
        _fine.Stale.Add(new Area(0, (float)_strip / Strips, 1, (_strip + 1f) / Strips));
    }

    private void FindChanges(MeshLayer layer, in Lens lens, in Lighting lighting)
    {
        _changed.Clear();
        _changes.Compare(layer, lens, _changed);
        if (lighting != _lighting)
            _changed.Add(Area.Unit);
        _lighting = lighting;
        if (_changed.IsEmpty && shade is not { IsHalfMade: true })
            return;
        shade?.Update(_changes.Meshes, lens, lighting.SunDirection, _changed, inHalves: _hurried && Work > HurriedFrom);
        _fine.Stale.Add(_changed);
        _rough.Stale.Add(_changed);
        _covered.Clear();
        foreach (var placed in _changes.Meshes)
            _covered.Add(placed.Covers);
    }

    /// <summary>A copy in main memory.</summary>
    public Texture Read() => Shown.Read();

    public void Dispose()
    {
        _fine.Dispose();
        _rough.Dispose();
        shade?.Dispose();
    }
}
