using Vantrel.Game.Home.Celebrations.Planning;
using Vantrel.Game.Home.Celebrations.Steps;
using Vantrel.Game.Home.PackProgress.Gateways;

namespace Vantrel.Game.Home.Celebrations.Packs.Unlocking;

/// <param name="Progress">The levels that were added.</param>
/// <param name="IsUnlocked">Whether they completed the pack.</param>
/// <param name="UnlockCost">The levels that the pack spans.</param>
/// <param name="NextPackLevel">The level that opens the pack after it; 0 when there is none.</param>
public sealed record PackUnlockResponse(int Progress, bool IsUnlocked, int UnlockCost, int NextPackLevel);

/// <summary>Adds the won level's share to the pack bar.</summary>
public sealed class PackUnlockCongratulationInteractor(
    IPackUnlockCongratulationPresenter presenter,
    ICongratulationPlayQueueGateway queues,
    IPackCongratulationGateway gateway,
    IPackProgressDataGateway packs)
    : AutomaticCongratulationInteractor(queues), IPackUnlockCongratulationInteractor
{
    protected override bool NeedCongratulations() => gateway.GetCurrentPack().HasProgress;

    protected override int GetPlanPriority() => StepPriority.PackUnlock;

    protected override bool NeedAwait() => gateway.GetCurrentPack().IsUnlocked;

    protected override void OnPlanExecute()
    {
        var pack = gateway.GetCurrentPack();
        var goal = packs.GetNextPackLevel(pack.LevelId);
        var unlockCost = goal - packs.GetLastPackLevel(pack.LevelId);
        presenter.OnCongratulation(new(pack.Progress, pack.IsUnlocked, unlockCost, packs.GetNextPackLevel(goal + 1)));
    }

    protected override void OnPlanComplete() => presenter.Close();
}
