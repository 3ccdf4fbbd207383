/*
 * Lets the new chest step play either chest, then close.
 */
namespace Vantrel.Game.Home.Celebrations.NewChests;

public interface INewChestCongratulationPresenter
{
    void PlayStarsChest();

    void PlayLevelChest();

    void Close();
}
