/*
 * Asks for an awaited step for any joined race, and decides only on execution whether the
 * standings are shown.
 */
using Vantrel.Game.Home.Celebrations.Planning;
using Vantrel.Game.Home.Celebrations.Steps;

namespace Vantrel.Game.Home.Celebrations.Racing.Finishing;

/// <summary>Shows the standings of a race that is over.</summary>
public sealed class MagicRaceFinishCongratulationInteractor(
    ICongratulationPlayQueueGateway queues, IMagicRaceCongratulationGateway gateway, IMagicRaceFinishCongratulationPresenter presenter)
    : AwaitCongratulationInteractor(queues), IMagicRaceFinishCongratulationInteractor
{
    protected override bool NeedCongratulations() => gateway.GetCurrentMagicRace().IsJoined && !gateway.NeedMakeWayForMagicHat();

    protected override int GetPlanPriority() => StepPriority.RaceFinish;

    protected override void OnPlanExecute()
    {
        // IsFinished is read when the plan runs. A race still going on has nothing to show, so the
        // step completes itself; otherwise it would hold up the awaited plans behind it.
        if (gateway.GetCurrentMagicRace().IsFinished)
            presenter.Show();
        else
            Complete();
    }
}
