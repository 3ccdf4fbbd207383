namespace Vantrel.Game.Shop.Catalogue;

/// <summary>
/// The shop's settings assets by address: the catalogue, its pictures, a list for each surface that offers bundles, and the value packs.
/// </summary>
public static class ShopAssets
{
    public const string CatalogueAddress = "Purchase/BundlesSettings";
    public const string PicturesAddress = "Purchase/BundleUISettings";
    public const string ValuePacksAddress = "Purchase/ValuePacks";
    public const string ListFolder = "Purchase/Lists/";

    public static BundleMapList ValuePacks => Assets.Require<BundleMapList>(ValuePacksAddress);
    public static BundleList ShortList => List("Short");
    public static BundleList ShortListExp10 => List("ShortExp10");
    public static BundleList PageList => List("Page");
    public static BundleList PageListExp10 => List("PageExp10");
    public static BundleList FullList => List("Full");
    public static BundleList FullListExp10 => List("FullExp10");
    public static BundleList LivesList => List("Lives");
    public static BundleList LivesListExp10 => List("LivesExp10");
    public static BundleList ReviveList => List("Revive");
    public static BundleList ReviveListExp10 => List("ReviveExp10");
    public static BundleList PropsList => List("Props");
    public static BundleList PropsListExp10 => List("PropsExp10");

    private static BundleList List(string name) => Assets.Require<BundleList>(ListFolder + name);
}

/// <summary>The catalogue as it is authored.</summary>
public sealed class BundleConfiguration(IReadOnlyList<Bundle> bundles) : SettingsAsset
{
    public IReadOnlyList<Bundle> Bundles => bundles;
}

/// <summary>What one shop surface may offer.</summary>
public sealed class BundleList(IReadOnlyList<BundleWithOrder> bundleData) : SettingsAsset
{
    public IReadOnlyList<BundleWithOrder> BundleOrder => bundleData;
}

/// <summary>Entries of one order share a place in the list: the highest priority gets it, and equals take turns in sequence.</summary>
public sealed record BundleWithOrder(string BundleId, int Order, int Priority = 0, int Sequence = 0);

/// <summary>The value packs that a level offers for each kind of prop.</summary>
public sealed class BundleMapList(IReadOnlyList<BundleMap> bundles) : SettingsAsset
{
    public IReadOnlyList<BundleMap> GetBundleMapsWithType(int type) => [.. bundles.Where(map => map.Type == type)];
}

public sealed record BundleMap(string BundleId, int Type)
{
    public const int TypeSlotSpace = (int)Things.SlotSpace;
    public const int TypeMagnifier = (int)Things.Magnifier;
    public const int TypeMixer = (int)Things.Mixer;
    public const int TypeUFO = (int)Things.UFO;
    public const int TypeTimer = (int)Things.Timer;
}
