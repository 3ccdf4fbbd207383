using System.Runtime.CompilerServices;

namespace Vantrel.Desktop.Rendering.Pile;

/// <summary>A set of the tiles into which the view is divided. Areas are given as shares of the view, from 0 to 1.</summary>
public sealed class TileMask
{
    private const int Columns = 36;
    private const int Rows = 64;

    private static readonly Vector2 _grid = new(Columns, Rows);
    private static readonly Vector2 _lastTile = _grid - Vector2.One;

    /// <summary>A margin in tiles, because the driver moves corners a little when it rounds them.</summary>
    private static readonly Vector2 _slack = new(0.01f);

    /// <summary>One bit for each tile of a row.</summary>
    private readonly ulong[] _rows = new ulong[Rows];

    public bool IsEmpty => !_rows.AsSpan().ContainsAnyExcept(0UL);

    /// <summary>How much of the view these tiles cover.</summary>
    public float Share
    {
        get
        {
            var count = 0;
            foreach (var row in _rows)
                count += BitOperations.PopCount(row);
            return (float)count / (Columns * Rows);
        }
    }

    public void Clear() => Array.Clear(_rows);

    public void Add(Area area)
    {
        var (columns, bottom, top) = TilesOf(area);
        for (var row = bottom; row < top; row++)
            _rows[row] |= columns;
    }

    public void Add(TileMask other)
    {
        for (var row = 0; row < Rows; row++)
            _rows[row] |= other._rows[row];
    }

    /// <summary>Empties the other set, then moves whole rows into it, from the bottom, until it has that share of the view.</summary>
    public void MoveTo(TileMask other, float share)
    {
        other.Clear();
        for (int row = 0, moved = 0; row < Rows && moved < share * Rows * Columns; row++)
        {
            moved += BitOperations.PopCount(_rows[row]);
            other._rows[row] = _rows[row];
            _rows[row] = 0;
        }
    }

    public bool Contains(Area area)
    {
        var (columns, bottom, top) = TilesOf(area);
        var found = columns;
        for (var row = bottom; row < top; row++)
            found &= _rows[row];
        return found == columns;
    }

    /// <summary>Whether the rectangle round a triangle reaches into this set.</summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public bool Touches(Vector2 a, Vector2 b, Vector2 c)
    {
        var min = Vector2.ClampNative(Vector2.MinNative(a, Vector2.MinNative(b, c)) * _grid - _slack, Vector2.Zero, _lastTile);
        var max = Vector2.ClampNative(Vector2.MaxNative(a, Vector2.MaxNative(b, c)) * _grid + _slack, Vector2.Zero, _lastTile);
        ulong found = 0;
        for (var row = float.ConvertToIntegerNative<int>(min.Y); row <= max.Y; row++)
            found |= _rows[row];
        return (found & (2UL << float.ConvertToIntegerNative<int>(max.X)) - 1) >> float.ConvertToIntegerNative<int>(min.X) != 0;
    }

    /// <summary>The smallest rectangle round the tiles of this set that the area touches; empty if there are none.</summary>
    public Area Within(Area area)
    {
        var (columns, bottom, top) = TilesOf(area);
        while (bottom < top && (_rows[bottom] & columns) == 0)
            bottom++;
        while (bottom < top && (_rows[top - 1] & columns) == 0)
            top--;
        ulong found = 0;
        for (var row = bottom; row < top; row++)
            found |= _rows[row] & columns;
        return found == 0 ? default : AreaOf(found, bottom, top);
    }

    /// <summary>Fills the list with rectangles that cover exactly the tiles of this set.</summary>
    public void ToAreas(List<Area> areas)
    {
        areas.Clear();
        Span<ulong> left = stackalloc ulong[Rows];
        _rows.CopyTo(left);
        for (var bottom = 0; bottom < Rows; bottom++)
        {
            while (left[bottom] != 0)
            {
                // Adding its lowest bit to a row carries through the first run of set bits and no further.
                var run = left[bottom] & ~(left[bottom] + (left[bottom] & (0 - left[bottom])));
                var top = bottom;
                while (top < Rows && (left[top] & run) == run)
                    left[top++] &= ~run;
                areas.Add(AreaOf(run, bottom, top));
            }
        }
    }

    private static (ulong Columns, int Bottom, int Top) TilesOf(Area area)
    {
        var min = Vector2.Clamp(area.Min * _grid, Vector2.Zero, _grid);
        var max = Vector2.Clamp(area.Max * _grid, Vector2.Zero, _grid);
        return (((1UL << (int)MathF.Ceiling(max.X)) - 1) & ~((1UL << (int)min.X) - 1), (int)min.Y, (int)MathF.Ceiling(max.Y));
    }

    private static Area AreaOf(ulong columns, int bottom, int top) => new(
        new Vector2(BitOperations.TrailingZeroCount(columns), bottom) / _grid,
        new Vector2(BitOperations.Log2(columns) + 1, top) / _grid);
}
