using Vantrel.Game.Core;
using Vantrel.Game.Model.Profile;

namespace Vantrel.Game.Model.Race;

/// <summary>
/// The saved state of the event from race to race. It has no timer and never saves itself: its callers update and commit it.
/// </summary>
public sealed class MagicRaceConductor : IStoredRecord
{
    public const int RobotCount = 4;

    /// <summary>The levels that a racer must win. A race that has begun keeps the target with which it began.</summary>
    public const int Target = 15;

    private static readonly TimeSpan _duration = TimeSpan.FromDays(3);

    // The stored members are written to the file in this order.
    [Stored("isJoined")] public bool IsJoined { get; private set; }

    /// <summary>One more than the number of races that have ended.</summary>
    [Stored("round")] public int Round { get; private set; } = 1;

    /// <summary>The last race has ended, and no new one has begun.</summary>
    [Stored("isCompleted")] public bool IsCompleted { get; private set; }

    [Stored("magicRace")] private MagicRace? _magicRace;

    /// <summary>Wins that the next update credits to the race.</summary>
    [Stored("playerCompletedLevel")] private int _playerCompletedLevel;

    [Stored("robotStartId")] public int RobotStartId { get; private set; } = 1;

    /// <summary>The strongest robot that the player has ever beaten.</summary>
    [Stored("maxRobotId")] public int MaxRobotId { get; private set; }

    [Stored("playerPreviewRank")] private int _playerPreviewRank = -1;

    /// <summary>Null stands for false, so that the file holds this member only while it is true.</summary>
    [Stored("wasOutrunAtLastWin")] private bool? _wasOutrunAtLastWin;

    /// <summary>The level whose win this race has counted last.</summary>
    [Stored("countedLevel")] private int? _countedLevel;

    /// <summary>The prize of the last race that the player has finished. It is kept for a start that finds it unpaid.</summary>
    [Stored("prize")] public RacePrize? Prize { get; private set; }

    private readonly MagicRacePreviewer _previewer = new();

    public bool IsActivated { get; set; }

    /// <summary>The running or last race; null before the first.</summary>
    public IMagicRace? MagicRace => _magicRace;

    public TimeSpan RaceRemainingTime => Race.RemainingTime;

    public bool IsTimeOut => Race.IsTimeOut;

    /// <summary>The rewarded places were gone when the player last won a level, and no update has ended the race since.</summary>
    public bool WasOutrunAtLastWin => _wasOutrunAtLastWin == true;

    public IReadOnlyList<string> RacerNames => [.. Race.Racers.Select(racer => racer.Name)];

    public IReadOnlyList<int> RacerCompletedLevels =>
        [.. Race.Racers.Select(racer => Math.Min(racer.LevelCompleted, Race.CompletedTarget))];

    public IReadOnlyList<int> WinnerIds => [.. Race.WinRobots.Select(robot => robot.Identifier)];

    /// <summary>The rows of the robots that have finished, the earliest first. The player's row is 0.</summary>
    public IReadOnlyList<int> WinnersIndex => [.. Race.WinRobots.Select(robot => Race.Racers.ToList().IndexOf(robot))];

    private MagicRace Race =>
        _magicRace ?? throw new InvalidOperationException("There has been no race yet: ask only while one is joined.");

    public void StartNewRace()
    {
        if (IsJoined)
            return;
        _magicRace = CreateNewMagicRace(RobotStartId);
        IsCompleted = false;
        IsJoined = true;
        _playerPreviewRank = 1;
        _countedLevel = null;
    }

    public static MagicRace CreateNewMagicRace(int startId)
    {
        var race = new MagicRace(new MagicRacePlayer { Identifier = -1 }, Clock.LocalNow, _duration, Target);
        foreach (var robot in RobotFactory.CreateMagicRaceRobots(startId, RobotCount).Shuffled())
        {
            Logger.Log($"Robot Created : [{robot}]");
            race.AddRobot(robot);
        }

        return race;
    }

    /// <summary>
    /// Counts the win of that level, and answers whether it did. After a crash the profile may lack a win that the race has counted. The
    /// level is then won once more, but does not count again.
    /// </summary>
    public bool TryCountWin(int level)
    {
        // A race stays joined until a screen has settled it; a win in between must not bring the prize again.
        if (!IsJoined || IsPlayerCompleted() || level == _countedLevel)
            return false;
        var place = WinnerIds.Count + 1;
        AddPlayerCompletedLevel();
        _countedLevel = level;
        if (IsPlayerCompleted())
            Prize = new(Round, place, level);
        return true;
    }

