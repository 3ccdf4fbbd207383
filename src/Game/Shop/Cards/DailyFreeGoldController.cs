using Vantrel.Game.Shop.Catalogue;

namespace Vantrel.Game.Shop.Cards;

/// <summary>The free gold of the day.</summary>
public sealed class DailyFreeGoldController : DailyGiftController
{
    protected override bool IsAvailable => BundleFilters.IsDailyFreeGoldEnable();

    public override void StartPurchase()
    {
        // The gold may have been taken from this card's twin in another list.
        if (IsAvailable)
            base.StartPurchase();
        ShowButtonOrTimer();
    }
}
