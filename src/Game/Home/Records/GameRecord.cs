using Vantrel.Game.Core.Injection;
using Vantrel.Game.Home.Flows;

namespace Vantrel.Game.Home.Records;

/// <summary>
/// Once the victory screen has settled a level's stars, the win is recorded here for the home screen. The last record stays for the
/// rest of the run, and the home screen celebrates it once.
/// </summary>
public sealed class GameVictoryController : SingleScopeController<IGameVictoryInteractor>
{
    public void CollectStars(int stars, int levelId) => GetRequester().RecordGameVictory(new GameVictoryInfo(stars, levelId));
}

public interface IGameVictoryInteractor
{
    void RecordGameVictory(GameVictoryInfo info);
}

/// <summary>Makes the record of a won level, from a profile that already holds the win.</summary>
public sealed class GameVictoryInteractor(IGameRecordGateway recordGateway, IGameVictoryGateway victoryGateway) : IGameVictoryInteractor
{
    public void RecordGameVictory(GameVictoryInfo info)
    {
        var starsChest = victoryGateway.GetStarsChest();
        var pack = victoryGateway.GetCurrentPlayerPack();
        recordGateway.SaveGameRecord(new GameRecord
        {
            IsWin = true,
            StarsAmount = info.StarsAmount,
            LevelId = info.LevelId,
            StarsChestCount = starsChest.CalculateNewChestCountByReduceProgress(starsChest.AddedProgress),
            LevelChestCount = victoryGateway.GetLevelChest().CalculateNewChestCountByReduceProgress(1),
            PackProgress = pack.Progress,
            IsPackUnlocked = pack.IsUnlocked,
        });
    }
}

public sealed record GameVictoryInfo(int StarsAmount, int LevelId);

public interface IGameFailInteractor
{
    void RecordGameFail(GameFailInfo info);
}

/// <summary>Makes the record of a lost level. Nothing in the game uses it.</summary>
public sealed class GameFailInteractor(IGameRecordGateway recordGateway) : IGameFailInteractor
{
    public void RecordGameFail(GameFailInfo info) => recordGateway.SaveGameRecord(new GameRecord { StarsAmount = info.StarsAmount });
}

public sealed record GameFailInfo(int StarsAmount);

/// <summary>What a level brought: the level scene hands it to the home screen's celebrations.</summary>
public sealed record GameRecord
{
    /// <summary>0 until the record is saved.</summary>
    public int Id { get; set; }

    public int LevelId { get; set; }

    public bool IsWin { get; set; }

    /// <summary>After any multiplication on the victory screen.</summary>
    public int StarsAmount { get; set; }

    /// <summary>The level chests that this level has filled.</summary>
    public int LevelChestCount { get; set; }

    /// <summary>The star chests that its stars have filled.</summary>
    public int StarsChestCount { get; set; }

    public bool IsPackUnlocked { get; set; }

    /// <summary>1 while this level or a later one brings a pack, else 0.</summary>
    public int PackProgress { get; set; }
}

public interface IGameRecordGateway
{
    /// <summary>Before the first level of a run, an empty record with the id 0.</summary>
    GameRecord GetLastGameRecord();

    void SaveGameRecord(GameRecord record);
}

/// <summary>Keeps the last record for the rest of the run. It is never written to a file.</summary>
public sealed class GameRecordGateway : IGameRecordGateway
{
    private static readonly HostLocal<GameRecord> _lastGameRecord = new(() => new GameRecord());

    public GameRecord GetLastGameRecord() => _lastGameRecord.Value;

    public void SaveGameRecord(GameRecord record)
    {
        if (record.Id == 0)
            record.Id = _lastGameRecord.Value.Id + 1;
        _lastGameRecord.Value = record;
    }
}

public interface ICongratulationsGateway
{
    int GetLastTriggerId();

    void SetLastTriggerId(int id);
}

/// <summary>Remembers for the rest of the run which game record was celebrated last.</summary>
public sealed class CongratulationsGateway : ICongratulationsGateway
{
    private int _lastTriggerId;

    public int GetLastTriggerId() => _lastTriggerId;

    public void SetLastTriggerId(int id) => _lastTriggerId = id;
}

public static class CongratulationsGatewayExtensions
{
    /// <summary>Whether the home screen must still show the state from before that record.</summary>
    public static bool IsUncelebratedWin(this ICongratulationsGateway gateway, GameRecord record) =>
        record.IsWin && record.Id != gateway.GetLastTriggerId();
}

/// <summary>The registrations of the level scene's flows.</summary>
public static class GameExtensions
{
    public static IDependencyCollection AddGameVictory(this IDependencyCollection collection) => collection
        .AddScoped<IGameVictoryInteractor, GameVictoryInteractor>()
        .AddScoped<IGameRecordGateway, GameRecordGateway>();

    public static IDependencyCollection AddGameGameFail(this IDependencyCollection collection) =>
        collection.AddScoped<IGameFailInteractor, GameFailInteractor>();
}
