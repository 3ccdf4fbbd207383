using System.Diagnostics;
using System.Runtime.CompilerServices;
using Vantrel.Content.Effects;
using Vantrel.Desktop;
using Vantrel.Game.Connectors;
using Vantrel.Game.Model.Entities;
using Vantrel.Game.Model.Rules;
using Vantrel.Playtest;

namespace Vantrel.Workbench.Benchmarks;

/// <summary>The work of one frame, without the wait for the next.</summary>
internal readonly record struct FrameCost(double Milliseconds, long Bytes);

/// <summary>Runs a window session at its own pace and notes what its frames cost.</summary>
internal sealed class Bench(WindowSession session, float? explainedFrom)
{
    private const double ReadingSeconds = 1;
    private const double SecondsBetweenItems = 0.1;

    private readonly FrameTracer? _tracer = explainedFrom is null ? null : new();
    private FrameCost _lastFrame;

    public static IGame? Game => Scenes.First<PlayConnector>()?.Game;

    public static TimeSpan ProcessAge => DateTime.Now - Process.GetCurrentProcess().StartTime;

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
        for (var end = Clock.RealTime + seconds; Clock.RealTime < end;)
            frames.Add(RunFrame());
        return frames;
    }

    /// <summary>Returns the cost of the frame that brought the condition about, or zero if it held already.</summary>
    public FrameCost RunUntil(Func<bool> condition, [CallerArgumentExpression(nameof(condition))] string what = "")
    {
        FrameCost last = default;
        for (var end = Clock.RealTime + Playthrough.Patience; !condition(); last = RunFrame())
        {
            if (Clock.RealTime > end)
                throw new CannotStartException($"The benchmark has waited in vain for {what}; the route is {Sight.Route}.");
        }

        return last;
    }

    /// <summary>Looks at the screen for a moment, closes whatever lies over the route, and taps a button on it.</summary>
    public void Tap(string route, string button)
    {
        Element? found = null;
        RunUntil(() =>
        {
            Run(ReadingSeconds);
            if (Sight.Route != route)
                InputQueue.Current.PressKey(Key.Escape);
            return Sight.Route == route && (found = Sight.Find(button)) is not null;
        }, $"the button {button} of {route}");
        InputQueue.Current.Tap(Sight.Middle(found!));
    }

    /// <summary>
    /// Gives the longest frame until the condition holds, while a hand acts every second. What the closed cover between two scenes hides
    /// does not count.
    /// </summary>
    public double LongestInSight(Action hand, Func<bool> condition, [CallerArgumentExpression(nameof(condition))] string what = "")
    {
        var longest = 0.0;
        var nextAct = Clock.RealTime + ReadingSeconds;
        _lastFrame = default;
        RunUntil(() =>
        {
            if (Scenes.First<TransitionCover>() is not { Opening: 0 })
                longest = Math.Max(longest, _lastFrame.Milliseconds);
            if (condition())
                return true;
            if (Clock.RealTime < nextAct)
                return false;
            hand();
            nextAct = Clock.RealTime + ReadingSeconds;
            return false;
        }, what);
        return longest;
    }

    /// <summary>The magic tile comes last, since its skill might take away items that are still to be collected.</summary>
    public void WinLevel() => Collect(Game!.Collectables().OrderBy(item => item is IMagicEntity).ByKind().SelectMany(kind => kind));

    /// <summary>No frame follows the last item, so that the dialog which it brings opens within the measurement.</summary>
    public void Collect(IEnumerable<ICollectable> items)
    {
        foreach (var item in items)
        {
            Run(SecondsBetweenItems);
            Game!.Collect(item);
        }
    }

    public FrameCost RunFrame()
    {
        _tracer?.Begin();
        long bytes = GC.GetAllocatedBytesForCurrentThread(), start = Stopwatch.GetTimestamp();
        session.Host.RunFrame();
        var cost = new FrameCost(Stopwatch.GetElapsedTime(start).TotalMilliseconds, GC.GetAllocatedBytesForCurrentThread() - bytes);
        if (cost.Milliseconds > explainedFrom)
            Console.WriteLine($"  at {Clock.RealTime:0.00} s, {cost.Milliseconds:0.0} ms: {_tracer!.Describe(session.LastDraw)}");
        session.WaitForNextFrame();
        return _lastFrame = cost;
    }
}
