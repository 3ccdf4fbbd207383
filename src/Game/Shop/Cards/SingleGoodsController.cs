using Vantrel.Game.Shop.Catalogue;
using Vantrel.Game.Shop.Offers;

namespace Vantrel.Game.Shop.Cards;

/// <summary>The card of one prop or one amount of gold.</summary>
public class SingleGoodsController : BasicBundleController
{
    public required Text AmountText { get; init; }
    public required Image Icon { get; init; }

    protected override void Bind(Bundle bundle) => (Icon.Sprite, AmountText.Value) = bundle.Products switch
    {
        [{ Things: Things.Gold } gold, ..] => (Catalogue.GetGoldIcon(gold.Amount), $"+{gold.Amount} Coins"),
        [var goods, ..] => (Catalogue.GetGoodsIcon(goods.Things), bundle.LocalizedName),
        _ => (Icon.Sprite, bundle.LocalizedName),
    };

    public override void StartPurchase()
    {
        if (!BundleManager.AdLoading && Bundle?.Category == BundleCategory.DailyFree)
        {
            BundleStorage.OnDailyFreeGot();
            DailyFreeGoldMessage.CreateInstance().Publish();
        }
        base.StartPurchase();
    }
}
