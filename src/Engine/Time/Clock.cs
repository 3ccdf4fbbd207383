using R3;

namespace Vantrel.Engine.Time;

/// <summary>Game time, real time and the wall clock. They are sampled once a frame, so all readings in a frame agree.</summary>
public static class Clock
{
    public const float FixedStep = 0.02f;

    private const long FixedTicks = 200_000;
    private const long LongestFrameTicks = 3_333_330;
    private const float LongestUnscaledStep = 0.1f;

    private static readonly HostLocal<State> _state = new(() => new State(new ManualTime(DateTime.UnixEpoch, TimeZoneInfo.Utc)));

    /// <summary>Timers on scaled time, for R3's intervals.</summary>
    public static TimeProvider GameTimer { get; } = new ClockTimeProvider(real: false);

    /// <summary>Timers on real time, for R3's intervals.</summary>
    public static TimeProvider RealTimer { get; } = new ClockTimeProvider(real: true);

    public static long FrameCount => _state.Value.FrameCount;

    public static double Time => ToSeconds(Ticks);

    public static double RealTime => ToSeconds(RealTicks);

    public static long Ticks => _state.Value.Ticks;

    public static long RealTicks => _state.Value.RealTicks;

    public static long DeltaTicks => _state.Value.DeltaTicks;

    public static long RealDeltaTicks => _state.Value.RealDeltaTicks;

    public static float Delta => (float)ToSeconds(DeltaTicks);

    public static float RealDelta => (float)ToSeconds(RealDeltaTicks);

    /// <summary>The step of unscaled tweens and animations: capped, so that a blocking load does not swallow them.</summary>
    public static float UnscaledDelta => MathF.Min(RealDelta, LongestUnscaledStep);

    /// <summary>The sum of those steps. It tells how long something has been in sight.</summary>
    public static double UnscaledTime => _state.Value.UnscaledTime;

    /// <summary>How far this frame lies between the last fixed step and the next, from 0 to 1.</summary>
    public static float FixedAlpha => Numbers.Clamp01((float)_state.Value.UnsteppedTicks / FixedTicks);

    public static float TimeScale
    {
        get => _state.Value.TimeScale;
        set => _state.Value.TimeScale = value;
    }

    public static bool IsSuspended => _state.Value.Suspensions > 0;

    /// <summary>The time at which this frame began. Other threads, and code between two frames, get the live clock.</summary>
    public static DateTime UtcNow => _state.Value.FrameUtc is { } sampled && MainThread.IsCurrent ? sampled : LiveUtcNow;

    public static DateTime LiveUtcNow => _state.Value.Source.UtcNow;

    public static DateTime LocalNow => ToLocal(UtcNow);

    public static TimeZoneInfo Zone => _state.Value.Source.Zone;

    public static long UnixMilliseconds => ToUnixMilliseconds(UtcNow);

    public static long UnixSeconds => (long)Math.Round((UtcNow - DateTime.UnixEpoch).TotalSeconds);

    /// <summary>Local days since 1970, rounded up: it changes at local midnight.</summary>
    public static int DayNumber => (int)Math.Ceiling((LocalNow - DateTime.UnixEpoch).TotalDays);

    public static DateTime ToLocal(DateTime utc) => TimeZoneInfo.ConvertTimeFromUtc(DateTime.SpecifyKind(utc, DateTimeKind.Utc), Zone);

    public static long ToUnixMilliseconds(DateTime utc) => (long)Math.Round((utc - DateTime.UnixEpoch).TotalMilliseconds);

    /// <summary>Rounds to whole microseconds, which takes off the error of a single-precision duration.</summary>
    public static long ToTicks(double seconds) => (long)Math.Round(Math.Min(seconds, int.MaxValue) * 1e6) * TimeSpan.TicksPerMicrosecond;

    public static double ToSeconds(long ticks) => (double)ticks / TimeSpan.TicksPerSecond;

    /// <summary>Stops scaled time and all sound until the result is disposed. <see cref="TimeScale"/> keeps its value.</summary>
    public static IDisposable Suspend()
    {
        var state = _state.Value;
        state.Suspensions++;
        return Disposable.Create(() => state.Suspensions--);
    }

    internal static long TicksOf(bool real) => real ? RealTicks : Ticks;

    internal static void Start(ITimeSource source) => _state.Value = new State(source);

    internal static void BeginFrame()
    {
        var state = _state.Value;
        state.FrameCount++;
        state.FrameUtc = state.Source.UtcNow;
        state.RealDeltaTicks = state.Source.Elapsed.Ticks - state.RealTicks;
        state.RealTicks += state.RealDeltaTicks;
        state.UnscaledTime += UnscaledDelta;
        state.DeltaTicks = IsSuspended ? 0 : (long)(Math.Min(state.RealDeltaTicks, LongestFrameTicks) * (double)state.TimeScale);
        state.Ticks += state.DeltaTicks;
        state.UnsteppedTicks += state.DeltaTicks;
    }

    internal static bool TakeFixedStep()
    {
        if (_state.Value.UnsteppedTicks < FixedTicks)
            return false;
        _state.Value.UnsteppedTicks -= FixedTicks;
        return true;
    }

    internal static void EndFrame() => _state.Value.FrameUtc = null;

    private sealed class State(ITimeSource source)
    {
        public readonly ITimeSource Source = source;
        public long FrameCount, Ticks, DeltaTicks, RealDeltaTicks, UnsteppedTicks;
        public long RealTicks = source.Elapsed.Ticks;
        public double UnscaledTime;
        public float TimeScale = 1;
        public int Suspensions;
        public DateTime? FrameUtc;
    }
}
