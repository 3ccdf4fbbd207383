/*
 * Builds the shop's catalogue as a fresh array on each call of Create, joined from one method per
 * family of bundles. Every bundle is made by Sell, directly or through Limited, Heap or ForGold,
 * which set what their family shares; "with" then adds what is special to one bundle. The ids tie
 * the catalogue to its users: ShopLists names them in its slots, and StoreProducts turns the
 * bundles priced in money into store products. A changed id must therefore change in those lists
 * too.
 */
using Vantrel.Game.Events.PiggyBank;
using Vantrel.Game.Shop.Catalogue;

namespace Vantrel.Content.Shop.Tables;

/// <summary>Everything that the shop sells. Goods stand in the order in which they are shown.</summary>
public static class BundleCatalog
{
    /// <summary>
    /// Shared with the piggy bank's own code, so both mean the same product. StoreProducts also
    /// compares against it, to describe this bundle without an amount.
    /// </summary>
    public const string PiggyBank = PigBankManager.BundleId;

    /// <summary>
    /// 23 hours, which is 1380 minutes. Limited gives it to its bundles.
    /// </summary>
    private const int OfferMinutes = 23 * 60;
    private const string Popular = "Popular";
    private const string BestValue = "Best value";

    /// <summary>
    /// Callers get new bundles each time; StoreProducts makes its own set, so its copies don't
    /// follow changes made to another set.
    /// </summary>
    public static Bundle[] Create() =>
    [
        .. Gifts(), .. GoldHeaps(), .. Comebacks(), .. Deals(), .. ValuePacks(),
        .. GoldPacks(), .. PinkPacks(), .. Singular(), .. SteppedPacks(),
    ];

    /// <summary>
    /// Currency.Free, not the price of 0, keeps these out of the store's product list, which takes
    /// only Currency.Money.
    /// </summary>
    private static Bundle[] Gifts() =>
    [
        Sell("2", "Daily Coins", 0, (Things.Gold, 30)) with { Category = BundleCategory.DailyFree, Currency = Currency.Free },
        Sell("3", "Bonus Coins", 0, (Things.Gold, 50)) with { Category = BundleCategory.CoinAD, Currency = Currency.Free },
    ];

    /// <summary>
    /// Two ladders of coins: ids 4 to 8 fill the normal lists, the coin_ ids the stepped ones. In
    /// both, a dearer heap gives more gold per dollar: about 101 at 0.99 and 140 at 49.99, or about
    /// 101 at 1.99 and 128 at 63.99. Keep that rise when a price or an amount changes.
    /// </summary>
    private static Bundle[] GoldHeaps() =>
    [
        Heap("4", "Handful", 0.99f, 100),
        Heap("5", "Pouch", 4.99f, 550),
        Heap("6", "Bag", 9.99f, 1200),
        Heap("7", "Barrel", 19.99f, 2600),
        Heap("8", "Vault", 49.99f, 7000),
        Heap("coin_2", "Coins", 1.99f, 200),
        Heap("coin_4", "Coins", 3.99f, 420),
        Heap("coin_8", "Coins", 7.99f, 880),
        Heap("coin_16", "Coins", 15.99f, 1850),
        Heap("coin_32", "Coins", 31.99f, 3900),
        Heap("coin_64", "Coins", 63.99f, 8200),
    ];

    /// <summary>Anybody can use their goods from the first level on, because they greet whoever comes back.</summary>
    private static Bundle[] Comebacks() =>
    [
        Limited("17", "Welcome Back", 0.99f, (Things.Gold, 200), (Things.UnlimitedPower, 30))
            with { Category = BundleCategory.ComebackBundle1 },
        Limited("18", "We Missed You", 0.99f, (Things.Gold, 300), (Things.UnlimitedPower, 60))
            with { Category = BundleCategory.ComebackBundle2 },
        Limited("19", "Grand Return", 1.99f, (Things.Gold, 300), (Things.UnlimitedPower, 240))
            with { Category = BundleCategory.ComebackBundle3 },
    ];

