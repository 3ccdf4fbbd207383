using Vantrel.Game.Core;

namespace Vantrel.Game.Model.Race;

public interface IMagicRace
{
    /// <summary>The levels that a racer must win to finish.</summary>
    int CompletedTarget { get; }
}

/// <summary>One race: its time, its racers, and the order in which the robots finished. It moves only when it is updated.</summary>
public sealed class MagicRace : IMagicRace, IStoredRecord
{
    // The stored members are written to the file in this order.
    [Stored("raceStartTime")] private string? _storedStartTime;
    [Stored("lastUpdateTime")] private string? _storedUpdateTime;
    [Stored("raceDuration")] private string? _storedDuration;

    [Stored("magicRacePlayer")] public MagicRacePlayer MagicRacePlayer { get; } = new();

    [Stored("magicRaceRobots")] private readonly List<MagicRaceRobot> _robots = [];

    [Stored("completedTarget")] public int CompletedTarget { get; }

    [Stored("winRobotIdList")] private readonly List<int> _winRobotIds = [];

    private DateTime _lastUpdateTime;

    public MagicRace(MagicRacePlayer player, DateTime startTime, TimeSpan duration, int completedTarget)
    {
        MagicRacePlayer = player;
        RaceDuration = duration;
        CompletedTarget = completedTarget;
        RaceStartTime = _lastUpdateTime = startTime;
    }

    /// <summary>An empty race, for a file to be read into.</summary>
    internal MagicRace() { }

    public DateTime RaceStartTime { get; private set; }

    public TimeSpan RaceDuration { get; private set; }

    public IReadOnlyList<MagicRaceRobot> MagicRaceRobots => _robots;

    /// <summary>The player, then the robots.</summary>
    public IReadOnlyList<IMagicRacer> Racers => [MagicRacePlayer, .. _robots];

    /// <summary>The robots that have finished, the earliest first.</summary>
    public IReadOnlyList<MagicRaceRobot> WinRobots => [.. _winRobotIds.SelectMany(id => _robots.Where(robot => robot.Identifier == id))];

    /// <summary>As of the last update.</summary>
    public TimeSpan RemainingTime => TimeSpan.FromTicks(Math.Max(0, (RaceDuration - (_lastUpdateTime - RaceStartTime)).Ticks));

    public bool IsTimeOut => RemainingTime.TotalSeconds < 1;

    public bool IsComplete(IMagicRacer racer) => racer.LevelCompleted >= CompletedTarget;

    public void AddRobot(MagicRaceRobot robot)
    {
        robot.SetRaceStartTime(RaceStartTime);
        _robots.Add(robot);
    }

    public void UpdateFromNow(DateTime now)
    {
        UpdateTimeOnly(now);
        foreach (var robot in _robots)
            robot.UpdateFromNow(_lastUpdateTime);

        var finished = _robots.OrderByDescending(robot => robot.LevelCompleted).Where(IsComplete).Select(robot => robot.Identifier);
        _winRobotIds.AddRange([.. finished.Except(_winRobotIds)]);
    }

    /// <summary>If the clock was set back, the race's start moves back by as much, so that nobody gains time that way.</summary>
    public void UpdateTimeOnly(DateTime now)
    {
        if (now < _lastUpdateTime)
            MoveStart(RaceStartTime - (_lastUpdateTime - now));
        _lastUpdateTime = ClampTimeInRace(now);
    }

    private void MoveStart(DateTime start)
    {
        RaceStartTime = start;
        foreach (var robot in _robots)
            robot.SetRaceStartTime(start);
    }

    public DateTime ClampTimeInRace(DateTime now)
    {
        if (now < RaceStartTime)
            return RaceStartTime;
        return now - RaceStartTime > RaceDuration ? RaceStartTime + RaceDuration : now;
    }

    void IStoredRecord.BeforeWrite()
    {
        _storedStartTime = StoredTime.Write(RaceStartTime);
        _storedUpdateTime = StoredTime.Write(_lastUpdateTime);
        _storedDuration = StoredTime.Write(RaceDuration);
    }

    void IStoredRecord.AfterRead()
    {
        MoveStart(StoredTime.Read(_storedStartTime));
        RaceDuration = StoredValue.Within(StoredTime.ReadSpan(_storedDuration), TimeSpan.Zero, TimeSpan.MaxValue, nameof(RaceDuration));
        var timeRun = StoredTime.Read(_storedUpdateTime) - RaceStartTime;
        _lastUpdateTime = RaceStartTime + StoredValue.Within(timeRun, TimeSpan.Zero, RaceDuration, "time run of the race");
        if (RaceStartTime == default)
            return;

        foreach (var robot in _robots)
        {
            var config = Database.Resolve<MagicRaceRobotData>().QueryRobot(robot.Identifier);
            robot.OnlineTimeSpan = config.ReadWindow() ?? OnlineTimeSpan.Default;
        }
    }
}
