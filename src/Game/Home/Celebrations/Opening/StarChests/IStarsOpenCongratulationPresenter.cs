/*
 * Shows a star chest's reward with Congratulation and takes it down with Close.
 */
namespace Vantrel.Game.Home.Celebrations.Opening.StarChests;

public interface IStarsOpenCongratulationPresenter
{
    void Congratulation(CongratulationChestRewardResponse response);

    void Close();
}
