/*
 * Runs the star chest's opening as a queued step: it hands the reward to the presenter, updates
 * the gold count, and on completion resets the chest before closing the display.
 */
using Vantrel.Game.Home.Celebrations.Planning;
using Vantrel.Game.Home.Celebrations.Steps;

namespace Vantrel.Game.Home.Celebrations.Opening.StarChests;

/// <summary>Lets the player open a full star chest, and then begins the next one.</summary>
public sealed class StarsOpenCongratulationInteractor(
    ICongratulationPlayQueueGateway queues, IStarsOpenCongratulationPresenter presenter, IChestOpenCongratulationGateway gateway)
    : AwaitCongratulationInteractor(queues), IStarsOpenCongratulationInteractor
{
    /// <summary>
    /// The pattern needs a reward with at least one item, so null and an empty list both skip the
    /// step.
    /// </summary>
    protected override bool NeedCongratulations() => gateway.GetStarChestReward() is { ChestItems.Count: > 0 };

    protected override int GetPlanPriority() => StepPriority.StarsOpen;

    protected override void OnPlanExecute()
    {
        presenter.Congratulation(new(gateway.GetStarChestReward()));
        gateway.UpdateGoldCount();
    }

    protected override void OnPlanComplete()
    {
        // Until this reset the gateway still has to supply the reward that OnPlanExecute reads.
        gateway.ResetStarChestData();
        presenter.Close();
    }
}
