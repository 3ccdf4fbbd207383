/*
 * Sends the analytics of one money purchase and updates the stored payment figures. PurchaseClient
 * creates one per sale, calls Clicked before the store is asked, then either Succeeded or Failed.
 */
using Vantrel.Framework.Purchasing.Products;
using Vantrel.Framework.Sdks;
using Vantrel.Game.Shop.Catalogue;
using Vantrel.Game.Tracking;

namespace Vantrel.Game.Shop;

/// <summary>The analytics of one purchase for money.</summary>
internal sealed class PurchaseEvents(int level, string scene, Bundle bundle)
{
    private EventParameter[] Subject => [("level_id", level), ("product_id", bundle.ProductId)];

    public void Clicked() => Tracker.SendEvent("purchase_click", [.. Subject, ("scene", scene)]);

    public void Succeeded(IProduct? product)
    {
        // Without a product there is no price or order id, so neither events nor stored figures
        // change, although the goods were granted.
        if (product is null)
            return;
        if (BundleStorage.OnPaySuccess((float)product.LocalizedPrice) == 1)
            Tracker.SendEvent("pay_tag", ("which", "L"));
        var price = BundleStorage.PriceText(product.LocalizedPrice);
        Tracker.SendEvent(
            "vtr_purchase_success",
            [.. Subject, ("order_id", product.OrderId), ("price", price), ("currency", product.IsoCurrencyCode), ("scene", scene)]);
        // This total grows by the bundle's own price, while the event above carries the store's
        // localized one.
        BundleStorage.AddUserIapValue(bundle.Price);
        BundleStorage.SetUserIapTimesProperty();
        BundleStorage.SetUserIapValueProperty();
    }

    public void Failed(string reason)
    {
        if (BundleStorage.GetPayTimes() <= 0)
            Tracker.SendEvent("pay_tag", ("which", "F"));
        Tracker.SendEvent("vtr_purchase_failed", [.. Subject, ("error_msg", reason), ("scene", scene)]);
    }
}
