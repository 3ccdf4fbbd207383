/*
 * Checks a three-day race between the player and four robots, from joining through the robots'
 * progress to the ranking and the next start id. MagicRaceConductor carries the state from round
 * to round; Join starts a race and adds wins, Pass moves the clock, and UpdateRace brings wins and
 * elapsed time into the race's own counts. The constructor registers the robot table and the
 * names; tests that replace them do so before robots are created.
 */
using Vantrel.Content.Tables;
using Vantrel.Game.Core;
using Vantrel.Game.Model.Profile;
using Vantrel.Game.Model.Race;

namespace Vantrel.Game.Tests.Events;

/// <summary>The clock starts on 5 January 2027 at noon.</summary>
public sealed class RaceModelTests : IDisposable
{
    private readonly Host _host = Host.Headless();

    public RaceModelTests()
    {
        DataTables.Register();
        BotNames.Register();
    }

    public void Dispose() => _host.Dispose();

    /// <summary>
    /// The rows fit a daily window of 15 hours, 8:00 to 23:00. Half of it at speed 5 is 2.5 and
    /// rounds to 2, at speed 7 it is 3.5 and rounds to 4; 5:00 to 9:00 covers one hour, 60 / 15 =
    /// 4. A start after closing can give -2, but LevelCompleted stays at 0.
    /// </summary>
    [Theory]
    [InlineData("10:00", 7.5, 5, 2)]
    [InlineData("10:00", 7.5, 7, 4)]
    [InlineData("10:00", 24, 5, 5)]
    [InlineData("23:00", 9, 60, 0)]
    [InlineData("05:00", 4, 60, 4)]
    [InlineData("23:30", 0.25, 60, -2)]
    public void A_robot_wins_evenly_inside_its_window_and_halves_go_to_the_even_side(string start, double hours, int speed, int levels)
    {
        var robot = new MagicRaceRobot(1, "Ada", speed);
        var from = new DateTime(2027, 1, 5) + TimeSpan.Parse(start);
        robot.SetRaceStartTime(from);

        robot.UpdateFromNow(from.AddHours(hours));

        Assert.Equal(levels, robot.CalculateCompletedLevel(from.AddHours(hours)));
        Assert.Equal(Math.Max(0, levels), robot.LevelCompleted);
    }

    [Fact]
    public void A_race_is_stored_in_its_format_and_goes_on_from_the_file_with_the_windows_of_the_table()
    {
        Assert.Equal(
            """{"isJoined":false,"round":1,"isCompleted":false,"playerCompletedLevel":0""" +
            ""","robotStartId":1,"maxRobotId":0,"playerPreviewRank":-1}""",
            Json.Write(new MagicRaceConductor()));
        var race = Join(wins: 2);
        Pass(hours: 1);
        race.UpdateRace();

        var text = Json.Write(race);
        var reread = Json.Read<MagicRaceConductor>(text)!;

        // A raw string cannot begin with a quote, so two of these lines write it as ["]. Names,
        // ids and speeds are left open because the robots vary.
        Assert.Matches(
            """^\{"isJoined":true,"round":1,"isCompleted":false,"magicRace":""" +
            """\{"raceStartTime":"01/05/2027 12:00:00","lastUpdateTime":"01/05/2027 13:00:00",""" +
            """["]raceDuration":"3.00:00:00","magicRacePlayer":\{"levelCompleted":2},"magicRaceRobots":""" +
            """\[(\{"identifier":\d,"name":"[^"]+","levelCompleted":0,"speed":\d},?){4}],""" +
            """["]completedTarget":15,"winRobotIdList":\[]},"playerCompletedLevel":0,""", text);
        Pass(hours: 44);
        race.UpdateRace();
        reread.UpdateRace();
        Assert.Equal(Json.Write(race), Json.Write(reread));
        Assert.Equal([1, 2, 3, 4], Robots(reread).Select(robot => robot.Identifier).Order());
        // The windows are not in the file, so the reread race must find them in the table by the
        // robot's identifier.
        Assert.Equal(TimeSpan.FromHours(10), Robots(reread).Single(robot => robot.Identifier == 4).OnlineTimeSpan.OnlineTime);
    }

