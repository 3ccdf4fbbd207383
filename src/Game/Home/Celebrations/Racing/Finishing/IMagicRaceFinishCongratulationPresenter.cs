/*
 * Lets the finish interactor request the standings without knowing their route.
 */
namespace Vantrel.Game.Home.Celebrations.Racing.Finishing;

public interface IMagicRaceFinishCongratulationPresenter
{
    void Show();
}
