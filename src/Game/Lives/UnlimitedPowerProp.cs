namespace Vantrel.Game.Lives;

/// <summary>A stretch of time in which levels cost no life. It runs on while the game is closed.</summary>
public sealed class UnlimitedPowerProp
{
    private readonly SerialSlot _tick = new();

    /// <summary>In Unix seconds; 0 for none.</summary>
    public long UnlimitedStartedTime { get; private set; }

    public long UnlimitedDuration { get; private set; }

    public bool Started { get; private set; }

    /// <summary>The start on the real-time clock.</summary>
    public double StartedGameTime { get; private set; }

    public bool IsTiming => Started && UnlimitedDuration > 0 && UnlimitedStartedTime > 0;

    /// <summary>The whole seconds that are left.</summary>
    public long TickTimes => CheckTimeout() ? 0 : (long)(UnlimitedDuration - Elapsed);

    private double Elapsed => Clock.RealTime - StartedGameTime;

    public void SeekTo(long startedTime) => UnlimitedStartedTime = startedTime;

    /// <summary>Starts a stretch of that many seconds, or lengthens the running one.</summary>
    public void Start(long duration)
    {
        if (Started)
            UnlimitedDuration += duration;
        else
            Begin(duration);

        if (CheckTimeout())
            Cancel();
        else
            PowerChange.CreateInstance().Publish();
    }

    private void Begin(long duration)
    {
        if (UnlimitedStartedTime <= 0)
            UnlimitedStartedTime = Clock.UnixSeconds;
        Started = true;
        UnlimitedDuration = duration;
        StartedGameTime = Clock.RealTime - (Clock.UnixSeconds - UnlimitedStartedTime);
        _tick.Current = FrameLoop.Add(FrameStep.Watchers, Tick);
    }

    private void Tick()
    {
        if (CheckTimeout())
            Cancel();
    }

    /// <summary>Whether the stretch is over. A start in the future, as after the clock was set back, counts as over too.</summary>
    public bool CheckTimeout() => Elapsed < 0 || Elapsed >= UnlimitedDuration;

    public void Cancel()
    {
        if (!Started)
            return;

        _tick.Clear();
        StartedGameTime = 0;
        UnlimitedStartedTime = 0;
        UnlimitedDuration = 0;
        Started = false;
        PowerChange.CreateInstance().Publish();
    }
}
