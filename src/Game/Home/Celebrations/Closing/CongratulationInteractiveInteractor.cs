/*
 * Disable locks the home screen's controls ahead of time, and the step planned through the queue
 * unlocks them when it runs.
 */
using Vantrel.Game.Home.Celebrations.Planning;
using Vantrel.Game.Home.Celebrations.Steps;

namespace Vantrel.Game.Home.Celebrations.Closing;

/// <summary>The last step of every celebration: it unlocks the home screen's controls again.</summary>
public sealed class CongratulationInteractiveInteractor(
    ICongratulationPlayQueueGateway queues, ICongratulationInteractivePresenter presenter)
    : EndingCongratulationInteractor(queues), ICongratulationInteractiveInteractor
{
    public void Disable() => presenter.DisableOtherInteractable();

    /// <summary>
    /// Without this step in the plan, controls locked by Disable would stay locked.
    /// </summary>
    protected override bool NeedCongratulations() => true;

    protected override int GetPlanPriority() => StepPriority.Interactive;

    protected override void OnPlanExecute()
    {
        presenter.EnableOtherInteractable();
        // Unlocking waits for nothing, so the step ends itself at once.
        Complete();
    }
}
