namespace Vantrel.Game.Home.Records;

public sealed record GameFailInfo(int StarsAmount);

public interface IGameFailInteractor
{
    void RecordGameFail(GameFailInfo info);
}

/// <summary>Makes the record of a lost level.</summary>
public sealed class GameFailInteractor(IGameRecordGateway recordGateway) : IGameFailInteractor
{
    public void RecordGameFail(GameFailInfo info) => recordGateway.SaveGameRecord(new GameRecord { StarsAmount = info.StarsAmount });
}
