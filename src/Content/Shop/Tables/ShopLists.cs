using Vantrel.Game.Shop.Catalogue;

namespace Vantrel.Content.Shop.Tables;

/// <summary>
/// What each shop surface offers.
/// A list is written slot by slot; the bundles of one slot are parted by "|" and take turns.
/// </summary>
internal static class ShopLists
{
    private const string Heaps = "4 5 6 7 8";
    private const string Short = "44|45|46|47|48 49|50|51|52|53|54 60 55 2 3";

    /// <summary>
    /// The page must list nothing that costs gold: for a player short of gold, buying it would open the page again over itself.
    /// </summary>
    private const string Page = $"{Short} {Heaps}";

    private const string SteppedHeaps = "coin_2 coin_4 coin_8 coin_16 coin_32 coin_64";
    private const string SteppedShort = "pack_5 beginner_2 60 55 2 3";
    private const string SteppedPage = $"pack_80 pack_40 pack_20 pack_10 {SteppedShort} {SteppedHeaps}";

    /// <summary>Unfolding adds the packs in this order, below the short list. On the page each moves to the top as it arrives.</summary>
    private const string SteppedFull = $"{SteppedShort} pack_10 pack_20 pack_40 pack_80 {SteppedHeaps}";

    private const string SteppedStore = $"beginner_2 {SteppedHeaps}";

    public static void Register()
    {
        Register("Short", Slots(Short), SteppedShort);
        Register("Page", Slots(Page), SteppedPage);
        Register("Full", Slots($"{Page} 39 40 41 42 43"), SteppedFull);
        Register("Lives", Slots($"25 {Heaps}"), SteppedStore);
        Register("Revive", Slots($"26|25 {Heaps}").Select(RankFirstSlot), SteppedStore);
        Register("Props", Slots($"20|21|22|23|24 {Heaps}").Select(RankFirstSlot), SteppedStore);
        Assets.Register(ShopAssets.ValuePacksAddress, () =>
            new BundleMapList([new("39", BundleMap.TypeSlotSpace), new("40", BundleMap.TypeMagnifier), new("41", BundleMap.TypeMixer)]));
    }

    private static void Register(string name, IEnumerable<BundleWithOrder> entries, string steppedSlots)
    {
        Assets.Register(ShopAssets.ListFolder + name, () => new BundleList([.. entries]));
        Assets.Register(ShopAssets.ListFolder + name + "Exp10", () => new BundleList([.. Slots(steppedSlots)]));
    }

    private static IEnumerable<BundleWithOrder> Slots(string slots) => slots.Split(' ').SelectMany((slot, index) =>
        slot.Split('|').Select((id, turn) => new BundleWithOrder(id, Order: index + 1, Sequence: turn)));

    /// <summary>
    /// Gives each deal of the first slot its own priority, so that they never take turns.
    /// The first that the player can use is shown, unless another is featured.
    /// </summary>
    private static BundleWithOrder RankFirstSlot(BundleWithOrder entry) =>
        entry.Order == 1 ? entry with { Priority = 5 - entry.Sequence } : entry;
}
