/*
 * Checks that purchases, props, packs, bundles and old chests change the player's goods, and that
 * saved changes survive a restart. A Playthrough supplies the running game and its profile;
 * GameMixin, PurchaseTask and ChestMigration act on it, and the tests read the result back through
 * Count or the shown counters. Where saving is the point, Restart comes before the closing assert,
 * so that the stored profile is what gets read.
 */
using Vantrel.Content.Configuration;
using Vantrel.Game.Core;
using Vantrel.Game.Core.Channels;
using Vantrel.Game.Core.Routing;
using Vantrel.Game.Core.State;
using Vantrel.Game.Launch.Tasks;
using Vantrel.Game.Model.Catalogue;
using Vantrel.Game.Model.Profile;
using Vantrel.Game.Session;
using Vantrel.Game.Shop.Catalogue;
using Vantrel.Playtest;

namespace Vantrel.Game.Tests.Core;

public sealed class InventoryTests : IDisposable
{
    private readonly Playthrough _game = Playthrough.Start(new() { FirstScene = null, Level = 22 });
    /// <summary>
    /// Field initialisers run from top to bottom, so the playthrough has started before
    /// Director.Instance is read here.
    /// </summary>
    private readonly GameMixin _mixin = new(Director.Instance.Store, Director.Instance.PlayerMixin, new FloatVariable());

    public void Dispose() => _game.Dispose();

    [Fact]
    public void Using_the_last_prop_does_not_offer_more_but_the_next_press_does()
    {
        var router = new RecordingRouter();
        _game.Player.SetItemFreeCount(ItemNames.Magnifier, 1);
        var props = _mixin.CreateEmptyProps(ItemNames.Magnifier);
        _mixin.SubscribeOnPropsConsume(props);
        _mixin.SubscribeOnPropsNotEnough(props, router);

        // The one free Magnifier pays for this press, so nothing is pushed; the second press finds
        // none left and asks the router for the dialog.
        props.Execute();
        Assert.Empty(router.Pushed);
        _game.Run();
        props.Execute();

        Assert.Equal(["PropsNotEnough/Magnifier"], router.Pushed);
    }

    [Fact]
    public void A_purchase_for_gold_is_saved_and_refused_once_the_gold_is_short()
    {
        var purchase = _mixin.CreateGoldPurchase(ItemNames.Magnet, count: 2, price: 100)!;
        _mixin.SubscribeOnGoldPurchaseComplete(purchase);

        Assert.True(purchase.Execute());
        _game.Run();
        // 150 gold less 100 leaves 50, too little for a second purchase at 100.
        Assert.False(purchase.Execute());

        _game.Restart();
        Assert.Equal((50, 2), (Count(ItemNames.GoldCoins), Count(ItemNames.Magnet)));
    }

    /// <summary>
    /// The profile's last pack id is 5, so a null pack means the list still ends there. Level 1000
    /// also brings just pack 6, not a pack for each ten levels passed.
    /// </summary>
    [Theory]
    [InlineData(30, 6)]
    [InlineData(31, null)]
    [InlineData(1000, 6)]
    public void Every_tenth_level_brings_a_pack(int level, int? pack)
    {
        Assert.Equal(pack is not null, GameMixin.CheckPackUnlock(_game.Player, level));
        Assert.Equal(pack ?? 5, _game.Player.PackIds[^1]);
    }

    [Fact]
    public void A_bundle_is_granted_shown_and_saved_up_to_its_first_unknown_line()
    {
        Assert.True(PurchaseTask.Distribute([new(Things.Gold, 500), new(Things.UFO, 2)], "7"));
        Assert.False(PurchaseTask.ConsumeGold(651));
        Assert.True(PurchaseTask.ConsumeGold(50));
        // Lines are granted in order until (Things)99 fails: the Timer is kept as a Stopwatch, the
        // 9 gold behind it is not paid. Gold is 150 + 500 - 50 = 600.
        Assert.False(PurchaseTask.Distribute([new(Things.Timer, 1), new((Things)99, 1), new(Things.Gold, 9)], "8"));
        Assert.Equal((600, 2), (_game.Shown.Gold.Count.Value, _game.Shown.Magnet.Count.Value));

        _game.Restart();
        Assert.Equal((600, 2, 1), (Count(ItemNames.GoldCoins), Count(ItemNames.Magnet), Count(ItemNames.Stopwatch)));
    }

    [Theory]
    [InlineData(5, 1)]
    [InlineData(10, 3)]
    public void An_older_profiles_waiting_chests_become_goods_once(int chests, int ofEachBooster)
    {
        _game.Player.StarChest.MigrateState = false;
        _game.Player.AddStar(chests * ChestRules.Stars + 7);
        // The available count reads 4 for 5 as well as for 10 waiting chests, yet migration pays
        // by the real number: 10 chests add 12 * 10 = 120 gold to the 150.
        Assert.Equal(4, Items.GetAvailableChestCount(_game.Player.MainGameLevel));

        ChestMigration.MigrateChestData(Director.Instance.Store);
        // The repeated call must pay nothing, and the 7 spare stars stay as progress.
        ChestMigration.MigrateChestData(Director.Instance.Store);

        Assert.Equal((150 + 12 * chests, ofEachBooster), (Count(ItemNames.GoldCoins), Count(ItemNames.Magnet)));
        Assert.Equal(7, _game.Player.StarChestProgress.TotalValue);
    }

    [Fact]
    public void The_easter_egg_catalogue_can_be_switched_on_and_off()
    {
        var task = Assets.Require<EsterEggsTask>(LoadingSettings.EasterEggs);
        var usual = Database.Resolve<EntityData>();

        task.RegisterEsterEggsEntityData();
        _game.Run(0.1);
        Assert.NotSame(usual, Database.Resolve<EntityData>());

        task.RegisterDefaultData();
        _game.Run(0.1);
        Assert.Same(usual, Database.Resolve<EntityData>());
    }

    private int Count(string item) => _game.Player.QueryItemCount(item);

    private sealed class RecordingRouter : IRouter
    {
        public List<string> Pushed { get; } = [];

        public void Push(RouteLocation routeLocation) => Pushed.Add(routeLocation.Path);

        public void Replace(RouteLocation routeLocation) { }

        public void Back() { }

        public void AddRoute(RouteRecord routeRecord) { }

        public void RemoveRoute(RouteRecord routeRecord) { }
    }
}
