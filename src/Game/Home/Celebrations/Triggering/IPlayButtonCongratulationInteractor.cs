/*
 * Offers Disable alone, with no call that undoes it.
 */
namespace Vantrel.Game.Home.Celebrations.Triggering;

public interface IPlayButtonCongratulationInteractor
{
    void Disable();
}
