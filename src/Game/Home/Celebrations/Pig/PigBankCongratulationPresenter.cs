/*
 * Loads the coin drop's content before it hands the numbers to the shared fill presentation.
 */
using Vantrel.Game.Home.Celebrations.Steps.Providing;

namespace Vantrel.Game.Home.Celebrations.Pig;

public sealed class PigBankCongratulationPresenter(IPigBankCongratulationLoader loader, PigBankCongratulationPresentation presentation)
    : IPigBankCongratulationPresenter
{
    public void OnCongratulation(CongratulationPigBankResponse response)
    {
        loader.LoadIfNotLoaded();
        var added = response.AddProgressValue;
        // The added coins serve twice: as the tip and as the amount to fill.
        presentation.Show(tip: added, response.PreviousProgressValue, added, response.UnlockRequired);
    }

    public void Close() => loader.UnloadAfterStop();
}
