/*
 * Runs a FramePace against a SimulatedScreen, whose clock moves only as frames are drawn, slept or
 * waited for, so a thousand frames need no real time. Play goes through the frames, and the tests
 * then read from the screen how many refreshes each frame stayed. The first frames are skipped,
 * since the pace needs some to settle.
 */
using Vantrel.Desktop.Windowing;

namespace Vantrel.Desktop.Tests;

public sealed class FramePaceTests : IDisposable
{
    private const double UsualWork = 0.003;

    /// <summary>So many frames may pass until the pace is even.</summary>
    private const int Settling = 100;

    /// <summary>How finely a system counts the processor's time, in seconds.</summary>
    private const double LinuxStep = 1e-6, WindowsStep = 1 / 64.0;

    private readonly Host _host = Host.Headless();

    public void Dispose() => _host.Dispose();

    [Theory]
    [InlineData(50, 1)]
    [InlineData(59.94f, 1)]
    [InlineData(75, 1)]
    [InlineData(119.88f, 2)]
    [InlineData(144, 2)]
    [InlineData(165, 2)]
    [InlineData(240, 4)]
    [InlineData(360, 4)]
    public void A_frame_stays_for_as_many_refreshes_as_still_give_60_frames_a_second(float refreshRate, int refreshes)
    {
        // At 144 Hz, two refreshes give 72 frames a second and three only 48. At 119.88 Hz two are
        // right although they give 59.94.
        var screen = new SimulatedScreen(refreshRate);
        Play(new(screen, followsMonitor: true), screen, frames: 1000);

        Assert.All(screen.Stays.Skip(Settling), stay => Assert.Equal(refreshes, stay));
    }

    [Theory]
    [InlineData(false, LinuxStep)]
    [InlineData(true, LinuxStep)]
    [InlineData(true, WindowsStep)]
    public void Waiting_for_the_monitor_keeps_no_processor_core_busy(bool waitsToShow, double processorStep)
    {
        var screen = new SimulatedScreen(60) { WaitsToShow = waitsToShow, ProcessorStep = processorStep };
        Play(new(screen, followsMonitor: true), screen, frames: 1000);

        // At 60 Hz and 3 ms of work about 13.7 ms of each frame are left over. At most 30% of the
        // time, 5 ms a frame, may go by in busy waiting, so the rest must be slept.
        Assert.InRange(screen.WaitedShare, 0, 0.3);
        Assert.All(screen.Stays.Skip(Settling), stay => Assert.Equal(1, stay));
    }

    [Theory]
    [InlineData(60)]
    [InlineData(144)]
    public void However_long_frames_were_slow_the_pace_is_even_again_soon(float refreshRate)
    {
        for (var slowFrames = 1; slowFrames < 100; slowFrames++)
        {
            var screen = new SimulatedScreen(refreshRate);
            var pace = new FramePace(screen, followsMonitor: true);
            // Work of 22 ms overruns a refresh at 60 Hz (16.7 ms) and three at 144 Hz (20.8 ms).
            // The same pace plays on, so it has to recover from what it has learnt.
            Play(pace, screen, slowFrames, work: 0.022);
            Play(pace, screen, frames: 500);

            Assert.Single(screen.Stays.Skip(slowFrames + Settling).Distinct());
        }
    }

    [Fact]
    public void A_driver_that_counts_the_refreshes_of_a_slower_monitor_costs_few_frames()
    {
        // Stays are counted in the driver's 60 Hz refreshes. Two of them, right for a real 144 Hz,
        // would halve the rate to 30.
        var screen = new SimulatedScreen(144) { CountedRate = 60 };
        Play(new(screen, followsMonitor: true), screen, frames: 1000);

        Assert.All(screen.Stays.Skip(Settling), stay => Assert.Equal(1, stay));
    }

    [Theory]
    [InlineData(60)]
    [InlineData(144)]
    public void Where_the_driver_never_waits_the_clock_does(float refreshRate)
    {
        var screen = new SimulatedScreen(refreshRate) { NeverWaits = true };
        Play(new(screen, followsMonitor: true), screen, frames: 2000);

        var stays = screen.Stays.Skip(Settling).ToArray();
        // Of the 1899 stays left, 37 may differ from the first.
        Assert.InRange(stays.Count(stay => stay != stays[0]), 0, stays.Length / 50);
    }

    private static void Play(FramePace pace, SimulatedScreen screen, int frames, double work = UsualWork)
    {
        for (var frame = 0; frame < frames; frame++)
        {
            screen.Draw(work);
            pace.WaitToShow();
            screen.Show();
            pace.WaitForNextFrame();
        }
    }
}
