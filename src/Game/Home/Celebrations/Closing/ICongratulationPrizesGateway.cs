/*
 * Tells the next-level step whether a chest keeps it from running.
 */
namespace Vantrel.Game.Home.Celebrations.Closing;

public interface ICongratulationPrizesGateway
{
    bool HaveNewPrizes();
}
