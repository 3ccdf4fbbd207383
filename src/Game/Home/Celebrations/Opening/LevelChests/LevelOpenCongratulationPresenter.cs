/*
 * Puts the level chest's reward into the presentation, loads the template that displays it, and
 * unloads that on Close.
 */
using Vantrel.Game.Home.Celebrations.Steps.Providing;

namespace Vantrel.Game.Home.Celebrations.Opening.LevelChests;

public sealed class LevelOpenCongratulationPresenter(
    ILevelOpenCongratulationLoader loader, ChestOpenCongratulationPresentation presentation)
    : ILevelOpenCongratulationPresenter
{
    public void Congratulation(CongratulationChestRewardResponse response)
    {
        presentation.LevelChestRewards = response.ChestReward;
        // Loading comes second because a reward view reads the reward only once, on subscribing.
        loader.LoadIfNotLoaded();
    }

    public void Close() => loader.UnloadAfterStop();
}
