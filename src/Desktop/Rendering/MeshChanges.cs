using System.Runtime.InteropServices;
using Vantrel.Desktop.Rendering.Gpu;
using Vantrel.Desktop.Rendering.Pile;

namespace Vantrel.Desktop.Rendering;

/// <summary>
/// Compares a layer of meshes with what its kept picture shows, to find what must be drawn again. In the pile, where settling items
/// keep creeping, a software driver is spared the moves too small to see until they add up. Otherwise every move counts.
/// </summary>
internal sealed class MeshChanges
{
    /// <summary>A mesh that has moved by less than this, in world units, stays as it was drawn: about a design pixel.</summary>
    private const float Unnoticed = 0.009f;

    /// <summary>The larger limit that holds after a frame in which several meshes changed, when the eye is busy with those.</summary>
    private const float UnnoticedInCommotion = 0.025f;
    private const int Commotion = 4;

    private readonly Dictionary<(MeshRenderer, Mesh, Surface), Shown> _shown = [];
    private Lens _lens;
    private long _frame;

    /// <summary>The meshes as the picture is to show them, in drawing order.</summary>
    public List<PlacedMesh> Meshes { get; } = [];

    /// <summary>How many meshes came, went or moved.</summary>
    public int Count { get; private set; }

    /// <summary>Adds the tiles in which a mesh came, went or moved.</summary>
    public void Compare(MeshLayer layer, in Lens lens, TileMask stale)
    {
        var unnoticedInPile = Count >= Commotion ? UnnoticedInCommotion : Unnoticed;
        var unnoticed = Gl.IsSoftware && layer.Kind == MeshLayerKind.Pile ? unnoticedInPile : float.Epsilon;
        Count = 0;
        _frame++;
        if (lens != _lens)
        {
            _lens = lens;
            _shown.Clear();
            foreach (var placed in Meshes)
                stale.Add(placed.Covers);
            Meshes.Clear();
        }
        foreach (var draw in layer.Draws)
            Compare(draw, unnoticed, stale);
        ForgetMissing(stale);
        if (Count > 0)
            ListMeshes();
    }

    private void Compare(in MeshDraw draw, float unnoticed, TileMask stale)
    {
        ref var shown = ref CollectionsMarshal.GetValueRefOrAddDefault(_shown, (draw.Renderer, draw.Mesh, draw.Surface), out var known);
        shown.Frame = _frame;
        if (known && FarthestMove(shown.World, draw) < unnoticed)
            return;
        if (known)
            stale.Add(shown.Placed.Covers);
        shown.World = draw.World;
        shown.Placed = PlacedMesh.Of(draw, _lens);
        stale.Add(shown.Placed.Covers);
        Count++;
    }

    private static float FarthestMove(in Matrix4x4 before, in MeshDraw now)
    {
        var change = now.World - before;
        return Vector3.Transform(now.Mesh.Bounds.Center, change).Length() + PlacedMesh.LargestScale(change) * now.Mesh.Radius;
    }

    private void ForgetMissing(TileMask stale)
    {
        foreach (var (key, shown) in _shown)
        {
            if (shown.Frame == _frame)
                continue;
            stale.Add(shown.Placed.Covers);
            _shown.Remove(key);
            Count++;
        }
    }

    private void ListMeshes()
    {
        Meshes.Clear();
        foreach (var shown in _shown.Values)
            Meshes.Add(shown.Placed);
        Meshes.Sort(PlacedMesh.DrawingOrder);
    }

    private record struct Shown(Matrix4x4 World, PlacedMesh Placed, long Frame);
}
