/*
 * Asks for a forced awaited step that opens the race offer when its plan executes.
 */
using Vantrel.Game.Home.Celebrations.Planning;
using Vantrel.Game.Home.Celebrations.Steps;

namespace Vantrel.Game.Home.Celebrations.Racing.Opening;

/// <summary>Offers a race to a player who is in none and has not refused one.</summary>
public sealed class MagicRaceOpenCongratulationInteractor(
    ICongratulationPlayQueueGateway queues, IMagicRaceCongratulationGateway gateway, IMagicRaceOpenCongratulationPresenter presenter)
    : ForceAwaitCongratulationInteractor(queues), IMagicRaceOpenCongratulationInteractor
{
    /// <summary>
    /// Every condition must hold: the wizard hat does not need the visit, GetActivation is true,
    /// and the current race is neither refused nor joined. One refusal or one joined race is enough
    /// to skip the offer.
    /// </summary>
    protected override bool NeedCongratulations() =>
        !gateway.NeedMakeWayForMagicHat() && gateway.GetActivation()
        && gateway.GetCurrentMagicRace() is { IsRefused: false, IsJoined: false };

    protected override int GetPlanPriority() => StepPriority.RaceOpen;

    protected override void OnPlanExecute() => presenter.Show();
}
