/*
 * Plans and plays the filling of the level chest, taking the last game's gain and the player's
 * chest from the gateway.
 */
using Vantrel.Game.Home.Celebrations.Filling;
using Vantrel.Game.Home.Celebrations.Planning;
using Vantrel.Game.Home.Celebrations.Steps;

namespace Vantrel.Game.Home.Celebrations.LevelChests;

/// <summary>Adds the won level to the level chest's ring.</summary>
public sealed class LevelChestCongratulationInteractor(
    ICongratulationPlayQueueGateway queues, ILevelChestCongratulationPresenter presenter, ILevelChestCongratulationGateway gateway)
    : AutomaticCongratulationInteractor(queues), ILevelChestCongratulationInteractor
{
    private int Added => gateway.GetLastGameLevelChest().Progress;

    protected override bool NeedCongratulations() => gateway.GetLastGameLevelChest().NeedCongratulations();

    protected override int GetPlanPriority() => StepPriority.LevelChest;

    /// <summary>
    /// Asks to be awaited only when the chest counts at least one new chest for this gain; a count
    /// of zero gives false.
    /// </summary>
    protected override bool NeedAwait() => gateway.GetPlayerLevelChest().CalculateNewChestCountByReduceProgress(Added) > 0;

    /// <summary>
    /// The gain is passed both as added and as shown, so a gain of 1 gives 1 for each.
    /// </summary>
    protected override void OnPlanExecute() =>
        presenter.OnCongratulation(CongratulationChestResponse.Of(gateway.GetPlayerLevelChest(), Added, shown: Added));

    protected override void OnPlanComplete() => presenter.Close();
}
