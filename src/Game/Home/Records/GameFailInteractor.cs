namespace Vantrel.Game.Home.Records;

public sealed record GameFailInfo(int StarsAmount);

/// <summary>Makes the record of a lost level.</summary>
public sealed class GameFailInteractor(IGameRecordGateway recordGateway) : IGameFailInteractor
{
    public void RecordGameFail(GameFailInfo info) => recordGateway.SaveGameRecord(new GameRecord { StarsAmount = info.StarsAmount });
}
