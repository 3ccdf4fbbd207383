/*
 * Lets the interactor start the pack bar's display and close it.
 */
namespace Vantrel.Game.Home.Celebrations.Packs.Unlocking;

public interface IPackUnlockCongratulationPresenter
{
    void OnCongratulation(PackUnlockResponse response);

    void Close();
}
