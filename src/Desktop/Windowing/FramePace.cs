namespace Vantrel.Desktop.Windowing;

/// <summary>
/// Lets the frames follow each other evenly. With a graphics card the monitor sets the pace, because whatever falls or scrolls would
/// stutter by a clock that disagrees with it. A software driver does not wait for the monitor, so there the clock does.
/// </summary>
internal sealed class FramePace(IPacedScreen screen, bool followsMonitor)
{
    private const double UsualRate = 60;

    /// <summary>Many a monitor of 60 or 120 Hz refreshes a little more slowly than that.</summary>
    private const double LeastRate = 59;

    /// <summary>A system that does not know the rate may say 0 or 1.</summary>
    private const double LeastKnownRate = 23;

    /// <summary>Direct3D, on which some drivers stand, lets no frame stay longer.</summary>
    private const int MostRefreshes = 4;

    /// <summary>
    /// The clock waits through most of a frame, and the driver only through this last share, because many a driver keeps a processor core
    /// busy with waiting.
    /// </summary>
    private const double DriversShare = 0.1;

    /// <summary>Some drivers wait as soon as they are to show a frame. If that keeps a core busy, this last share is left to them.</summary>
    private const double ShowingShare = 0.25;

    /// <summary>
    /// The share of its wait from which on a driver counts as busy. On a busy computer even one that never sleeps gets less than a core.
    /// </summary>
    private const double Busy = 0.5;

    /// <summary>
    /// A single frame cannot tell that share, because Windows counts a processor's time in steps about as long as a frame. So the frames
    /// are added up, and in each the earlier ones count for this much of themselves.
    /// </summary>
    private const double Remembered = 0.99;

    /// <summary>
    /// A frame is late or slow if it takes so many times its time. One that stays for three refreshes in place of two is late, but not slow.
    /// </summary>
    private const double Late = 1.1, Slow = 1.6;

    /// <summary>
    /// A driver may take so many frames without waiting, until its queue is full. If frames have gained more time than that, it never
    /// waits, and the clock must. Only one frame in so many gives the driver another chance.
    /// </summary>
    private const double MostFramesQueued = 4;
    private const int FramesBetweenChances = 64;

    /// <summary>The share of a frame that is gained or lost in each, because no system tells the monitor's rate exactly.</summary>
    private const double Inexactness = 0.02;

    private static readonly TimeSpan _minimisedFrameTime = TimeSpan.FromSeconds(0.2);

    private DriverTrial _trial = new();
    private TimeSpan _frameBegan;
    private TimeSpan _showingBegan;
    private TimeSpan _workBeforeShowing;
    private TimeSpan _recentShowing;
    private TimeSpan _recentWork;
    private bool _isBusyShowing;
    private float _refreshRate = -1;
    private int _refreshes = 1;
    private int _counted;
    private double _framesGained;
    private int _frames;

    /// <summary>How long a frame stays in sight if it is in time.</summary>
    public TimeSpan FrameTime { get; private set; } = TimeSpan.FromSeconds(1 / UsualRate);

    public bool WasLate { get; private set; }

    /// <summary>To be called when a frame is drawn and only needs to be shown.</summary>
    public void WaitToShow()
    {
        if (_isBusyShowing)
            SleepUntil(_frameBegan + (1 - ShowingShare) * FrameTime);
        _showingBegan = screen.Now;
        _workBeforeShowing = screen.ProcessorTime;
    }

    public void WaitForNextFrame()
    {
        var due = _frameBegan + (App.IsPaused ? _minimisedFrameTime : FrameTime);
        var driverWaits = followsMonitor && !App.IsPaused && LetDriverWait(due);
        var now = screen.Now;
        WasLate = now - _frameBegan > Late * FrameTime;
        if (!driverWaits)
            SleepUntil(due);

        // A late frame is not made up for by hurrying the next ones.
        _frameBegan = driverWaits || now > due ? now : due;
    }

    private void SleepUntil(TimeSpan time)
    {
        if (time - screen.Now is { Ticks: > 0 } left)
            screen.Sleep(left);
    }

    /// <summary>Returns whether that is enough: if not, the clock must wait for the rest.</summary>
    private bool LetDriverWait(TimeSpan due)
    {
        FollowMonitor();
        var showing = screen.Now - _showingBegan;
        _recentShowing = Remembered * _recentShowing + showing;
        _recentWork = Remembered * _recentWork + screen.ProcessorTime - _workBeforeShowing;
        _isBusyShowing = showing > DriversShare * FrameTime && _recentWork > Busy * _recentShowing;
        SleepUntil(due - DriversShare * FrameTime);
        screen.Finish();
        var taken = (screen.Now - _frameBegan) / FrameTime;
        _trial.Add(isSlow: taken > Slow);
        _framesGained = Math.Clamp(_framesGained + 1 - taken - Inexactness, 0, MostFramesQueued);
        return _counted == _refreshes && (_framesGained < MostFramesQueued || ++_frames % FramesBetweenChances == 0);
    }

    /// <summary>The window may come to another monitor, or the player may change the rate of this one.</summary>
    private void FollowMonitor()
    {
        var rate = screen.RefreshRate;
        if (rate != _refreshRate)
        {
            _refreshRate = rate;
            _refreshes = RefreshesInFrame(rate);
            _trial = new();
            FrameTime = TimeSpan.FromSeconds(_refreshes / (rate < LeastKnownRate ? UsualRate : rate));
        }
        var counted = Math.Min(_refreshes, _trial.MayCount ? screen.MostCounted : 1);
        if (counted != _counted)
            screen.WaitForRefreshes(_counted = counted);
    }

    /// <summary>As many as still give 60 frames a second.</summary>
    private static int RefreshesInFrame(float rate) => Math.Clamp((int)(rate / LeastRate), 1, MostRefreshes);
}

/// <summary>The clock, and the driver that shows each frame at a refresh of the monitor.</summary>
internal interface IPacedScreen
{
    TimeSpan Now { get; }

    /// <summary>For how long the game has kept processor cores busy.</summary>
    TimeSpan ProcessorTime { get; }

    /// <summary>Of the monitor that the window is on now.</summary>
    float RefreshRate { get; }

    /// <summary>For how many refreshes the driver can let a frame stay.</summary>
    int MostCounted { get; }

    /// <summary>The card goes on drawing meanwhile.</summary>
    void Sleep(TimeSpan time);
    void WaitForRefreshes(int count);

    /// <summary>Returns when the driver is done with the frame. Most drivers are once it is in sight.</summary>
    void Finish();
}
