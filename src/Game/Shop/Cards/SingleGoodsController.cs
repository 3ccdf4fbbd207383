using Vantrel.Game.Shop.Catalogue;

namespace Vantrel.Game.Shop.Cards;

/// <summary>The card of one prop or one amount of gold.</summary>
public class SingleGoodsController : BasicBundleController
{
    public required Text AmountText { get; init; }
    public required Image Icon { get; init; }

    protected override void Bind(Bundle bundle)
    {
        if (bundle.Products is [{ Things: Things.Gold } gold, ..])
        {
            Icon.Sprite = Catalogue.GetGoldIcon(gold.Amount);
            AmountText.Value = $"+{gold.Amount} Coins";
            return;
        }

        if (bundle.Products is [var goods, ..])
            Icon.Sprite = Catalogue.GetGoodsIcon(goods.Things);
        AmountText.Value = bundle.LocalizedName;
    }

    public override void StartPurchase()
    {
        base.StartPurchase();
        if (BundleManager.AdLoading || Bundle?.Category != BundleCategory.DailyFree)
            return;

        // The mark of the day lies in another file than the gold, and is saved after it.
        BundleStorage.OnDailyFreeGot();
        DailyFreeGoldMessage.CreateInstance().Publish();
    }
}
