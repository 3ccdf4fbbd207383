using Vantrel.Game.Home.PackProgress;

namespace Vantrel.Game.Home.Celebrations.Packs.Unlocking;

/// <summary>Lets the timeline that fills the pack bar change the bar's label.</summary>
public sealed class PackUnlockCongratulationAnimationPresenter : Component
{
    public required PackProgressPresenterProxy PackProgressPresenter { get; init; }

    public void UpdateNextLevel(int level) => PackProgressPresenter.UpdateNextLevel(level);
}
