/*
 * Adds the player's two taps to the step, opening first and continuing second.
 */
using Vantrel.Game.Home.Celebrations.Steps;

namespace Vantrel.Game.Home.Celebrations.Packs;

public interface IPackOpenCongratulationInteractor : ICongratulationInteractor
{
    void TapToOpen();

    void TapToContinue();
}
