using System.Diagnostics;
using System.Runtime.CompilerServices;
using Vantrel.Desktop;
using Vantrel.Playtest;

namespace Vantrel.Workbench.Benchmarks;

/// <summary>The work of one frame, without the wait for the next.</summary>
internal readonly record struct FrameCost(double Milliseconds, long Bytes);

/// <summary>Runs a window session at its own pace and notes what its frames cost.</summary>
internal sealed class Bench(WindowSession session)
{
    public WindowSession Session => session;

    public static void Print(string figure, double value) => Console.WriteLine($"{figure} {value:0.#}");

    public static double Percentile(IEnumerable<double> values, int percent)
    {
        double[] sorted = [.. values.Order()];
        return sorted[(sorted.Length - 1) * percent / 100];
    }

    public List<FrameCost> Run(double seconds)
    {
        List<FrameCost> frames = [];
        for (double end = Clock.RealTime + seconds; Clock.RealTime < end;)
            frames.Add(RunFrame());
        return frames;
    }

    public void RunUntil(Func<bool> condition, [CallerArgumentExpression(nameof(condition))] string what = "")
    {
        for (double end = Clock.RealTime + Playthrough.Patience; !condition(); RunFrame())
        {
            if (Clock.RealTime > end)
                throw new CannotStartException($"The benchmark has waited in vain for {what}; the route is {Sight.Route}.");
        }
    }

    public FrameCost RunFrame()
    {
        long bytes = GC.GetAllocatedBytesForCurrentThread(), start = Stopwatch.GetTimestamp();
        session.Host.RunFrame();
        var cost = new FrameCost(Stopwatch.GetElapsedTime(start).TotalMilliseconds, GC.GetAllocatedBytesForCurrentThread() - bytes);
        session.WaitForNextFrame();
        return cost;
    }
}
