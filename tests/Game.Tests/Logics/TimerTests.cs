/*
 * Checks that a repeating Timer counts real seconds, with the time scale at zero and a pause in
 * between.
 */
using Timer = Vantrel.Game.LevelScene.AdBreak.Timer;

namespace Vantrel.Game.Tests.Logics;

public sealed class TimerTests
{
    [Fact]
    public void A_repeating_timer_leaves_out_its_pauses_and_ignores_the_time_scale()
    {
        using var host = Host.Headless();
        var timer = Timer.CreateTimer("Break");
        var rounds = 0;
        Clock.TimeScale = 0;
        timer.StartTiming(2, onCompleted: () => rounds++, isRepeate: true);

        host.Step(1.5);
        timer.PauseTimer();
        host.Step(10);
        timer.ConnitueTimer();
        host.Step(0.25);
        // 1.5 and 0.25 seconds count and the paused 10 do not, so 0.25 of the 2 seconds is left.
        Assert.Equal(0.25, timer.GetTimeNow(), 0.05);

        // The first round ends after 0.25 seconds and the second after 2.25, so 2.5 seconds make
        // two rounds.
        host.Step(2.5);
        Assert.Equal(2, rounds);
    }
}
