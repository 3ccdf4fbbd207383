/*
 * Runs the level chest's opening as a queued step: it updates the gold count, hands the reward to
 * the presenter, and on completion resets the chest before closing the display.
 */
using Vantrel.Game.Home.Celebrations.Planning;
using Vantrel.Game.Home.Celebrations.Steps;

namespace Vantrel.Game.Home.Celebrations.Opening.LevelChests;

/// <summary>Lets the player open a full level chest, and then begins the next one.</summary>
public sealed class LevelOpenCongratulationInteractor(
    ICongratulationPlayQueueGateway queues, ILevelOpenCongratulationPresenter presenter, IChestOpenCongratulationGateway gateway)
    : AwaitCongratulationInteractor(queues), ILevelOpenCongratulationInteractor
{
    /// <summary>
    /// A null reward and an empty item list both fail this pattern, so neither starts the step.
    /// </summary>
    protected override bool NeedCongratulations() => gateway.GetLevelChestReward() is { ChestItems.Count: > 0 };

    protected override int GetPlanPriority() => StepPriority.LevelOpen;

    protected override void OnPlanExecute()
    {
        gateway.UpdateGoldCount();
        presenter.Congratulation(new(gateway.GetLevelChestReward()));
    }

    protected override void OnPlanComplete()
    {
        // The reset waits for completion because the check and the execution both read the reward
        // from the gateway.
        gateway.ResetLevelChestData();
        presenter.Close();
    }
}
