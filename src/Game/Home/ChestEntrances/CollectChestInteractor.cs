using Vantrel.Game.Home.Records;

namespace Vantrel.Game.Home.ChestEntrances;

/// <summary>Shows one chest on its entrance: at first without a win that is still to be celebrated, later as it is saved.</summary>
public sealed class CollectChestInteractor(
    ICollectChestGateway gateway, ICongratulationsGateway congratulations, IGameRecordGateway records)
    : ICollectChestInteractor
{
    private ICollectChestPresenter? _presenter;
    private CollectibleType _collectibleType;

    public void LoadInitialData(ICollectChestPresenter presenter, CollectibleType collectibleType)
    {
        _presenter = presenter;
        _collectibleType = collectibleType;
        var chest = gateway.GetChest(collectibleType);
        if (congratulations.IsUncelebratedWin(records.GetLastGameRecord()))
            chest.ReduceProgress(collectibleType == CollectibleType.Star ? chest.LastAddedValue : 1);
        presenter.Show(chest.ToResponse());
    }

    public void LoadUpdatedData() => _presenter?.UpdateDisplay(gateway.GetChest(_collectibleType).ToResponse());
}
