/*
 * Holds the bundles in authored order and answers look-ups by product id, with the pictures beside
 * them. Initialize fills both; until then bundle and picture look-ups give null. Store prices are
 * written into the loaded bundles afterwards, so UpdateBundleInfo has to follow Initialize:
 * products that come earlier find no bundle and are dropped.
 */
using Vantrel.Framework.Purchasing.Products;
using Vantrel.Game.Tracking;

namespace Vantrel.Game.Shop.Catalogue;

/// <summary>The catalogue of the running game, by product id. Every look-up answers null until it is loaded.</summary>
public sealed class BundleManager
{
    private static readonly HostLocal<BundleManager> _default = new(() => new BundleManager());
    private static readonly HostLocal<bool> _adLoading = new(() => false);

    private readonly OrderedDictionary<string, Bundle> _bundles = [];
    /// <summary>
    /// Null until the second load in Initialize succeeds; the picture look-ups then give null while
    /// bundles can already be found.
    /// </summary>
    private BundleUISettings? _pictures;

    public static BundleManager Default => _default.Value;
    public static IReadOnlyList<string> GoldBundles { get; } = ["44", "45", "46", "47", "48", Exp10BundleDataTool.BeginnerPack];
    public static IReadOnlyList<string> PinkBundles { get; } = ["17", "18", "19", "49", "50", "51", "52", "53", "54"];

    /// <summary>
    /// True while a rewarded ad that a shop screen asked for is loading or showing. Those screens ignore their buttons then.
    /// </summary>
    public static bool AdLoading
    {
        get => _adLoading.Value;
        set => _adLoading.Value = value;
    }

    public static bool IsGoldPackage(string? bundleId) => GoldBundles.Contains(bundleId);

    public static bool IsPinkPackage(string? bundleId) => PinkBundles.Contains(bundleId);

    /// <summary>False when the catalogue or its pictures are missing.</summary>
    public async Task<bool> Initialize()
    {
        if (await Assets.LoadAsync<BundleConfiguration>(ShopAssets.CatalogueAddress) is not { } configuration)
            return false;
        // Cleared only once the new catalogue is there, so a failed load leaves the earlier
        // entries in place.
        _bundles.Clear();
        foreach (var bundle in configuration.Bundles)
            Add(bundle);
        Assets.Unload(ShopAssets.CatalogueAddress);
        _pictures = await Assets.LoadAsync<BundleUISettings>(ShopAssets.PicturesAddress);
        return _pictures is not null;
    }

    private void Add(Bundle bundle)
    {
        if (bundle.Category == BundleCategory.RemoveADOrPack)
            AdvertiserRemover.CollectBundle(bundle.ProductId);
        // Changes the amounts inside the bundle's own goods, before the bundle can be looked up.
        if (LocalGroupUtils.IsExp10GroupC())
            Exp10BundleDataTool.ApplyGroupCAmounts(bundle);
        // A repeated product id replaces the earlier bundle but keeps its position.
        _bundles[bundle.ProductId] = bundle;
    }

    public Bundle? GetBundle(string? productId) => productId is null ? null : _bundles.GetValueOrDefault(productId);

    /// <summary>The one for the longest absence comes first.</summary>
    public IEnumerable<Bundle> GetBundlesOfComeback() =>
        _bundles.Values.Where(bundle => bundle.IsComeback).OrderByDescending(bundle => bundle.Category);

    /// <summary>
    /// More than one can match, because a started offer stays matched until it runs out. With
    /// ComebackBundle1 still running after an absence of 5 days, ComebackBundle2 matches too and
    /// wins by the descending order.
    /// </summary>
    public Bundle? FindMatchedComeback() => GetBundlesOfComeback().FirstOrDefault(bundle => bundle.IsMatched());

    /// <summary>
    /// Null also when the catalogue has the pack under a category other than NoviceBundle.
    /// </summary>
    public Bundle? GetBundlesOfBeginnerPackForExp10GroupBC() =>
        GetBundle(Exp10BundleDataTool.BeginnerPack) is { IsNoviceBundle: true } pack ? pack : null;

    public void UpdateBundleInfo(IEnumerable<IProduct> products)
    {
        // Products whose id is not in the catalogue are skipped, and a missing price text becomes
        // empty.
        foreach (var product in products)
            GetBundle(product.Id)?.LocalizedPrice = product.LocalizedPriceString ?? "";
    }

    /// <summary>
    /// The number of the enum member is the index, so a list that is too short gives null.
    /// </summary>
    public Sprite? GetGoodsIcon(Things things) => _pictures?.ThingsIcon.ElementAtOrDefault((int)things);

    public Sprite? GetBigGoodsIcon(Things things) => _pictures?.BigThingsIcon.ElementAtOrDefault((int)things);

    /// <summary>For gold, a heap that suits the amount.</summary>
    public Sprite? GetBigGoodsIconAdapted(Goods goods) =>
        goods.Things == Things.Gold ? GetGoldIcon(goods.Amount) : GetBigGoodsIcon(goods.Things);

    public Sprite? GetGoldIcon(int amount) => _pictures?.GetGoldIcon(amount);

    public Sprite? GetBoxSkin(string bundleId) => _pictures?.GetBoxSkin(bundleId);
}
