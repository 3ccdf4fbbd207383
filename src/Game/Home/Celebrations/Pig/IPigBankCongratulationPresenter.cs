/*
 * Lets the interactor start the coin drop's display and close it.
 */
namespace Vantrel.Game.Home.Celebrations.Pig;

public interface IPigBankCongratulationPresenter
{
    void OnCongratulation(CongratulationPigBankResponse response);

    void Close();
}
