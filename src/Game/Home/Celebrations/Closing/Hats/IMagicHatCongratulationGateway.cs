/*
 * Supplies the wizard hat step with the player's level and its condition.
 */
namespace Vantrel.Game.Home.Celebrations.Closing.Hats;

public interface IMagicHatCongratulationGateway
{
    int GetLevelId();

    bool NeedCongratulation();
}
