/*
 * Opens the piggy bank's dialog by loading its content and then announcing an update without
 * values. The contract, the presenter and the empty presentation stand together here.
 */
using Vantrel.Game.Home.Celebrations.Filling;
using Vantrel.Game.Home.Celebrations.Steps.Providing;

namespace Vantrel.Game.Home.Celebrations.Pig;

public interface IPigBankOpenCongratulationPresenter
{
    void OnCongratulation();

    void Close();
}

public sealed class PigBankOpenCongratulationPresenter(IPigBankOpenCongratulationLoader loader, PigBankOpenCongratulationPresentation presentation)
    : IPigBankOpenCongratulationPresenter
{
    public void OnCongratulation()
    {
        // Loading comes before the update, so that the content is requested by the time the notice
        // is announced.
        loader.LoadIfNotLoaded();
        presentation.Update();
    }

    public void Close() => loader.UnloadAfterStop();
}

/// <summary>It stays empty; an update only says that the notice has opened.</summary>
public sealed class PigBankOpenCongratulationPresentation : FillPresentation<PigBankOpenCongratulationPresentation>;
