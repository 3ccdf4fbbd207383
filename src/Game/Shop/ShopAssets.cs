/*
 * Gives typed access to the shop's settings assets. Each property asks Assets for its asset on
 * every read, so nothing is kept here. The bundle lists share one folder and go through List,
 * while the value packs use a full address.
 */
using Vantrel.Game.Shop.Catalogue;

namespace Vantrel.Game.Shop;

/// <summary>The shop's settings assets, by address.</summary>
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

    /// <summary>
    /// The folder constant ends in a slash because the name is simply appended: "Short" becomes
    /// "Purchase/Lists/Short".
    /// </summary>
    private static BundleList List(string name) => Assets.Require<BundleList>(ListFolder + name);
}
