/*
 * Gives the stars step its two inputs, star count and chest.
 */
using Chest = Vantrel.Game.Home.Records.Entities.Chest;

namespace Vantrel.Game.Home.Celebrations.Stars;

public interface IStarsCongratulationGateway
{
    CongratulationStars GetLastGameStars();

    Chest GetStartChest();
}
