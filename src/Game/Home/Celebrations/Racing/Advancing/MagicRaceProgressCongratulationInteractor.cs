/*
 * Asks for an automatic step when the race is joined and the wizard hat does not need the visit,
 * then sends one level to the presenter and closes it when the plan completes.
 */
using Vantrel.Game.Home.Celebrations.Planning;
using Vantrel.Game.Home.Celebrations.Steps;

namespace Vantrel.Game.Home.Celebrations.Racing.Advancing;

/// <summary>Shows the won level counting for the race.</summary>
public sealed class MagicRaceProgressCongratulationInteractor(
    ICongratulationPlayQueueGateway queues, IMagicRaceCongratulationGateway gateway, IMagicRaceProgressCongratulationPresenter presenter)
    : AutomaticCongratulationInteractor(queues), IMagicRaceProgressCongratulationInteractor
{
    protected override bool NeedCongratulations() => !gateway.NeedMakeWayForMagicHat() && gateway.GetCurrentMagicRace().IsJoined;

    /// <summary>
    /// The automatic queue plays by arrival, so this number does not order the step there.
    /// </summary>
    protected override int GetPlanPriority() => StepPriority.RaceProgress;

    protected override bool NeedAwait() => gateway.GetCurrentMagicRace().IsFinished;

    protected override void OnPlanExecute()
    {
        // The amount goes first, so the text is already set when Congratulate starts the
        // animation.
        presenter.SetAddProgress(1);
        presenter.Congratulate();
    }

    protected override void OnPlanComplete() => presenter.Close();
}
