using Vantrel.Game.Shop.Catalogue;

namespace Vantrel.Game.Shop.Cards;

/// <summary>The free gold of the day.</summary>
public sealed class DailyFreeGoldController : DailyGiftController
{
    protected override bool IsAvailable => BundleFilters.IsDailyFreeGoldEnable();

    public override void StartPurchase()
    {
        // The same card stands in other lists too, and the gold may have been taken there.
        if (IsAvailable)
            base.StartPurchase();
        ShowButtonOrTimer();
    }
}
