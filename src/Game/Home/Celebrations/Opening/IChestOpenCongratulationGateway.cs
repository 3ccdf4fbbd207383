/*
 * Gives the chest openings their rewards, which may be null, and the resets that follow an
 * opening.
 */
using Vantrel.Game.Home.Records.Entities;

namespace Vantrel.Game.Home.Celebrations.Opening;

public interface IChestOpenCongratulationGateway
{
    ChestReward? GetStarChestReward();

    ChestReward? GetLevelChestReward();

    void ResetLevelChestData();

    void ResetStarChestData();

    void UpdateGoldCount();
}
