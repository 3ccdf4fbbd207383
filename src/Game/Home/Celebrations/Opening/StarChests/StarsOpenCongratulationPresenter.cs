/*
 * Puts the star chest's reward into the presentation, loads the template that displays it, and
 * unloads that on Close.
 */
using Vantrel.Game.Home.Celebrations.Steps.Providing;

namespace Vantrel.Game.Home.Celebrations.Opening.StarChests;

public sealed class StarsOpenCongratulationPresenter(
    IStarsOpenCongratulationLoader loader, ChestOpenCongratulationPresentation presentation)
    : IStarsOpenCongratulationPresenter
{
    public void Congratulation(CongratulationChestRewardResponse response)
    {
        presentation.StarChestReward = response.ChestReward;
        // Loading comes second because a reward view reads the reward only once, on subscribing.
        loader.LoadIfNotLoaded();
    }

    public void Close() => loader.UnloadAfterStop();
}
