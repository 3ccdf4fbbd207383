/*
 * Decides whether the stars step plays, and what it shows. The base class picks the queue, asking
 * NeedAwait on the way; once the plan runs, the chest and the star count go to the presenter,
 * which is closed on completion.
 */
using Vantrel.Game.Home.Celebrations.Filling;
using Vantrel.Game.Home.Celebrations.Planning;
using Vantrel.Game.Home.Celebrations.Steps;

namespace Vantrel.Game.Home.Celebrations.Stars;

/// <summary>Flies the level's stars into the star chest.</summary>
public sealed class StarsCongratulationInteractor(
    IStarsCongratulationPresenter presenter, IStarsCongratulationGateway gateway, ICongratulationPlayQueueGateway queues)
    : AutomaticCongratulationInteractor(queues), IStarsCongratulationInteractor
{
    private int Stars => gateway.GetLastGameStars().StarsAmount;

    protected override bool NeedCongratulations() => gateway.GetLastGameStars().NeedCongratulations();

    protected override int GetPlanPriority() => StepPriority.Stars;

    /// <summary>
    /// A result above 0 marks the automatic queue as waiting, which sends steps that need the
    /// player to their own queue.
    /// </summary>
    protected override bool NeedAwait() => gateway.GetStartChest().CalculateNewChestCountByReduceProgress(Stars) > 0;

    protected override void OnPlanExecute()
    {
        var chest = gateway.GetStartChest();
        presenter.OnCongratulation(CongratulationChestResponse.Of(chest, chest.AddedProgress, shown: Stars));
    }

    protected override void OnPlanComplete() => presenter.Close();
}