    /// <summary>Takes the player to the finish, if this race's prize was paid for a later win than the race has counted.</summary>
    public void CatchUpWith(RacePrize? paid)
    {
        if (IsJoined && paid?.Round == Round && paid.Level > _countedLevel)
            _playerCompletedLevel = Race.CompletedTarget;
    }

    public void AddPlayerCompletedLevel()
    {
        if (!IsJoined)
            return;
        _playerCompletedLevel++;
        _wasOutrunAtLastWin = PreviewIsRankOut() ? true : null;
    }

    /// <summary>Whether the player has reached the target, counting the wins that are not credited to the race yet.</summary>
    public bool IsPlayerCompleted() => IsJoined && _playerCompletedLevel + Race.MagicRacePlayer.LevelCompleted >= Race.CompletedTarget;

    public void UpdatePlayerName(string name) => Race.MagicRacePlayer.Name = name;

    public void UpdateTime()
    {
        if (IsJoined)
            Race.UpdateTimeOnly(Clock.LocalNow);
    }

    /// <summary>Moves the robots up to now, credits the player's wins, and ends the race if it is decided.</summary>
    public void UpdateRace()
    {
        if (!IsJoined || IsCompleted)
            return;

        Race.UpdateFromNow(Clock.LocalNow);
        if (_playerCompletedLevel > 0)
            Race.MagicRacePlayer.AddCompletedLevel(_playerCompletedLevel);
        _playerCompletedLevel = 0;
        _wasOutrunAtLastWin = null;

        if (CheckPlayerComplete())
            Win();
        else if (CheckRobotWin() || CheckRaceTimeOut())
            Lose();
    }

    public bool CheckPlayerComplete() => Race.IsComplete(Race.MagicRacePlayer);

    public bool CheckRobotWin() => IsRobotWon(MagicRaceRewards.RewardedPlaces);

    public bool CheckRaceTimeOut() => Race.IsTimeOut;

    public bool IsRobotWon(int count) => Race.MagicRaceRobots.Count(Race.IsComplete) >= count;

    private void Win()
    {
        CompleteRace();
        AddRobotStartId();
        if (Race.MagicRaceRobots.Except(Race.WinRobots).MaxBy(robot => robot.Identifier) is { } beaten)
            MaxRobotId = Math.Max(MaxRobotId, beaten.Identifier);
        else
            Logger.Log("MagicRace : PlayerComplete But Not Win Any Robot!");
    }

    private void Lose()
    {
        CompleteRace();
        SubtractStartId();
    }

    public void CompleteRace()
    {
        if (IsJoined && !IsCompleted)
        {
            IsCompleted = true;
            IsJoined = false;
            Round++;
        }
    }

    public void AddRobotStartId()
    {
        var highestStartId = Database.Resolve<MagicRaceRobotData>().GetMaxRobotId() - RobotCount + 1;
        RobotStartId = Math.Min(RobotStartId + 1, highestStartId);
    }

    public void SubtractStartId() => RobotStartId = Math.Max(1, RobotStartId - 1);

    /// <summary>The player's place as of the last update. A racer with as many wins as the player does not count as ahead.</summary>
    public int GetPlayerRank() => 1 + Race.Racers.Count(racer => racer.LevelCompleted > Race.MagicRacePlayer.LevelCompleted);

    public void UpdatePreviewer()
    {
        _previewer.MagicRace = Race;
        _previewer.Now = Clock.LocalNow;
        _previewer.PlayerCompletedLevel = _playerCompletedLevel;
    }

    public void UpdatePlayerPreviewRank()
    {
        UpdatePreviewer();
        _playerPreviewRank = _previewer.GetPlayerRank();
    }

    public int GetPlayerPreviewRank() => _playerPreviewRank > 0 ? _playerPreviewRank : _playerPreviewRank = GetPlayerRank();

    public bool PreviewIsRankOut()
    {
        UpdatePreviewer();
        return _previewer.IsRankOut;
    }

    /// <summary>A file that says "joined" but holds no race would fail at every start, so it is read as not joined.</summary>
    void IStoredRecord.AfterRead() => IsJoined &= _magicRace is not null;
}
