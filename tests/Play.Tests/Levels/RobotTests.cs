/*
 * Lets the robot play whole levels and checks its verdict: a win, a timeout, or an exception if it
 * can't go on.
 */
using Vantrel.Playtest;
using Vantrel.Playtest.Robots;

namespace Vantrel.Play.Tests.Levels;

public sealed class RobotTests
{
    [Theory]
    [InlineData(2)]
    [InlineData(10)]
    [InlineData(100)]
    public void At_a_persons_pace_the_robot_wins(int level) => Assert.Equal(Outcome.Won, Robot.PlayLevel(level).Outcome);

    [Fact]
    public void A_slow_robot_runs_out_of_time() => Assert.Equal(Outcome.TimedOut, Robot.PlayLevel(5, secondsPerTap: 4).Outcome);

    [Fact]
    public void An_item_under_the_floor_is_reported_and_not_taken_for_a_loss()
    {
        using var game = Playthrough.InLevel(2);
        // At a height of -6 the item is out of reach, so exactly one remains.
        game.Game!.Entities.Keys.First().Position = new(0, -6, 3);

        var failure = Assert.Throws<PlaytestException>(() => new Robot(game).Play());

        Assert.Contains("1 items are left", failure.Message);
    }
}
