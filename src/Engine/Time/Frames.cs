using R3;

namespace Vantrel.Engine.Time;

/// <summary>The frame's steps as sources of R3 streams: <c>Observable.EveryUpdate(Frames.Update)</c>.</summary>
public static class Frames
{
    public static FrameProvider Update { get; } = new StepProvider(FrameStep.Watchers);

    public static FrameProvider AfterUpdate { get; } = new StepProvider(FrameStep.AfterUpdateStreams);

    public static FrameProvider Fixed { get; } = new StepProvider(FrameStep.FixedStreams);

    /// <summary>
    /// Gives the value inside the subscribe call, then compares once a frame and reports changes.
    /// A change is therefore never reported inside the call that made it.
    /// </summary>
    public static Observable<T> Watch<T>(Func<T> read, CancellationToken until = default) =>
        Observable.EveryValueChanged(read, static current => current(), Update, until);

    private sealed class StepProvider(FrameStep step) : FrameProvider
    {
        private readonly HostLocal<Scheduler> _scheduler = new(() => Scheduler.At(step));

        public override long GetFrameCount() => Clock.FrameCount;

        public override void Register(IFrameRunnerWorkItem callback) =>
            _scheduler.Value.Add(new Subscriber(callback), fromNextFrame: false);
    }

    private sealed class Subscriber(IFrameRunnerWorkItem item) : IPolled
    {
        public bool Poll() => item.MoveNext(Clock.FrameCount);
    }
}
