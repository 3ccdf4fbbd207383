/*
 * Passes the chest openings' reads, resets and gold update straight to the victory gateway. It
 * keeps no copy of a reward, so each read returns what that gateway gives at that moment.
 */
using Vantrel.Game.Home.Records;
using Vantrel.Game.Home.Records.Entities;

namespace Vantrel.Game.Home.Celebrations.Opening;

/// <summary>What the two chest openings need of the profile.</summary>
public sealed class ChestOpenCongratulationGateway(IGameVictoryGateway victoryGateway) : IChestOpenCongratulationGateway
{
    public ChestReward? GetStarChestReward() => victoryGateway.GetStarChestRewards();

    public ChestReward? GetLevelChestReward() => victoryGateway.GetLevelChestRewards();

    public void ResetLevelChestData() => victoryGateway.ResetLevelChestData();

    public void ResetStarChestData() => victoryGateway.ResetStarChestData();

    public void UpdateGoldCount() => victoryGateway.UpdateGoldCount();
}
