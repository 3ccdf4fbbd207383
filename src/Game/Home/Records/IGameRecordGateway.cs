namespace Vantrel.Game.Home.Records;

public interface IGameRecordGateway
{
    /// <summary>Before the first level of a run, an empty record with the id 0.</summary>
    GameRecord GetLastGameRecord();

    void SaveGameRecord(GameRecord record);
}
