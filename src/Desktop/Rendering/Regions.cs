using System.Runtime.InteropServices;

namespace Vantrel.Desktop.Rendering;

/// <summary>A few rectangles of whole pixels that cover all that was added to them and never overlap each other.</summary>
public sealed class Regions
{
    private readonly List<Area> _areas = [];

    public ReadOnlySpan<Area> Areas => CollectionsMarshal.AsSpan(_areas);

    public void Clear() => _areas.Clear();

    public void Add(Area area, Vector2 viewSize)
    {
        area = WholePixels(area).Intersect(new(Vector2.Zero, viewSize));
        if (area.IsEmpty)
            return;
        for (int i = _areas.Count - 1; i >= 0; i--)
        {
            if (!_areas[i].Overlaps(area))
                continue;
            area = area.Join(_areas[i]);
            _areas.RemoveAt(i);

            // The joined rectangle may reach some that were passed already.
            i = _areas.Count;
        }
        _areas.Add(area);
    }

    /// <summary>Even numbers stay whole at every supersampling.</summary>
    private static Area WholePixels(Area area) => new(
        Vector2.Round(area.Min / 2, MidpointRounding.ToNegativeInfinity) * 2,
        Vector2.Round(area.Max / 2, MidpointRounding.ToPositiveInfinity) * 2);
}