    /// <summary>
    /// The bundles on the cards that dialogs embed.
    /// Such a card needs exactly two goods and starts no offer's timer, so these have no time limit.
    /// </summary>
    private static Bundle[] Deals() =>
    [
        Sell("20", "Magnifier Deal", 1.99f, (Things.Gold, 100), (Things.Magnifier, 4)),
        Sell("21", "Shuffle Deal", 1.99f, (Things.Gold, 100), (Things.Mixer, 6)),
        Sell("22", "Slot Deal", 1.99f, (Things.Gold, 100), (Things.SlotSpace, 2)),
        Sell("23", "Saucer Deal", 1.99f, (Things.Gold, 100), (Things.UFO, 2)),
        Sell("24", "Time Deal", 1.99f, (Things.Gold, 100), (Things.Timer, 3)),
        Sell("25", "Keep Playing", 1.99f, (Things.Gold, 100), (Things.UnlimitedPower, 60)),
        Sell("26", "Second Chance", 1.99f, (Things.Gold, 250), (Things.SlotSpace, 1)),
    ];

    /// <summary>
    /// Prices here are amounts of gold. Of the bundle lists only "Full" names these ids, and 39 to
    /// 41 also stand in the value pack map, each with the type of its prop.
    /// </summary>
    private static Bundle[] ValuePacks() =>
    [
        ForGold("39", "3 Extra Slots", 180, (Things.SlotSpace, 3)),
        ForGold("40", "3 Magnifiers", 100, (Things.Magnifier, 3)),
        ForGold("41", "5 Shuffles", 100, (Things.Mixer, 5)),
        ForGold("42", "3 Saucers", 200, (Things.UFO, 3)),
        ForGold("43", "3 Stopwatches", 160, (Things.Timer, 3)),
    ];

    /// <summary>
    /// These five share the first slot of the short list and take turns there: "44" gets Sequence 0
    /// and "48" Sequence 4. A new pack appears there only once its id joins that slot.
    /// </summary>
    private static Bundle[] GoldPacks() =>
    [
        Limited("44", "Pocket Pack", 1.99f, (Things.Gold, 200), (Things.Magnifier, 2), (Things.Mixer, 2)),
        Limited("45", "Handy Pack", 4.99f, (Things.Gold, 550), (Things.SlotSpace, 1), (Things.Magnifier, 4), (Things.Mixer, 4))
            with { Tag = Popular },
        Limited("46", "Treasure Box", 9.99f,
            (Things.Gold, 1200), (Things.Magnifier, 6), (Things.Mixer, 6), (Things.UFO, 3), (Things.Timer, 3)),
        Limited("47", "Royal Chest", 19.99f,
            (Things.Gold, 2600), (Things.SlotSpace, 4), (Things.Magnifier, 8), (Things.Mixer, 8),
            (Things.UFO, 5), (Things.Timer, 5), (Things.UnlimitedPower, 120))
            with { Tag = BestValue },
        Limited("48", "Coins and Lives", 0.99f, (Things.Gold, 100), (Things.UnlimitedPower, 30)),
    ];

    /// <summary>
    /// The second slot of the short list, where six packs take turns.
    /// </summary>
    private static Bundle[] PinkPacks() =>
    [
        Limited("49", "Booster Duo", 1.99f, (Things.UFO, 2), (Things.Timer, 2)),
        Limited("50", "Helper Kit", 1.99f, (Things.SlotSpace, 2), (Things.Magnifier, 2), (Things.Mixer, 3)),
        Limited("51", "Booster Box", 4.99f, (Things.Magnifier, 4), (Things.Mixer, 4), (Things.UFO, 4), (Things.Timer, 3))
            with { Tag = Popular },
        Limited("52", "Long Play", 4.99f, (Things.Gold, 310), (Things.SlotSpace, 4), (Things.UnlimitedPower, 120)),
        Limited("53", "Tool Chest", 9.99f,
            (Things.SlotSpace, 5), (Things.Magnifier, 8), (Things.Mixer, 8), (Things.UFO, 6), (Things.Timer, 6)),
        Limited("54", "Marathon", 9.99f,
            (Things.Gold, 940), (Things.Magnifier, 5), (Things.Mixer, 5), (Things.UnlimitedPower, 240)),
    ];

