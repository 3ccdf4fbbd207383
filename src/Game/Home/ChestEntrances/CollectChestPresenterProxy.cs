/*
 * Stands in as the presenter that CollectChestController requires and forwards both calls to the
 * inner Presenter.
 */
using Vantrel.Game.Home.Flows;

namespace Vantrel.Game.Home.ChestEntrances;

public sealed class CollectChestPresenterProxy : PresenterProxy<ICollectChestPresenter>, ICollectChestPresenter
{
    public void Show(ChestResponse response) => Presenter.Show(response);

    public void UpdateDisplay(ChestResponse response) => Presenter.UpdateDisplay(response);
}
