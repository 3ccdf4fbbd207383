/*
 * Lets the opening interactor request the offer without knowing its route.
 */
namespace Vantrel.Game.Home.Celebrations.Racing.Opening;

public interface IMagicRaceOpenCongratulationPresenter
{
    void Show();
}
