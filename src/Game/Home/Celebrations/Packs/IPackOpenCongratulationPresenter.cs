/*
 * Takes the pack's opening through its stages on screen, until Close removes it.
 */
namespace Vantrel.Game.Home.Celebrations.Packs;

public interface IPackOpenCongratulationPresenter
{
    void OnCongratulation();

    void OnTapToOpen();

    void OnTapToContinue();

    void Close();
}
