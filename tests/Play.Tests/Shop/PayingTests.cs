using Vantrel.Framework.Purchasing.Billing;
using Vantrel.Game.Core.State;
using Vantrel.Game.Events.PiggyBank;
using Vantrel.Game.Launch.Tasks;
using Vantrel.Game.Lives;
using Vantrel.Game.Session;
using Vantrel.Game.Shop;
using Vantrel.Game.Shop.Catalogue;
using Vantrel.Play.Tests.Events;
using Vantrel.Play.Tests.Levels;
using Vantrel.Playtest;

namespace Vantrel.Play.Tests.Shop;

/// <summary>What is paid for arrives, once; what is not paid for never does.</summary>
public sealed class PayingTests
{
    [Fact]
    public void A_pack_is_paid_shown_one_by_one_and_followed_by_the_next()
    {
        using var game = ShopVisit.Begin();
        var gold = game.Gold;
        game.TapButtonOf(ShopVisit.TabList.CardOf("44"));
        Assert.Contains("This is a test purchase. No real money is charged.", game.Texts);
        game.Tap("StandInSheet/Buy");
        game.RunUntilRoute(BundleSuccessController.Path);
        game.Run(0.4);
        Assert.Equal(["You got", "200", "x2"], game.View!.Node.Texts());
        game.Collect();

        Assert.Equal(["49", "2", "3"], ShopVisit.TabList.Ids());
        Assert.Equal(
            ["purchase_click", "pay_times", "pay_single_max", "pay_tag", "vtr_purchase_success"],
            game.Events.Where(name => name.StartsWith("pay_") || name.StartsWith("vtr_purchase") || name == "purchase_click"));
        game.RevisitTab();
        Assert.Equal(["49", "45", "2", "3"], ShopVisit.TabList.Ids());
        game.Relaunch();
        Assert.Equal(gold + 200, game.Gold);
        Assert.Equal((2, 2), (game.Player.QueryItemCount(ItemNames.Magnifier), game.Player.QueryItemCount(ItemNames.Agitator)));
        Assert.Empty(game.Held);
    }

    [Fact]
    public void Cancelling_or_a_store_that_cannot_write_grants_nothing()
    {
        using var game = ShopVisit.Begin();
        var gold = game.Gold;
        game.TapButtonOf(ShopVisit.TabList.CardOf("44"));
        game.PressKey(Key.Escape);
        game.Run(0.2);

        // A directory under the name of the ledger makes writing the file fail, so the store
        // cannot record the payment.
        Directory.CreateDirectory(game.PathOf(StandInStore.FileName));
        game.ExpectError(StandInStore.FileName);
        game.TapButtonOf(ShopVisit.TabList.CardOf("44"));
        game.Tap("StandInSheet/Buy");
        game.Run(1);

        Assert.Equal((gold, "/Home"), (game.Gold, game.Route));
        Assert.Contains("44", ShopVisit.TabList.Ids());
        Assert.Equal(["Cancelled", "Unknown"], game.Sent("vtr_purchase_failed").Select(sent => sent["error_msg"].Text));
    }

    [Fact]
    public void A_purchase_that_the_game_did_not_live_to_grant_arrives_at_the_next_start_once()
    {
        using var game = Playthrough.AtHome();
        var gold = game.Gold;
        // The ledger holds two paid purchases that are not consumed. 5 is granted once; "gone"
        // matches no product, so it is left with the store.
        game.Relaunch(whileClosed: () => File.WriteAllText(game.PathOf(StandInStore.FileName), """
            {"nextOrder": 3, "purchases": [{"productId": "5", "token": "a", "orderId": "TEST-000001"}, {"productId": "gone", "token": "b"}]}
            """));
        Assert.Equal(gold + 550, game.Gold);
        game.Relaunch();
        Assert.Equal(gold + 550, game.Gold);
        Assert.Equal(["gone"], game.Held);
    }

    [Fact]
    public void Quitting_right_after_paying_loses_nothing_and_doubles_nothing()
    {
        using var game = ShopVisit.Begin();
        var gold = game.Gold;
        game.TapButtonOf(ShopVisit.TabList.CardOf("44"));
        game.Tap("StandInSheet/Buy");
        // No time is run after the tap on Buy, so the grant may fall on either side of the
        // relaunch; the gain has to be 200 in both cases.
        game.Relaunch();
        Assert.Equal(gold + 200, game.Gold);
        Assert.Empty(game.Held);
    }

