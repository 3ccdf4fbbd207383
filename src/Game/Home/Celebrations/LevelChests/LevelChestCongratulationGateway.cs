using Vantrel.Game.Home.Records;
using Chest = Vantrel.Game.Home.Records.Entities.Chest;

namespace Vantrel.Game.Home.Celebrations.LevelChests;

/// <summary>The level chests that a level has filled, and its step toward the next.</summary>
public sealed record CongratulationLevelChest(int Count, int Progress)
{
    public bool NeedCongratulations() => Progress > 0;
}

public sealed class LevelChestCongratulationGateway(IGameVictoryGateway victoryGateway, IGameRecordGateway recordGateway)
    : ILevelChestCongratulationGateway
{
    public CongratulationLevelChest GetLastGameLevelChest() => new(recordGateway.GetLastGameRecord().LevelChestCount, Progress: 1);

    public Chest GetPlayerLevelChest() => victoryGateway.GetLevelChest();
}
