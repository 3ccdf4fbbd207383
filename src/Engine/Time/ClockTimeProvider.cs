/*
 * Puts the standard TimeProvider on the engine's Clock, with the real flag choosing which tick
 * count drives timestamps and timers. CreateTimer hands each FrameTimer to Scheduler.Update, whose
 * polls compare the due tick with the current one. Disposing only sets a flag, and the next poll
 * then returns false so that the scheduler drops the timer.
 */
namespace Vantrel.Engine.Time;

/// <summary>
/// Timers that fire on the main thread, at most once a frame. Missed ticks are not made up, and a late one does not delay those after it.
/// </summary>
internal sealed class ClockTimeProvider(bool real) : TimeProvider
{
    public override long TimestampFrequency => TimeSpan.TicksPerSecond;

    public override TimeZoneInfo LocalTimeZone => Clock.Zone;

    public override long GetTimestamp() => Clock.TicksOf(real);

    public override DateTimeOffset GetUtcNow() => new(Clock.UtcNow.Ticks, TimeSpan.Zero);

    public override ITimer CreateTimer(TimerCallback callback, object? state, TimeSpan dueTime, TimeSpan period)
    {
        var timer = new FrameTimer(() => callback(state), real);
        timer.Change(dueTime, period);
        Scheduler.Update.Add(timer);
        return timer;
    }

    private sealed class FrameTimer(Action tick, bool real) : ITimer, IPolled
    {
        private const long Never = long.MaxValue;

        private long _due = Never;
        private long _period;
        private bool _isDisposed;

        public bool Change(TimeSpan dueTime, TimeSpan period)
        {
            // Infinite is -1 ms, so without its own case it would be due at once.
            _due = dueTime == Timeout.InfiniteTimeSpan ? Never : Clock.TicksOf(real) + dueTime.Ticks;
            _period = period.Ticks;
            return !_isDisposed;
        }

        public bool Poll()
        {
            var now = Clock.TicksOf(real);
            if (!_isDisposed && now >= _due)
            {
                // Set before the callback runs, so that a Change made inside it stands. Due at 100
                // with period 30 and polled at 170, the next is 170 + 30 - 70 % 30 = 190. A zero
                // or infinite period ends in Never.
                _due = _period > 0 ? now + _period - (now - _due) % _period : Never;
                Log.Guard(tick);
            }

            return !_isDisposed;
        }

        public void Dispose() => _isDisposed = true;

        public ValueTask DisposeAsync()
        {
            Dispose();
            return default;
        }
    }
}