    /// <summary>
    /// The category has an effect in the store: StoreProducts lists RemoveADOrPack bundles as
    /// non-consumable and the others as consumable. A bundle without ads placed in another category
    /// would be sold as something used up.
    /// </summary>
    private static Bundle[] Singular() =>
    [
        Sell("60", "No Ads", 2.99f, (Things.RemoveAds, 1)) with { Category = BundleCategory.RemoveADOrPack, Unique = true },
        Sell("55", "No Ads Pack", 4.99f, (Things.RemoveAds, 1), (Things.Gold, 500))
            with { Category = BundleCategory.RemoveADOrPack, Unique = true },
        Sell(PiggyBank, "Piggy Bank", 0.99f, (Things.Gold, 200)),
        Sell("beginner_2", "Starter Pack", 1.99f, (Things.Gold, 300), (Things.SlotSpace, 3), (Things.UnlimitedPower, 60))
            with { Category = BundleCategory.NoviceBundle, Unique = true, Tag = "Once only" },
    ];

    /// <summary>
    /// Built with Sell, so they carry no time limit. From pack_10 on, props double with each step:
    /// 4, 8, 16 and 32 of each kind. The spread keeps gold first, then props, then unlimited lives,
    /// which is also the order shown.
    /// </summary>
    private static Bundle[] SteppedPacks() =>
    [
        Sell("pack_5", "Small Pack", 4.99f, (Things.Gold, 400), (Things.SlotSpace, 2)),
        Sell("pack_10", "Medium Pack", 9.99f, [(Things.Gold, 1000), .. FourProps(4)]),
        Sell("pack_20", "Large Pack", 19.99f, [(Things.Gold, 2000), .. FourProps(8), (Things.UnlimitedPower, 180)]),
        Sell("pack_40", "Huge Pack", 39.99f, [(Things.Gold, 4200), .. FourProps(16), (Things.UnlimitedPower, 360)]),
        Sell("pack_80", "Giant Pack", 79.99f, [(Things.Gold, 9000), .. FourProps(32), (Things.UnlimitedPower, 720)])
            with { Tag = BestValue },
    ];

    /// <summary>
    /// The same amount of four props, so FourProps(4) adds 16 items in four lines. Extra slots are
    /// not among them.
    /// </summary>
    private static (Things, int)[] FourProps(int each) =>
        [(Things.Magnifier, each), (Things.Mixer, each), (Things.UFO, each), (Things.Timer, each)];

    /// <summary>
    /// Turns the pairs into Goods in the order given. It sets neither category, currency, tag nor
    /// time limit, so these keep the defaults of Bundle until a caller replaces them. Thanks to
    /// params, goods can be passed one by one or as one collection with spreads.
    /// </summary>
    private static Bundle Sell(string id, string name, float price, params (Things Things, int Amount)[] goods) =>
        new(id, name, price, [.. goods.Select(line => new Goods(line.Things, line.Amount))]);

    /// <summary>
    /// Changes a copy of what Sell returns; a later "with" at the call, such as one for a tag,
    /// keeps the time limit.
    /// </summary>
    private static Bundle Limited(string id, string name, float price, params (Things, int)[] goods) =>
        Sell(id, name, price, goods) with { LimitedTime = OfferMinutes };

    /// <summary>
    /// One line of gold, under the category that marks coin bundles.
    /// </summary>
    private static Bundle Heap(string id, string name, float price, int gold) =>
        Sell(id, name, price, (Things.Gold, gold)) with { Category = BundleCategory.CoinBundle };

    /// <summary>It comes a level after its prop, so that no offer stands before the prop's guide.</summary>
    private static Bundle ForGold(string id, string name, int price, (Things, int) goods)
    {
        // Kept in a variable because the new level is counted from the bundle's own: a pack that
        // would open at level 6 opens at 7.
        var pack = Sell(id, name, price, goods);
        return pack with { Currency = Currency.Coin, UnLockLevel = pack.UnLockLevel + 1 };
    }
}
