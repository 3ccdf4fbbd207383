/*
 * Lets the level chest step show its fill and later close it.
 */
using Vantrel.Game.Home.Celebrations.Filling;

namespace Vantrel.Game.Home.Celebrations.LevelChests;

public interface ILevelChestCongratulationPresenter
{
    void OnCongratulation(CongratulationChestResponse response);

    void Close();
}