    [Theory]
    [InlineData("""{"isJoined":true}""")]
    [InlineData("""
        {"magicRace":{"raceStartTime":"","lastUpdateTime":"","raceDuration":"",
         "magicRacePlayer":{},"magicRaceRobots":[],"winRobotIdList":[]}}
        """)]
    public void A_file_without_a_real_race_lets_a_new_one_start(string text)
    {
        var race = Json.Read<MagicRaceConductor>(text)!;

        race.UpdateRace();
        race.StartNewRace();

        Assert.Equal(TimeSpan.FromDays(3), race.RaceRemainingTime);
    }

    [Fact]
    public void Setting_the_clock_back_gains_nothing_and_setting_it_forward_stops_at_the_end()
    {
        UseSpeeds(1, 2, 3, 20);
        var race = Join();
        Pass(hours: 24);
        race.UpdateRace();
        var counts = race.RacerCompletedLevels;

        // The clock now stands 26 hours before the start, yet the remaining time and the counts
        // stay as the last update left them.
        Pass(hours: -50);
        race.UpdateRace();
        Assert.Equal(TimeSpan.FromDays(2), race.RaceRemainingTime);
        Assert.Equal(counts, race.RacerCompletedLevels);

        Pass(hours: 1000);
        race.UpdateRace();
        // Robots count three days times their speed, 60 for the fastest, whereas
        // RacerCompletedLevels stops at the target of 15. The lost race leaves the start id at 1,
        // the lowest.
        Assert.Equal([3, 6, 9, 60], Robots(race).Select(robot => robot.LevelCompleted).Order());
        Assert.Equal([0, 3, 6, 9, 15], race.RacerCompletedLevels.Order());
        Assert.Equal((false, true, 2, 1), (race.IsJoined, race.IsCompleted, race.Round, race.RobotStartId));
    }

    [Theory]
    [InlineData(15, 2, 1)]
    [InlineData(14, 1, 0)]
    public void The_third_robot_at_the_line_ends_the_race_but_a_player_who_arrives_with_it_has_won(
        int wins, int nextStartId, int beatenRobot)
    {
        // Ids follow this order: after a day robots 2, 3 and 4 stand at 15, 17 and 16 and win in
        // the order 3, 4, 2. The fifth speed leaves four robots for start id 2.
        UseSpeeds(1, 15, 17, 16, 9);
        var race = Join(wins);
        Pass(hours: 24);

        Assert.True(race.PreviewIsRankOut());
        Assert.Empty(race.WinnerIds);
        race.UpdateRace();

        Assert.Equal([3, 4, 2], race.WinnerIds);
        Assert.Equal(race.WinnerIds, race.WinnersIndex.Select(row => Robots(race)[row - 1].Identifier));
        Assert.Equal((false, 2, nextStartId, beatenRobot), (race.IsJoined, race.Round, race.RobotStartId, race.MaxRobotId));
    }

    [Fact]
    public void A_win_that_came_too_late_leaves_no_mark_on_the_next_race()
    {
        UseSpeeds(15, 17, 16, 9);
        var race = Join();
        Pass(hours: 24);
        race.AddPlayerCompletedLevel();
        Assert.True(race.WasOutrunAtLastWin);

        race.UpdateRace();
        Assert.False(Join(race: race).WasOutrunAtLastWin);
    }

