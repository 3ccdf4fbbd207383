/*
 * Loads the dialog's content and then sends an update that carries no values, as the event itself
 * is the message. Closing leaves the unloading to the loader.
 */
using Vantrel.Game.Home.Celebrations.Steps.Providing;

namespace Vantrel.Game.Home.Celebrations.Pig.Opening;

public sealed class PigBankOpenCongratulationPresenter(
    IPigBankOpenCongratulationLoader loader, PigBankOpenCongratulationPresentation presentation)
    : IPigBankOpenCongratulationPresenter
{
    public void OnCongratulation()
    {
        loader.LoadIfNotLoaded();
        presentation.Update();
    }

    public void Close() => loader.UnloadAfterStop();
}
