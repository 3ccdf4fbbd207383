namespace Vantrel.Game.Lives;

/// <summary>
/// Gives a life for every full period. The period's start is saved as a wall-clock time, but while the game runs it is measured on
/// real time, so changing the system's clock during play gains nothing.
/// </summary>
public sealed class FixedDurationTimer(PowerManager owner)
{
    public const int PeriodSeconds = 1800;

    private readonly SerialSlot _tick = new();

    public bool Started { get; private set; }

    /// <summary>The start of the period in Unix seconds; 0 for none.</summary>
    public long StartedTimestamp { get; private set; }

    /// <summary>The same moment on the real-time clock.</summary>
    public double StartedGameTime { get; private set; }

    /// <summary>True while a period has been started and too little time has passed since to refill all missing lives.</summary>
    public bool IsTiming =>
        StartedTimestamp > 0
        && Clock.UnixSeconds - StartedTimestamp < (PowerManager.MaxPower - owner.Power) * PeriodSeconds
        && !owner.IsFull;

    /// <summary>The whole seconds until the next life.</summary>
    public int TickTimes => (int)Math.Max(0, PeriodSeconds - Elapsed);

    private double Elapsed => Clock.RealTime - StartedGameTime;

    public void SeekTo(long startedTime) => StartedTimestamp = startedTime;

    public void Start()
    {
        if (Started || owner.IsFull)
            return;

        Started = true;
        BeginAt(StartedTimestamp > 0 ? StartedTimestamp : Clock.UnixSeconds);
        _tick.Current = FrameLoop.Add(FrameStep.Watchers, Tick);
    }

    private void BeginAt(long timestamp)
    {
        StartedTimestamp = timestamp;
        StartedGameTime = Clock.RealTime - (Clock.UnixSeconds - timestamp);
    }

    private void Tick()
    {
        if (Elapsed < 0)
        {
            // The saved start lies in the future: the system's clock was set back.
            BeginAt(Clock.UnixSeconds);
            PowerChange.CreateInstance().Publish();
        }
        else if (Elapsed >= PeriodSeconds)
        {
            StartedGameTime += PeriodSeconds;
            StartedTimestamp += PeriodSeconds;
            owner.Increment();
        }
    }

    public void Cancel()
    {
        StartedTimestamp = 0;
        StartedGameTime = 0;
        Started = false;
        _tick.Clear();
    }
}
