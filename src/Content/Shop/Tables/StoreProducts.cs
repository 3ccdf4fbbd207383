using System.Globalization;
using Vantrel.Framework.Purchasing;
using Vantrel.Framework.Purchasing.Products;
using Vantrel.Game.Shop.Catalogue;

namespace Vantrel.Content.Shop.Tables;

/// <summary>The purchasing module's settings. Its products are the catalogue's bundles that cost money.</summary>
public static class StoreProducts
{
    public static PurchasingSetting Setting() => new()
    {
        Debug = true,
        EventToken = "purchase",
        GoogleSetting = new() { PublicKey = "stand-in" },
        AppStoreSetting = new(),
        ProductList = [.. BundleCatalog.Create().Where(bundle => bundle.Currency == Currency.Money).Select(Listed)],
    };

    private static ListedProduct Listed(Bundle bundle)
    {
        var type = bundle.Category == BundleCategory.RemoveADOrPack ? ProductType.NonConsumable : ProductType.Consumable;
        return new(bundle.ProductId, type, new Listing(bundle));
    }

    /// <summary>The piggy bank is described without an amount, because that is known only when it is broken.</summary>
    private static string Describe(Bundle bundle) => bundle.ProductId == BundleCatalog.PiggyBank
        ? "All the coins in your piggy bank"
        : string.Join(", ", bundle.Products.Select(InWords));

    private static string InWords(Goods goods) => goods.Things switch
    {
        Things.Gold => Counted(goods, "coin"),
        Things.SlotSpace => Counted(goods, "extra slot"),
        Things.Magnifier => Counted(goods, "magnifier"),
        Things.Mixer => Counted(goods, "shuffle"),
        Things.UFO => Counted(goods, "saucer"),
        Things.Timer => Counted(goods, "stopwatch", "es"),
        Things.UnlimitedPower => $"unlimited lives for {goods.GetDisplayCount().Replace("m", " minutes").Replace("h", " hours")}",
        _ => "No banners and no ads between levels",
    };

    private static string Counted(Goods goods, string noun, string plural = "s") =>
        $"{goods.Amount} {noun}{(goods.Amount == 1 ? "" : plural)}";

    private sealed class Listing(Bundle authored) : IProductMetadata
    {
        public string LocalizedPriceString => "$" + LocalizedPrice.ToString("F2", CultureInfo.InvariantCulture);
        public string LocalizedTitle => authored.LocalizedName;
        public string IsoCurrencyCode => "USD";
        public decimal LocalizedPrice => (decimal)authored.Price;

        /// <summary>
        /// Looks the bundle up anew, because an experiment may rewrite its amounts.
        /// That happens when the catalogue loads, which is after these settings are made.
        /// </summary>
        public string LocalizedDescription => Describe(BundleManager.Default.GetBundle(authored.ProductId) ?? authored);
    }
}
