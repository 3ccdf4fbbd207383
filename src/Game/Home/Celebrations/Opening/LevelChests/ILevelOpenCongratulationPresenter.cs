/*
 * Shows a level chest's reward with Congratulation and takes it down with Close.
 */
namespace Vantrel.Game.Home.Celebrations.Opening.LevelChests;

public interface ILevelOpenCongratulationPresenter
{
    void Congratulation(CongratulationChestRewardResponse response);

    void Close();
}
