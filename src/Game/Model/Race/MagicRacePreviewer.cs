namespace Vantrel.Game.Model.Race;

/// <summary>
/// Works out how a race would stand now, without updating it. The update is left to the progress page, which shows the racers
/// moving from their old places to the new ones.
/// </summary>
public sealed class MagicRacePreviewer
{
    public MagicRace MagicRace { get; set; } = new();

    /// <summary>The player's wins that the race has not been told of.</summary>
    public int PlayerCompletedLevel { get; set; }

    public DateTime Now { get; set; }

    public bool IsRankOut => IsRobotWon(MagicRaceRewards.RewardedPlaces);

    public int GetPlayerRank() => 1 + MagicRace.WinRobots.Count + CalculateLeadingRobotCount(GetMagicRaceNotWinRobots());

    public IEnumerable<MagicRaceRobot> GetMagicRaceNotWinRobots() => MagicRace.MagicRaceRobots.Except(MagicRace.WinRobots);

    public int CalculateLeadingRobotCount(IEnumerable<MagicRaceRobot> robots) =>
        robots.Count(robot => Project(robot) > CalculatePlayerCompletedLevel());

    public int CalculatePlayerCompletedLevel() => ClampCompletedLevel(MagicRace.MagicRacePlayer.LevelCompleted + PlayerCompletedLevel);

    public IEnumerable<int> RobotsCompletedLevels() => MagicRace.MagicRaceRobots.Select(Project);

    public bool IsRobotWon(int count) => RobotsCompletedLevels().Count(levels => levels >= MagicRace.CompletedTarget) >= count;

    public int ClampCompletedLevel(int levels) => Math.Max(0, Math.Min(levels, MagicRace.CompletedTarget));

    private int Project(MagicRaceRobot robot) => ClampCompletedLevel(robot.CalculateCompletedLevel(Now));
}
