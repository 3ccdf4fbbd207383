/*
 * Separates the first showing of a chest from its later updates.
 */
namespace Vantrel.Game.Home.ChestEntrances;

public interface ICollectChestPresenter
{
    void Show(ChestResponse response);

    void UpdateDisplay(ChestResponse response);
}
