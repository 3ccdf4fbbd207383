using System.Runtime.InteropServices;

namespace Vantrel.Desktop.Rendering.Pile;

/// <summary>Compares the pile with what its kept picture shows, and tells where that must be drawn again.</summary>
public sealed class PileChanges
{
    /// <summary>A mesh that has moved by less than this many pixels stays as it was drawn.</summary>
    private const float Unnoticed = 0.35f;

    private readonly Dictionary<(MeshRenderer, Mesh, Surface), Shown> _shown = [];
    private ShadeLayout _layout;
    private long _frame;

    /// <summary>The meshes as the picture is to show them, in drawing order.</summary>
    public List<PlacedMesh> Meshes { get; } = [];

    public Regions Stale { get; } = new();

    /// <summary>How many meshes came, went or moved.</summary>
    public int Count { get; private set; }

    public void Compare(MeshLayer layer, ShadeLayout layout)
    {
        Stale.Clear();
        (Count, _frame) = (0, _frame + 1);
        if (layout != _layout)
        {
            _layout = layout;
            _shown.Clear();
            MarkAll();
        }
        foreach (var draw in layer.Draws)
            Compare(draw);
        ForgetMissing();
        if (Count == 0)
            return;
        Meshes.Clear();
        foreach (var shown in _shown.Values)
            Meshes.Add(shown.Placed);
        Meshes.Sort(PlacedMesh.DrawingOrder);
    }

    public void MarkAll() => Stale.Add(new(Vector2.Zero, _layout.Lens.Pixels), _layout.Lens.Pixels);

    private void Compare(in MeshDraw draw)
    {
        ref var shown = ref CollectionsMarshal.GetValueRefOrAddDefault(
            _shown, (draw.Renderer, draw.Mesh, draw.Surface), out bool known);
        if (known && FarthestMove(shown.World, draw) * _layout.Lens.PixelsPerUnit < Unnoticed)
        {
            shown.Frame = _frame;
            return;
        }
        if (known)
            Mark(shown.Placed);
        shown = new(draw.World, PlacedMesh.Of(draw, _layout.Lens), _frame);
        Mark(shown.Placed);
        Count++;
    }

    private static float FarthestMove(in Matrix4x4 before, in MeshDraw now)
    {
        var change = now.World - before;
        return Vector3.Transform(now.Mesh.Bounds.Center, change).Length() + PlacedMesh.LargestScale(change) * now.Mesh.Radius;
    }

    private void ForgetMissing()
    {
        foreach (var (key, shown) in _shown)
        {
            if (shown.Frame == _frame)
                continue;
            Mark(shown.Placed);
            _shown.Remove(key);
            Count++;
        }
    }

    private void Mark(in PlacedMesh placed) => Stale.Add(_layout.Reach(placed), _layout.Lens.Pixels);

    private record struct Shown(Matrix4x4 World, PlacedMesh Placed, long Frame);
}
