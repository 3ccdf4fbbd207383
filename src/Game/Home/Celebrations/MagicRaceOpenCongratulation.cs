/*
 * Invites the player to a race by pushing the offer route. The interactor plans the step only when
 * the visit does not belong to the wizard hat, races are active at the player's level, and the
 * saved race is neither joined nor refused. Showing the offer does not complete the step, which
 * stays open until it is ended from elsewhere.
 */
using Vantrel.Game.Core.Routing;
using Vantrel.Game.Events.Race.Logics;
using Vantrel.Game.Events.Race.Screens;
using Vantrel.Game.Home.Celebrations.Planning;
using Vantrel.Game.Home.Celebrations.Steps;

namespace Vantrel.Game.Home.Celebrations;

/// <summary>A player who is in no race, and has not refused one, is invited to the next.</summary>
public sealed class MagicRaceOpenCongratulationController : CompleteEventController<IMagicRaceOpenCongratulationInteractor>;

public interface IMagicRaceOpenCongratulationInteractor : ICongratulationInteractor;

public sealed class MagicRaceOpenCongratulationInteractor(
    ICongratulationPlayQueueGateway queues, IMagicRaceCongratulationGateway gateway, IMagicRaceOpenCongratulationPresenter presenter)
    : ForceAwaitCongratulationInteractor(queues), IMagicRaceOpenCongratulationInteractor
{
    /// <summary>
    /// The level checks short-circuit before GetCurrentMagicRace, which also updates the
    /// conductor's time if a race is joined.
    /// </summary>
    protected override bool NeedCongratulations() =>
        !gateway.NeedMakeWayForMagicHat() && gateway.GetActivation()
        && gateway.GetCurrentMagicRace() is { IsRefused: false, IsJoined: false };

    protected override int GetPlanPriority() => StepPriority.RaceOpen;

    protected override void OnPlanExecute() => presenter.Show();
}

public interface IMagicRaceOpenCongratulationPresenter
{
    void Show();
}

public sealed class MagicRaceOpenCongratulationPresenter : IMagicRaceOpenCongratulationPresenter
{
    public void Show() => Router.Current.Push(
        MagicRaceRoutes.Offer(MagicRaceRoutes.FromCelebration, MagicRaceOpen.FirstDescription, Router.CreateQuery()));
}
