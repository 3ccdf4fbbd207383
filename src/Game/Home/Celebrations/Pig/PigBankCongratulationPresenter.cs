using Vantrel.Game.Home.Celebrations.Steps.Providing;

namespace Vantrel.Game.Home.Celebrations.Pig;

public sealed class PigBankCongratulationPresenter(IPigBankCongratulationLoader loader, PigBankCongratulationPresentation presentation)
    : IPigBankCongratulationPresenter
{
    public void OnCongratulation(CongratulationPigBankResponse response)
    {
        loader.LoadIfNotLoaded();
        presentation.Show(tip: response.AddProgressValue, response.PreviousProgressValue, response.AddProgressValue, response.UnlockRequired);
    }

    public void Close() => loader.UnloadAfterStop();
}
