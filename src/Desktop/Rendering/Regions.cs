using System.Runtime.InteropServices;

namespace Vantrel.Desktop.Rendering;

/// <summary>A few rectangles, as shares of the view, that cover all that was added to them and never overlap each other.</summary>
internal sealed class Regions
{
    private readonly List<Area> _areas = [];

    public ReadOnlySpan<Area> Areas => CollectionsMarshal.AsSpan(_areas);

    public void Clear() => _areas.Clear();

    public void Add(Area area)
    {
        area = area.Intersect(Area.Unit);
        if (area.IsEmpty)
            return;
        for (var i = _areas.Count - 1; i >= 0; i--)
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
}
