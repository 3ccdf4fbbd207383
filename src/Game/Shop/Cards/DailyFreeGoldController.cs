using Vantrel.Game.Shop.Catalogue;
using Vantrel.Game.Shop.Offers;

namespace Vantrel.Game.Shop.Cards;

/// <summary>The free gold of the day.</summary>
public sealed class DailyFreeGoldController : DailyGiftController
{
    protected override bool IsAvailable => BundleFilters.IsDailyFreeGoldEnable();

    public override void StartPurchase()
    {
        if (BundleManager.AdLoading || Bundle is null)
            return;

        // The gold may have been taken from this card's twin in another list.
        if (IsAvailable)
        {
            BundleStorage.OnDailyFreeGot();
            new DailyFreeGoldMessage().Publish();
            StartPurchase(Bundle);
        }
        ShowButtonOrTimer();
    }
}
