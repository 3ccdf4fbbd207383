/*
 * Opens and closes the dialog; opening needs no data.
 */
namespace Vantrel.Game.Home.Celebrations.Pig.Opening;

public interface IPigBankOpenCongratulationPresenter
{
    void OnCongratulation();

    void Close();
}