    [Fact]
    public void A_purchase_that_was_granted_but_not_yet_consumed_is_only_consumed()
    {
        using var game = ShopVisit.Begin();
        var gold = game.Gold;
        var ledger = game.PathOf(StandInStore.FileName);
        var ledgerAtGrant = "";
        // This extra handler copies the ledger at the moment of the grant, when the purchase is
        // still listed, and returns true as the text is not empty.
        PurchaseClient.DistributeChannel += (_, _) => (ledgerAtGrant = File.ReadAllText(ledger)).Length > 0;
        game.TapButtonOf(ShopVisit.TabList.CardOf("44"));
        game.Pay();

        // Putting the copy back recreates an end of the game between grant and consumption: the
        // goods are saved, the purchase is still listed.
        game.Relaunch(whileClosed: () => File.WriteAllText(ledger, ledgerAtGrant));
        Assert.Equal(gold + 200, game.Gold);
        Assert.Empty(game.Held);

        // The receipt is for that one purchase, not for its product.
        game.Relaunch(whileClosed: () => File.WriteAllText(ledger, """{"purchases": [{"productId": "44", "token": "another"}]}"""));
        Assert.Equal(gold + 400, game.Gold);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_store_keeps_a_purchase_whose_goods_could_not_be_saved(bool isSavedLater)
    {
        using var game = ShopVisit.Begin();
        var gold = game.Gold;
        var profile = game.PathOf(Store.PlayerKey);
        File.Move(profile, profile + ".kept");
        Directory.CreateDirectory(profile);
        game.ExpectError(Store.PlayerKey);
        game.TapButtonOf(ShopVisit.TabList.CardOf("44"));
        game.Pay();
        Assert.Equal(["44"], game.Held);

        Directory.Delete(profile);
        File.Move(profile + ".kept", profile);
        // Either the goods in memory are saved now and the relaunch must not add them again, or
        // they are lost with the session and the relaunch has to grant them. Both ways end at 200.
        if (isSavedLater)
            Director.Instance.Store.CommitPlayer();
        game.Relaunch();
        Assert.Equal(gold + 200, game.Gold);
        Assert.Empty(game.Held);
    }

    /// <summary>
    /// Each case names a pack, the one file that cannot be written, the gold gained and the
    /// unlimited time in minutes, 30 being 1,800 seconds. For 58 the gain is the 273 put into the
    /// piggy bank beforehand.
    /// </summary>
    [Theory]
    [InlineData("48", Store.PlayerKey, 100, 30)]
    [InlineData("48", "ObjectFiles/powerStorage.json", 100, 30)]
    [InlineData("55", Store.PlayerKey, 500, 0)]
    [InlineData("55", "preferences.json", 500, 0)]
    [InlineData("55", "Preferences/remove-ads.prefs", 500, 0)]
    [InlineData("58", Store.PlayerKey, 273, 0)]
    public void Goods_arrive_once_though_one_file_cannot_be_written(string id, string file, int gain, int minutes)
    {
        using var game = EventPlays.AtHome(level: 5, () => PigBankManager.Default.Progress = 273);
        var gold = game.Gold;
        // A directory at the scratch path stops the file from being written through it, while the
        // file's old content stays in place.
        var obstacle = Directory.CreateDirectory(game.PathOf(file + Files.ScratchEnding));
        game.ExpectError(Files.ScratchEnding);
        Order(game, id);
        game.Tap("StandInSheet/Buy");
        game.Run(1);

        game.Relaunch(whileClosed: obstacle.Delete);
        game.Relaunch();
        Assert.Equal((gold + gain, minutes * 60L), (game.Gold, PowerManager.Instance.Prop.UnlimitedDuration));
        Assert.Equal(id == "55", AdvertiserRemover.IsRemovedAds);
        // 55 removes ads for good, so the store keeps it; the others are consumed.
        Assert.Equal(id == "55" ? ["55"] : [], game.Held);
    }

    [Theory]
    [InlineData(Store.PlayerKey)]
    [InlineData("ObjectFiles/powerStorage.json")]
    [InlineData(StandInStore.FileName)]
    public void A_product_is_soon_on_sale_again_after_one_write_has_failed_in_its_purchase(string file)
    {
        using var game = Playthrough.AtHome(level: 5);
        var gold = game.Gold;
        var scratch = game.PathOf(file + Files.ScratchEnding);
        DirectoryInfo? obstacle = null;
        // Distribute is taken off and added again behind the obstacle, as handlers run in the
        // order they were added. The ??= places the obstacle once, so a later attempt can succeed
        // after it has been deleted.
        PurchaseClient.DistributeChannel -= PurchaseTask.Distribute;
        PurchaseClient.DistributeChannel += (_, _) => (obstacle ??= Directory.CreateDirectory(scratch)).Exists;
        PurchaseClient.DistributeChannel += PurchaseTask.Distribute;
        game.ExpectError(Files.ScratchEnding);
        Order(game, "48");
        game.Tap("StandInSheet/Buy");
        game.Run(1);
        Assert.Equal(["48"], game.Held);

        obstacle!.Delete();
        game.Run(10);
        Assert.Empty(game.Held);
        Order(game, "48");
        game.Tap("StandInSheet/Buy");
        game.Run(1);
        // Two packs of 100 gold and 30 minutes add up: 200 gold and twice 1,800 seconds.
        Assert.Equal((gold + 200, 3600), (game.Gold, PowerManager.Instance.Prop.UnlimitedDuration));
    }

    [Fact]
    public void A_purchase_is_confirmed_once_another_program_lets_go_of_the_stores_file()
    {
        using var game = Playthrough.AtHome(level: 5);
        var gold = game.Gold;
        FileStream? hold = null;
        // The file is opened without sharing during the first grant, so the store cannot rewrite
        // it until hold is disposed; ??= keeps one handle through repeated grants.
        PurchaseClient.DistributeChannel += (_, _) =>
            (hold ??= File.Open(game.PathOf(StandInStore.FileName), FileMode.Open, FileAccess.Read, FileShare.None)).CanRead;
        game.ExpectError(StandInStore.FileName);
        Order(game, "48");
        game.Tap("StandInSheet/Buy");
        game.Run(8);

        hold!.Dispose();
        game.Run(10);
        Assert.Equal(gold + 100, game.Gold);
        Assert.Empty(game.Held);
    }

    [Fact]
    public void Goods_of_which_only_a_part_arrives_do_not_arrive_again_and_again()
    {
        using var game = Playthrough.AtHome(level: 5);
        var gold = game.Gold;
        // Runs after the normal grant and reports failure, so the goods have arrived while the
        // purchase counts as incomplete.
        PurchaseClient.DistributeChannel += (_, _) => false;
        Order(game, "48");
        game.Tap("StandInSheet/Buy");
        game.Run(20);
        Assert.Equal(gold + 100, game.Gold);
    }

    /// <summary>
    /// Starts the purchase and leaves the sheet open, so the caller must still tap
    /// StandInSheet/Buy. 58 is ordered by breaking the piggy bank, the other ids directly.
    /// </summary>
    private static void Order(Playthrough game, string id)
    {
        if (id == "58")
            Array.ForEach(["PiggyBank", "Break"], control => game.Tap(control));
        else
            PurchaseClient.StartPurchase(level: 5, "test", BundleManager.Default.GetBundle(id), _ => { });
    }

    [Fact]
    public void A_new_profile_gets_the_ad_removal_of_an_earlier_pack_but_not_its_gold()
    {
        using var game = Playthrough.AtHome();
        var gold = game.Gold;
        // The purchase is already acknowledged, so its goods count as handed out: the lasting ad
        // removal returns and the gold does not.
        game.Relaunch(whileClosed: () => File.WriteAllText(game.PathOf(StandInStore.FileName), """
            {"purchases": [{"productId": "55", "token": "a", "acknowledged": true}]}
            """));
        Assert.Equal((gold, true), (game.Gold, AdvertiserRemover.IsRemovedAds));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_paid_purchase_that_cannot_be_granted_stays_with_the_store(bool throws)
    {
        using var game = ShopVisit.Begin();
        var gold = game.Gold;
        // Without its handler, or with one that throws, the grant fails. The relaunch at the end
        // must bring the goods, which shows that starting the game puts the handler back.
        PurchaseClient.DistributeChannel -= PurchaseTask.Distribute;
        if (throws)
            PurchaseClient.DistributeChannel += (_, _) => throw new InvalidOperationException("no goods");
        game.ExpectError("no goods");
        game.TapButtonOf(ShopVisit.TabList.CardOf("44"));
        game.Tap("StandInSheet/Buy");
        Assert.Equal("DistributeFailed", game.Sent("vtr_purchase_failed").Single()["error_msg"].Text);
        PurchaseClient.Restore().Detach();
        game.Run(0.2);
        Assert.Equal(["44"], game.Held);

        game.Relaunch();
        Assert.Equal(gold + 200, game.Gold);
    }

    [Fact]
    public void The_internal_build_grants_only_with_the_approving_card()
    {
        using var game = ShopVisit.Begin(options: new() { IsInternal = true });
        var gold = game.Gold;
        // Both gains are measured from the same starting gold, so the declining card has to come
        // first.
        foreach (var (card, gain) in ((string, int)[])[(DebugStorePanel.Declining, 0), (DebugStorePanel.Approving, 200)])
        {
            game.TapButtonOf(ShopVisit.TabList.CardOf("44"));
            game.Tap("PayMethod");
            game.Tap(card);
            game.Tap("DebugStorePanel/Buy");
            game.Run(0.5);
            Assert.Equal(gold + gain, game.Gold);
            Assert.Null(Scenes.First<DebugStorePanel>());
        }
    }
}
