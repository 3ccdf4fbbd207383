namespace Vantrel.Game.Home.Records;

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
