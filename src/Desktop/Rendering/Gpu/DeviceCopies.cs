/*
 * Caches one copy per source object: the indexer finds or makes it and stamps it with the current
 * frame, and EndFrame, called once a frame, advances that count and sweeps out old copies at
 * intervals.
 */
namespace Vantrel.Desktop.Rendering.Gpu;

/// <summary>The graphics device's copies of things in main memory. Each is made at first use, and freed when long unused.</summary>
internal sealed class DeviceCopies<TSource, TCopy>(Func<TSource, TCopy> copy, int framesKept) : IDisposable
    where TSource : class
    where TCopy : IDisposable
{
    private const int FramesBetweenSweeps = 30;

    private readonly Dictionary<TSource, Entry> _entries = new(ReferenceEqualityComparer.Instance);
    private long _frame;

    public TCopy this[TSource source]
    {
        get
        {
            if (!_entries.TryGetValue(source, out var entry))
                _entries[source] = entry = new(copy(source));
            entry.LastUsed = _frame;
            return entry.Copy;
        }
    }

    public void EndFrame()
    {
        // With framesKept at 100, the sweep at frame 300 frees copies last used before frame 200;
        // one used in 200 stays.
        if (++_frame % FramesBetweenSweeps == 0)
            FreeUnusedSince(_frame - framesKept);
    }

    private void FreeUnusedSince(long frame)
    {
        foreach (var (source, entry) in _entries)
        {
            if (entry.LastUsed >= frame)
                continue;
            entry.Copy.Dispose();
            // Dictionary allows removal while it is being enumerated.
            _entries.Remove(source);
        }
    }

    public void Dispose() => FreeUnusedSince(long.MaxValue);

    private sealed record Entry(TCopy Copy)
    {
        public long LastUsed { get; set; }
    }
}
