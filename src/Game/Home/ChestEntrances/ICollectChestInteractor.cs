/*
 * Takes the presenter and chest type once; later refreshes rely on them.
 */
namespace Vantrel.Game.Home.ChestEntrances;

public interface ICollectChestInteractor
{
    void LoadInitialData(ICollectChestPresenter presenter, CollectibleType collectibleType);

    void LoadUpdatedData();
}
