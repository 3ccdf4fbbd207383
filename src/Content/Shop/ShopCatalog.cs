/*
 * Enters the shop's catalogue and pictures as functions, then has the other shop classes register
 * their lists, views and sheets; Register has to run before any of these is loaded. Pictures
 * builds the settings that give goods their icons and bundles their boxes, with Sprites and InSkin
 * turning names and ids into entries.
 */
using Vantrel.Content.Shop.Tables;
using Vantrel.Game.Shop.Catalogue;

namespace Vantrel.Content.Shop;

/// <summary>Everything authored for the shop: what it sells, its pictures, its views and the stores' sheets.</summary>
public static class ShopCatalog
{
    public static void Register()
    {
        Assets.Register(ShopAssets.CatalogueAddress, () => new BundleConfiguration(BundleCatalog.Create()));
        Assets.Register(ShopAssets.PicturesAddress, Pictures);
        ShopLists.Register();
        ShopPages.Register();
        OfferDialogs.Register();
        SuccessDialog.Register();
        StoreSheets.Register();
    }

    private static BundleUISettings Pictures()
    {
        var icons = Sprites("GoldCoins", "BoxAdder", "Magnifier", "Agitator", "Magnet", "Stopwatch", "PowerInfinite", "NoAds");
        // Ordinal makes the match exact, so an id such as "Pack_1" would be left out.
        var steppedPacks = BundleCatalog.Create()
            .Select(bundle => bundle.ProductId)
            .Where(id => id.StartsWith("pack_", StringComparison.Ordinal));
        return new()
        {
            ThingsIcon = icons,
            ThingsUnlockIcon = icons,
            BigThingsIcon = icons,
            Gold100 = Surfaces.SpriteAt("GoldCoins"),
            Gold1000 = Surfaces.SpriteAt("Gold1000"),
            Gold5000 = Surfaces.SpriteAt("Gold5000"),
            Gold10000 = Surfaces.SpriteAt("Gold10000"),
            BoxSkins = Sprites("Icons/Pack/Gold", "Icons/Pack/Pink", "Icons/Pack/Blue"),
            BoxSkinMap = [.. InSkin(0, BundleManager.GoldBundles), .. InSkin(1, BundleManager.PinkBundles), .. InSkin(2, steppedPacks)],
        };
    }

    private static Sprite[] Sprites(params string[] names) => Array.ConvertAll(names, Surfaces.SpriteAt);

    /// <summary>
    /// The skin is a place in BoxSkins: 0 gold, 1 pink, 2 blue. Reordering BoxSkins means
    /// renumbering the calls of this method.
    /// </summary>
    private static IEnumerable<BoxMap> InSkin(int skin, IEnumerable<string> bundleIds) => bundleIds.Select(id => new BoxMap(id, skin));
}
