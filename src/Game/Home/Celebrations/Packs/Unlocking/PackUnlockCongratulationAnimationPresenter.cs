using Vantrel.Game.Home.PackProgress;

namespace Vantrel.Game.Home.Celebrations.Packs.Unlocking;

/// <summary>Lets that timeline change the label of the pack bar.</summary>
public sealed class PackUnlockCongratulationAnimationPresenter : Component
{
    public required PackProgressPresenterProxy PackProgressPresenter { get; init; }

    public void UpdateNextLevel(int level) => PackProgressPresenter.UpdateNextLevel(level);
}
