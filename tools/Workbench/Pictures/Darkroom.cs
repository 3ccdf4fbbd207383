using Vantrel.Desktop;

namespace Vantrel.Workbench.Pictures;

/// <summary>Opens things on a headless host of their own, lets them run, and takes pictures of them with the real renderer.</summary>
internal sealed class Darkroom : IDisposable
{
    private readonly VirtualScreen? _screen = VirtualScreen.StartIfNeeded();
    private readonly Photographer _photographer = new();

    /// <summary>A picture is written even when errors were logged on the way, but the run does not count as a success.</summary>
    public int ExitCode { get; private set; }

    /// <summary>One picture, or a strip of them if the options ask for it. The crop counts design pixels from the upper left.</summary>
    public List<Picture> Shoot(string address, Arguments options, PixelSize size, Area? crop = null, Action<Studio>? arrange = null)
    {
        using var studio = new Studio(address, options, size);
        var printsAll = options.Has("log");
        Log.Written += entry => Print(address, entry, printsAll);
        var preview = Preview.For(address);
        preview.Open(studio);
        arrange?.Invoke(studio);
        var opened = Clock.RealTime;
        ScheduleTaps(options.Numbers("taps") ?? []);
        return [.. Moments(options, studio.Seconds).Select(moment =>
        {
            studio.Host.Step(Math.Max(0, opened + moment - Clock.RealTime));
            return new Picture(Take(), crop, $"{moment:0.00} s");
        })];
    }

    /// <summary>What the running host shows now.</summary>
    public Texture Take() => _photographer.Take();

    private void Print(string address, LogEntry entry, bool printsAll)
    {
        if (entry.IsError)
            ExitCode = Desktop.ExitCode.Crash;
        if (entry.IsError || printsAll)
            Console.Error.WriteLine($"{address}: {entry}");
    }

    private static void ScheduleTaps(float[] numbers)
    {
        if (numbers.Length % 3 != 0)
            throw new CannotStartException("--taps takes three numbers for each tap: X,Y,SECONDS.");
        foreach (var tap in numbers.Chunk(3))
            TapLater(new Vector2(tap[0], Studio.DesignSize.Y - tap[1]) * Screen.Size / Studio.DesignSize, tap[2]).Detach();
    }

    private static async Task TapLater(Vector2 position, float seconds)
    {
        await Wait.RealSeconds(seconds);
        InputQueue.Current.Tap(position);
    }

    private static IEnumerable<float> Moments(Arguments options, float usualSeconds)
    {
        float last = options.Number("seconds", usualSeconds), first = options.Number("from", 0);
        var count = options.Whole("strip", 1);
        return count <= 1 ? [last] : Enumerable.Range(0, count).Select(i => float.Lerp(first, last, i / (count - 1f)));
    }

    public void Dispose()
    {
        _photographer.Dispose();
        _screen?.Dispose();
    }
}
