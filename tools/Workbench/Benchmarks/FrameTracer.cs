using System.Diagnostics;
using System.Runtime;
using Vantrel.Desktop;

namespace Vantrel.Workbench.Benchmarks;

/// <summary>Tells where the time of a frame went. Each step is charged with all that ran since the step before it.</summary>
internal sealed class FrameTracer
{
    private const double LeastShownMilliseconds = 0.7;

    private readonly double[] _steps = new double[Enum.GetValues<FrameStep>().Length];
    private readonly List<IDisposable> _listeners = [];
    private long _mark;
    private TimeSpan _compiling;
    private TimeSpan _collecting;

    public void Begin()
    {
        // Subscribes again for each frame, so that these listeners run after those of any system that has started meanwhile.
        _listeners.ForEach(listener => listener.Dispose());
        _listeners.Clear();
        _listeners.AddRange(Enum.GetValues<FrameStep>().Select(step => FrameLoop.Add(step, () => Charge(step))));
        Array.Clear(_steps);
        _compiling = JitInfo.GetCompilationTime(currentThread: true);
        _collecting = GC.GetTotalPauseDuration();
        _mark = Stopwatch.GetTimestamp();
    }

    private void Charge(FrameStep step)
    {
        _steps[(int)step] += Stopwatch.GetElapsedTime(_mark).TotalMilliseconds;
        _mark = Stopwatch.GetTimestamp();
    }

    public string Describe(DrawTimes drawing)
    {
        (string Name, double Milliseconds)[] shares =
        [
            .. Enum.GetValues<FrameStep>().Select(step => (step.ToString(), _steps[(int)step])),
            ("| rendering", drawing.Rendering.TotalMilliseconds),
            ("| presenting", drawing.Presenting.TotalMilliseconds),
            ("| compiling", (JitInfo.GetCompilationTime(currentThread: true) - _compiling).TotalMilliseconds),
            ("| collecting", (GC.GetTotalPauseDuration() - _collecting).TotalMilliseconds),
        ];
        return string.Join(' ', shares
            .Where(share => share.Milliseconds >= LeastShownMilliseconds)
            .Select(share => $"{share.Name} {share.Milliseconds:0.0}"));
    }
}
