using System.Diagnostics;
using Vantrel.Desktop.Rendering.Gpu;

namespace Vantrel.Desktop.Windowing;

/// <summary>
/// Lets the frames follow each other evenly. With a graphics card the monitor sets the pace, because whatever falls or scrolls would
/// stutter by a clock that disagrees with it. A software driver does not wait for the monitor, so there the clock does.
/// </summary>
internal sealed class FramePace
{
    private const double UsualRate = 60;

    /// <summary>Many a monitor of 60 or 120 Hz refreshes a little more slowly than that.</summary>
    private const double LeastRate = 59;

    /// <summary>The clock remains as a guard for a driver that does not wait. Nearer to the refresh it would hold up one that does.</summary>
    private const double GuardShare = 0.9;

    /// <summary>A frame is slow if it takes so many times too long.</summary>
    private const double Slow = 1.5;

    /// <summary>
    /// After so many slow frames in a row the driver is no longer trusted to count refreshes. If a few more are just as slow, it was not
    /// to blame, and counts again.
    /// </summary>
    private const int SlowFramesBorne = 30;
    private const int SlowFramesOfTrial = 3;

    private static readonly TimeSpan _minimisedFrameTime = TimeSpan.FromSeconds(0.2);

    private readonly Stopwatch _watch = Stopwatch.StartNew();
    private readonly GameWindow _window;
    private readonly bool _followsMonitor;
    private TimeSpan _frameTime = TimeSpan.FromSeconds(1 / UsualRate);
    private TimeSpan _nextFrame;
    private float _refreshRate;
    private int _slowFrames;

    public FramePace(GameWindow window, bool waitsForMonitor)
    {
        _window = window;
        _followsMonitor = waitsForMonitor && !Gl.IsSoftware;
        GameWindow.WaitForRefreshes(waitsForMonitor ? 1 : 0);
    }

    public void WaitForNextFrame()
    {
        if (_followsMonitor)
            FollowMonitor();
        var due = _nextFrame + (App.IsPaused ? _minimisedFrameTime : _frameTime);

        // A late frame is not made up for by hurrying the next ones.
        _nextFrame = TimeSpan.FromTicks(Math.Max(due.Ticks, _watch.Elapsed.Ticks));
        if (_nextFrame - _watch.Elapsed is { TotalMilliseconds: >= 1 } left)
            Thread.Sleep(left);

        // Many a driver lets frames queue, and each that waited there would show a tap a frame later.
        if (_followsMonitor)
            Gl.Api.Finish();
    }

    /// <summary>
    /// The window may come to another monitor, or the player may change the rate of this one. Some drivers count the refreshes of a
    /// slower monitor beside it, and X11 does not tell of each change, so a frame might stay far too long.
    /// </summary>
    private void FollowMonitor()
    {
        var rate = _window.MonitorMode.refresh_rate;
        _slowFrames = _watch.Elapsed - _nextFrame > Slow * _frameTime ? _slowFrames + 1 : 0;
        if (rate != _refreshRate || _slowFrames == SlowFramesBorne + SlowFramesOfTrial)
        {
            _slowFrames = 0;
            Follow(_refreshRate = rate, mostCounted: Sdl.IsOnWayland ? 1 : int.MaxValue);
        }
        else if (_slowFrames == SlowFramesBorne)
        {
            Follow(rate, mostCounted: 1);
        }
    }

    /// <param name="rate">Where a system does not know it, it may say 0 or 1.</param>
    /// <param name="mostCounted">For how many refreshes the driver can wait. If a frame is to stay for more, the clock counts them.</param>
    private void Follow(float rate, int mostCounted)
    {
        var refreshes = RefreshesInFrame(rate);
        GameWindow.WaitForRefreshes(Math.Min(refreshes, mostCounted));
        var share = refreshes > mostCounted ? 1 : GuardShare;
        _frameTime = TimeSpan.FromSeconds(Math.Min(1 / UsualRate, share * refreshes / rate));
    }

    /// <summary>For how many refreshes a frame stays in sight: as many as still give 60 frames a second.</summary>
    public static int RefreshesInFrame(float refreshRate) => Math.Max(1, (int)(refreshRate / LeastRate));
}
