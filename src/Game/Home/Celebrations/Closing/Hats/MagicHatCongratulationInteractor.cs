using Vantrel.Game.Core.Switches;
using Vantrel.Game.Home.Celebrations.Planning;
using Vantrel.Game.Home.Celebrations.Steps;

namespace Vantrel.Game.Home.Celebrations.Closing.Hats;

/// <summary>Introduces the wizard hat, once, before its first level.</summary>
public sealed class MagicHatCongratulationInteractor(
    ICongratulationPlayQueueGateway queues, IMagicHatCongratulationGateway gateway, IMagicHatCongratulationPresenter presenter)
    : ForceAwaitCongratulationInteractor(queues), IMagicHatCongratulationInteractor
{
    protected override bool NeedCongratulations() => !UIPreferences.WizardHatHasTip && gateway.NeedCongratulation();

    protected override int GetPlanPriority() => StepPriority.MagicHat;

    protected override void OnPlanExecute()
    {
        // The instructions were shown since this step was planned. They will not open again, so nothing else would end the step.
        if (UIPreferences.WizardHatHasTip)
        {
            Complete();
            return;
        }

        presenter.Show();
        UIPreferences.WizardHatHasTip = true;
    }
}
