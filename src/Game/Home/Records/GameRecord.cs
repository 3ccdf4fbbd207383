namespace Vantrel.Game.Home.Records;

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
