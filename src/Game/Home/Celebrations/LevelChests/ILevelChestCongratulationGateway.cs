/*
 * Separates what the last game added from the player's level chest itself.
 */
using Chest = Vantrel.Game.Home.Records.Entities.Chest;

namespace Vantrel.Game.Home.Celebrations.LevelChests;

public interface ILevelChestCongratulationGateway
{
    CongratulationLevelChest GetLastGameLevelChest();

    Chest GetPlayerLevelChest();
}
