/*
 * Plays a timeline for each kind of chest that was filled, and completes once as many callbacks
 * have come in as timelines were started.
 */
using Vantrel.Game.Home.Celebrations.Planning;
using Vantrel.Game.Home.Celebrations.Steps;

namespace Vantrel.Game.Home.Celebrations.NewChests;

/// <summary>Sets down a fresh chest for each one that was opened.</summary>
public sealed class NewChestCongratulationInteractor(
    ICongratulationPlayQueueGateway queues, INewChestCongratulationGateway gateway, INewChestCongratulationPresenter presenter)
    : EndingCongratulationInteractor(queues), INewChestCongratulationInteractor
{
    /// <summary>
    /// Cached on first use, so the count made at planning matches the chests played later.
    /// </summary>
    private bool? _levelChestIsUnlocked;
    private bool? _starsChestIsUnlocked;
    private int _stepCount;

    protected override bool NeedCongratulations() => CalculateStepCount() > 0;

    private int CalculateStepCount() => (LevelChestIsUnlocked() ? 1 : 0) + (StarsChestIsUnlocked() ? 1 : 0);

    private bool LevelChestIsUnlocked() => _levelChestIsUnlocked ??= gateway.GetLevelChest().IsUnlocked;

    private bool StarsChestIsUnlocked() => _starsChestIsUnlocked ??= gateway.GetStarsChest().IsUnlocked;

    protected override int GetPlanPriority() => StepPriority.NewChest;

    protected override void OnPlanExecute()
    {
        // The count must stand before any timeline starts, since each callback lowers it.
        _stepCount = CalculateStepCount();
        if (LevelChestIsUnlocked())
            presenter.PlayLevelChest();
        if (StarsChestIsUnlocked())
            presenter.PlayStarsChest();
    }

    public void StepComplete()
    {
        // For two chests the count runs 2, 1, 0, and just the step to 0 completes.
        if (--_stepCount == 0)
            Complete();
    }

    protected override void OnPlanComplete() => presenter.Close();
}
