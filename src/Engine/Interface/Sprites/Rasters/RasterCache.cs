using System.Collections.Concurrent;

namespace Vantrel.Engine.Interface.Sprites.Rasters;

/// <summary>Keeps painted sprites for whoever shows them next, and forgets the longest unused ones beyond a budget.</summary>
internal sealed class RasterCache
{
    /// <summary>The sprites grow with the view, so the budget is counted in pictures of its size.</summary>
    private const long BudgetViews = 24;

    private static readonly HostLocal<RasterCache> _current = new(() => new RasterCache());

    private readonly Dictionary<RasterKey, Raster> _rasters = [];
    private readonly List<Raster> _pending = [];
    private long _bytes;
    private long _uses;

    public static RasterCache Current => _current.Value;

    private static long BudgetBytes => BudgetViews * Screen.Width * Screen.Height * Texture.BytesPerPixel;

    public Raster? Find(RasterKey key)
    {
        var raster = _rasters.GetValueOrDefault(key);
        raster?.LastUse = ++_uses;
        return raster;
    }

    public Raster Get(RasterKey key)
    {
        if (Find(key) is { } known)
            return known;

        var raster = new Raster(key);
        _pending.Add(raster);
        return Keep(raster);
    }

    /// <summary>A frame that needs it sooner paints it itself.</summary>
    public async Task PaintAhead(RasterKey key)
    {
        if (Find(key) is not null)
            return;
        var raster = new Raster(key);
        await Workers.RunAside(() => Paint(raster));
        if (Find(key) is null)
            Keep(raster);
    }

    private Raster Keep(Raster raster)
    {
        raster.LastUse = ++_uses;
        _bytes += raster.Texture.Pixels.Length;
        return _rasters[raster.Key] = raster;
    }

    /// <summary>Paints all new sprites in parallel, so that opening a dialog takes about as long as painting its largest part.</summary>
    public void PaintPending()
    {
        if (_pending.Count == 0)
            return;

        if (_pending is [var only])
            Paint(only);
        else
            PaintInParallel();
        _pending.Clear();
        if (_bytes > BudgetBytes)
            Trim(BudgetBytes * 3 / 4);
    }

    /// <summary>Pool threads help when they are free. The frame waits only for what they have begun, not for a busy one to come.</summary>
    private void PaintInParallel()
    {
        var waiting = new ConcurrentQueue<Raster>(_pending.OrderByDescending(raster => raster.Texture.Pixels.Length));
        var unpainted = new CountdownEvent(waiting.Count);
        for (var helpers = Math.Min(waiting.Count, Environment.ProcessorCount) - 1; helpers > 0; helpers--)
            Workers.RunAside(PaintWaiting);
        PaintWaiting();
        unpainted.Wait();

        void PaintWaiting()
        {
            while (waiting.TryDequeue(out var raster))
            {
                Paint(raster);
                unpainted.Signal();
            }
        }
    }

    private static void Paint(Raster raster)
    {
        try
        {
            raster.Paint();
        }
        catch (Exception error)
        {
            Log.Exception(error);
        }
    }

    // It is safe to drop a raster that is still on the screen, because its graphic keeps a reference of its own.
    public void Trim(long keptBytes)
    {
        foreach (var raster in _rasters.Values.OrderBy(raster => raster.LastUse).TakeWhile(_ => _bytes > keptBytes))
        {
            _rasters.Remove(raster.Key);
            _bytes -= raster.Texture.Pixels.Length;
        }
    }
}
