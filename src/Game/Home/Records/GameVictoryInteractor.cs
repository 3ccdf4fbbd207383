/*
 * Builds the record of a won level from the call's stars and level id plus chest and pack figures
 * read through the victory gateway, then hands it to the record gateway.
 */
namespace Vantrel.Game.Home.Records;

public sealed record GameVictoryInfo(int StarsAmount, int LevelId);

/// <summary>Makes the record of a won level, from a profile that already holds the win.</summary>
public sealed class GameVictoryInteractor(IGameRecordGateway recordGateway, IGameVictoryGateway victoryGateway) : IGameVictoryInteractor
{
    public void RecordGameVictory(GameVictoryInfo info)
    {
        var starsChest = victoryGateway.GetStarsChest();
        var pack = victoryGateway.GetCurrentPlayerPack();
        // No Id is given here: SaveGameRecord numbers a record whose Id is 0 with the last Id plus
        // one.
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
