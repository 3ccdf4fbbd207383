/*
 * Lets the interactor start the stars' show and end it.
 */
using Vantrel.Game.Home.Celebrations.Filling;

namespace Vantrel.Game.Home.Celebrations.Stars;

public interface IStarsCongratulationPresenter
{
    void OnCongratulation(CongratulationChestResponse response);

    void Close();
}
