using System.Runtime.InteropServices;
using Vantrel.Desktop.Rendering.Pile;

namespace Vantrel.Desktop.Rendering.Flat;

/// <summary>
/// Finds the parts of the view that look different from the frame before, by a fingerprint of all that is painted on each tile.
/// </summary>
internal sealed class FrameChanges
{
    private const int Columns = 9;
    private const int Rows = 16;
    private const float RoundingMargin = 1e-4f;
    private const ulong Scrambler = 0x9E3779B97F4A7C15;

    private static readonly Vector2 _grid = new(Columns, Rows);

    private readonly TileMask _changed = new();
    private ulong[] _prints = new ulong[Columns * Rows];
    private ulong[] _earlierPrints = new ulong[Columns * Rows];
    private Vector2 _viewSize;

    public void Begin(Vector2 viewSize)
    {
        (_prints, _earlierPrints) = (_earlierPrints, _prints);
        _viewSize = viewSize;
        Array.Clear(_prints);
    }

    /// <summary>Notes triangles and returns the pixels that they may paint. The stamp is a number that identifies their texture.</summary>
    public Area Add(ReadOnlySpan<FlatVertex> vertices, Area clip, int stamp)
    {
        Area? all = null;
        var seed = Mix((uint)stamp, MemoryMarshal.Cast<Area, ulong>([clip]));
        for (var i = 0; i < vertices.Length; i += 3)
        {
            var reach = PatchPainter.ReachOf(vertices.Slice(i, 3));
            Mark(reach.Intersect(clip), Mix(seed, MemoryMarshal.Cast<FlatVertex, ulong>(vertices.Slice(i, 3))));
            all = all?.Join(reach) ?? reach;
        }
        return all?.Intersect(clip) ?? default;
    }

    /// <summary>Notes pixels whose texture has been drawn into.</summary>
    public void Touch(Area pixels)
    {
        var (min, max) = TilesOf(pixels);
        AddChanged(min, max);
    }

    private void AddChanged(Vector2 min, Vector2 max) => _changed.Add(new Area(min / _grid, max / _grid).Grown(-RoundingMargin));

    /// <summary>The tiles that these pixels touch, with a pixel to spare, since the edges of tiles do not fall on whole pixels.</summary>
    private Area TilesOf(Area pixels)
    {
        var min = Vector2.Truncate((pixels.Min - Vector2.One) / _viewSize * _grid);
        var max = Vector2.Round((pixels.Max + Vector2.One) / _viewSize * _grid, MidpointRounding.ToPositiveInfinity);
        return new(Vector2.Clamp(min, Vector2.Zero, _grid), Vector2.Clamp(max, Vector2.Zero, _grid));
    }

    private void Mark(Area pixels, ulong print)
    {
        var (min, max) = TilesOf(pixels);
        for (var row = (int)min.Y; row < (int)max.Y; row++)
        {
            for (var tile = row * Columns + (int)min.X; tile < row * Columns + (int)max.X; tile++)
                _prints[tile] = Mix(_prints[tile], print);
        }
    }

    private static ulong Mix(ulong print, ReadOnlySpan<ulong> words)
    {
        foreach (var word in words)
            print = Mix(print, word);
        return print;
    }

    private static ulong Mix(ulong print, ulong word) => BitOperations.RotateLeft((print ^ word) * Scrambler, 29) + Scrambler;

    /// <summary>Fills the list with the changed parts, as shares of the view.</summary>
    public void Finish(List<Area> areas)
    {
        for (var tile = 0; tile < _prints.Length; tile++)
        {
            var corner = new Vector2(tile % Columns, tile / Columns);
            if (_prints[tile] != _earlierPrints[tile])
                AddChanged(corner, corner + Vector2.One);
        }
        _changed.ToAreas(areas);
        _changed.Clear();
    }
}
