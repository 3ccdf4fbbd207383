/*
 * Shows the level chest's fill by loading its scene if needed and then handing the response to the
 * presentation, and asks for the unload on closing.
 */
using Vantrel.Game.Home.Celebrations.Filling;
using Vantrel.Game.Home.Celebrations.Steps.Providing;

namespace Vantrel.Game.Home.Celebrations.LevelChests;

public sealed class LevelChestCongratulationPresenter(
    ILevelChestCongratulationLoader loader, LevelChestCongratulationPresentation presentation)
    : ILevelChestCongratulationPresenter
{
    public void OnCongratulation(CongratulationChestResponse response)
    {
        loader.LoadIfNotLoaded();
        presentation.Show(response);
    }

    public void Close() => loader.UnloadAfterStop();
}
