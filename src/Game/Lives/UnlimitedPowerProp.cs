namespace Vantrel.Game.Lives;

/// <summary>
/// A stretch of time in which levels cost no life. It runs on while the game is closed, and for how long that was, only the system's
/// clock can tell. That clock may be wrong, and be put right later. So a stretch that seems over is kept, and where the clocks disagree,
/// the one that leaves more is believed.
/// </summary>
public sealed class UnlimitedPowerProp
{
    private long _firstStart;

    /// <summary>Where the start lay on the real-time clock, by what the system's clock said when the stretch began or was read.</summary>
    private double _startedGameTime;

    /// <summary>Where it would lie if the game had never been closed since.</summary>
    private double _playedGameTime;

    public long UnlimitedDuration { get; private set; }

    /// <summary>
    /// In Unix seconds; 0 for none. It moves along when the system's clock is put forward during play, or the next start of the game
    /// would take the difference for time that has passed.
    /// </summary>
    public long UnlimitedStartedTime =>
        UnlimitedDuration > 0 ? Math.Max(_firstStart, Clock.UnixSeconds - (long)Math.Ceiling(Clock.RealTime - _startedGameTime)) : 0;

    /// <summary>The seconds since the start in which the game was open. So many have passed, whatever the system's clock says.</summary>
    public long UnlimitedPlayed => UnlimitedDuration > 0 ? (long)Played : 0;

    /// <summary>The seconds that are left if no time has passed with the game closed.</summary>
    public long Unplayed => UnlimitedDuration - UnlimitedPlayed;

    public bool IsTiming => Elapsed < UnlimitedDuration;

    /// <summary>The whole seconds that are left.</summary>
    public long TickTimes => (long)Math.Max(0, UnlimitedDuration - Elapsed);

    private double Played => Clock.RealTime - _playedGameTime;

    private double Elapsed => Math.Max(Played, Clock.UnixSeconds - UnlimitedStartedTime);

    /// <summary>Starts a stretch of that many seconds, or lengthens the running one.</summary>
    public void Start(long duration)
    {
        if (IsTiming)
            UnlimitedDuration += duration;
        else
            Begin(Clock.UnixSeconds, duration, played: 0);
        PowerChange.CreateInstance().Publish();
    }

    /// <summary>Puts a new or a saved stretch in the place of the one before.</summary>
    public void Begin(long startedTime, long duration, long played)
    {
        _firstStart = startedTime;
        UnlimitedDuration = duration;
        _playedGameTime = Clock.RealTime - played;
        _startedGameTime = Math.Min(_playedGameTime, Clock.RealTime - (Clock.UnixSeconds - startedTime));
    }
}