    [Fact]
    public void Wins_lead_up_the_table_as_far_as_four_robots_fit_and_a_loss_leads_one_down()
    {
        var race = new MagicRaceConductor();
        for (var round = 0; round < 10; round++)
            Join(wins: 15, race).UpdateRace();
        // Ten wins would lead from 1 to 11, but the start stops at 9, where robots 9 to 12 still
        // fit.
        Assert.Equal((9, 12), (race.RobotStartId, race.MaxRobotId));

        Join(wins: 0, race);
        Pass(hours: 72);
        race.UpdateRace();

        Assert.Equal((8, 12), (race.RobotStartId, race.Round));
    }

    [Fact]
    public void The_preview_counts_what_the_race_has_not_been_told_and_leaves_it_as_it_was()
    {
        UseSpeeds(2, 4, 6, 8);
        var race = Join(wins: 4);
        Pass(hours: 24);

        race.UpdatePlayerPreviewRank();

        // The robots would stand at 2, 4, 6 and 8 by now. Two are ahead of the player's 4 and the
        // tie goes to the player, hence rank 3.
        Assert.Equal(3, race.GetPlayerPreviewRank());
        Assert.Equal([0, 0, 0, 0, 0], race.RacerCompletedLevels);
    }

    [Fact]
    public void Only_the_slowest_robot_is_held_back_and_a_row_with_a_bad_window_gets_a_stand_in()
    {
        Database.Register(new MagicRaceRobotData
        {
            RobotConfigs = [new(1, 1, "8:00,23:00", 2), new(2, 9, "9:00,20:00", 2), new(3, 50, "9:00", 2)],
        });

        // Start id 7 lies past the table, yet its three rows are used. ToArray keeps the random
        // draws, which a lazy query would repeat in each assert.
        var races = Enumerable.Range(0, 30).Select(_ => RobotFactory.CreateMagicRaceRobots(startId: 7, window: 3).ToArray()).ToArray();

        Assert.Equal([0, 1], races.Select(robots => robots[0].Speed).Distinct().Order());
        Assert.All(races, robots => Assert.Equal((9, TimeSpan.FromHours(11)), (robots[1].Speed, robots[1].OnlineTimeSpan.TotalOnlineTime)));
        Assert.All(races, robots => Assert.True(robots[2] is { Identifier: 3, Speed: >= 3 and <= 7 }));
        Assert.All(races, robots => Assert.True(robots[2].OnlineTimeSpan == OnlineTimeSpan.Default));
    }

    [Fact]
    public void No_two_rivals_bear_the_same_name()
    {
        // Three names for four robots, so the factory has to make a distinct fourth.
        Assets.Register(Faker.BotNamesPath, () => new FakeSourceAsset { SourceList = ["Kiwi", "Mango", "Olive"] });
        for (var race = 0; race < 20; race++)
            Assert.Distinct(RobotFactory.CreateMagicRaceRobots(startId: 7, window: 4).Select(robot => robot.Name));
    }

    /// <summary>
    /// From noon to noon a robot passes through one whole window, so its levels after 24 hours
    /// equal its speed.
    /// </summary>
    private static void UseSpeeds(params int[] speeds) =>
        Database.Register(new MagicRaceRobotData
        {
            RobotConfigs = [.. speeds.Select((speed, index) => new RobotConfig(index + 1, speed, "8:00,23:00", 0))],
        });

    private static MagicRaceConductor Join(int wins = 0, MagicRaceConductor? race = null)
    {
        (race ??= new()).StartNewRace();
        for (var win = 0; win < wins; win++)
            race.AddPlayerCompletedLevel();
        return race;
    }

    private static IReadOnlyList<MagicRaceRobot> Robots(MagicRaceConductor race) => ((MagicRace)race.MagicRace!).MagicRaceRobots;

    private void Pass(double hours)
    {
        var frame = TimeSpan.FromMilliseconds(1);
        // Jumps to a millisecond short of the goal and lets the step cover the rest, so a frame
        // runs and the clock ends exactly the given hours away, backwards too.
        _host.Time.UtcNow += TimeSpan.FromHours(hours) - frame;
        _host.Step(frame.TotalSeconds);
    }
}
