/*
 * Tells separately whether the level and stars chests were filled.
 */
namespace Vantrel.Game.Home.Celebrations.NewChests;

public interface INewChestCongratulationGateway
{
    CongratulationNewChest GetLevelChest();

    CongratulationNewChest GetStarsChest();
}
