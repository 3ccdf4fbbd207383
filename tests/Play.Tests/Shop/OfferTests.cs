using Vantrel.Content.Shop.Tables;
using Vantrel.Framework.Purchasing.Billing;
using Vantrel.Game.Ads;
using Vantrel.Game.Core;
using Vantrel.Game.Core.Routing;
using Vantrel.Game.Core.State;
using Vantrel.Game.Core.Utilities;
using Vantrel.Game.Session;
using Vantrel.Game.Shop;
using Vantrel.Game.Shop.Cards;
using Vantrel.Game.Shop.Catalogue;
using Vantrel.Game.Shop.Markets;
using Vantrel.Play.Tests.Levels;
using Vantrel.Playtest;

namespace Vantrel.Play.Tests.Shop;

/// <summary>The offers that come to the player.</summary>
public sealed class OfferTests
{
    /// <summary>
    /// Gives null both when no view is open and when the open view was not routed with a bundle, so
    /// null reads as no offer on screen.
    /// </summary>
    private static string? Offered(Playthrough game) => (game.View?.Route.ObjectParameter as BundleResult)?.Bundle.ProductId;

    [Fact]
    public void Each_launch_pops_one_pack_in_turn_and_a_comeback_pack_comes_first()
    {
        using var game = Playthrough.AtHome(level: 25);
        game.RunUntilRoute(ComposeBundleView.RecallPath);
        Assert.Equal(("44", true), (Offered(game), PopBundlePreference.IsPendingForPop));
        game.Tap("Close");
        game.RunUntil(() => !PopBundlePreference.IsPendingForPop, seconds: 1);

        // Three days away bring 17 ahead of the rotation without using up a turn: 45, next after
        // 49, comes at the following launch. As 17 has not been bought, it returns at the launch
        // after that.
        foreach (var (daysAway, expected) in ((int, string)[])[(0, "49"), (3, "17"), (0, "45"), (0, "17")])
        {
            game.Relaunch(TimeSpan.FromDays(daysAway));
            Assert.Equal(expected, Offered(game));
        }
        game.Tap("$0.99");
        game.Pay();
        Assert.Equal("return_pack_pv", game.Sent("vtr_purchase_success").Single()["scene"].Text);
        Assert.False(PopBundlePreference.IsPendingForPop);
        Assert.Null(Offered(game));
    }

    [Fact]
    public void An_offer_that_was_paid_just_before_the_game_ended_does_not_come_again()
    {
        using var game = Playthrough.AtHome(level: 25);
        game.RunUntilRoute(ComposeBundleView.RecallPath);
        List<string?> offers = [Offered(game)];
        foreach (var (daysAway, paid) in ((int, string?)[])[(0, "44"), (0, null), (3, null), (3, "17"), (0, "17"), (0, null)])
        {
            // The number of offers so far makes each token different: 17 is paid with token 4 and
            // again with token 5, which are two separate purchases. A launch without a payment
            // gets an empty ledger.
            var ledger = paid is null ? "{}" : $$"""{"purchases": [{"productId": "{{paid}}", "token": "{{offers.Count}}"}]}""";
            game.Relaunch(TimeSpan.FromDays(daysAway), () => File.WriteAllText(game.PathOf(StandInStore.FileName), ledger));
            offers.Add(Offered(game));
        }

        // Only a new absence brings the comeback pack again.
        Assert.Equal(["44", "49", "45", "17", "17", "47", "51"], offers);
    }

    [Theory]
    [InlineData(172_800)]
    [InlineData(1_000_000_000_000)]
    public void An_offer_whose_start_lies_far_ahead_has_run_out(long secondsAhead)
    {
        using var game = ShopVisit.Begin();
        // 172,800 seconds are two days. A start time in the future must not make the offer last
        // longer, so it leaves the list as if its time were over.
        BundleStorage.SetBundleStartTime("44", BundleStorage.GetTimeSeconds() + secondsAhead);
        game.RevisitTab();
        game.Run(2);
        Assert.DoesNotContain("44", ShopVisit.TabList.Ids());
    }

    [Fact]
    public void The_offer_waits_for_the_next_launch_when_the_player_is_quicker_than_it()
    {
        using var game = Playthrough.AtHome(level: 25);
        game.Tap("Settings");
        game.Run(2);
        // Opening the settings first keeps the offer away and leaves nothing pending, yet 44 keeps
        // its turn for the relaunch below.
        Assert.Equal(("/Settings", false), (game.Route, PopBundlePreference.IsPendingForPop));

        game.Relaunch(TimeSpan.Zero);
        Assert.Equal("44", Offered(game));
    }

    /// <summary>
    /// Two days away bring no offer; 3 and 4 days bring 17, 5 and 6 bring 18, and 7 brings 19. The
    /// levels vary to show that they do not matter.
    /// </summary>
    [Theory]
    [InlineData(10, 2, null)]
    [InlineData(3, 3, "17")]
    [InlineData(13, 4, "17")]
    [InlineData(8, 5, "18")]
    [InlineData(21, 6, "18")]
    [InlineData(3, 7, "19")]
    public void Days_away_bring_their_own_offer_at_every_level(int level, int daysAway, string? expected)
    {
        using var game = Playthrough.AtHome(level);
        game.Relaunch(TimeSpan.FromDays(daysAway));
        Assert.Equal(expected, Offered(game));
    }

    [Theory]
    [InlineData(4, "Keep Playing")]
    [InlineData(5, "Second Chance")]
    public void A_lost_level_offers_what_can_be_used(int level, string expected)
    {
        using var game = Playthrough.InLevel(level);
        game.RunOutOfTime();
        game.RunUntil(() => game.CanTap("ReviveForGold"));
        Assert.Contains(expected, game.Texts);
    }

    [Fact]
    public void With_stepped_prices_the_starter_pack_pops_once_a_day_until_it_is_bought()
    {
        using var game = Playthrough.AtHome(level: 5, new() { Prepare = ShopVisit.ForceGroupC });
        game.RunUntilRoute(ComposeBundleView.Path);
        Assert.Equal("beginner_2", Offered(game));
        game.Relaunch();
        Assert.Null(Offered(game));

        game.Relaunch(TimeSpan.FromDays(1));
        game.Tap("$1.99");
        game.Pay();
        game.Relaunch(TimeSpan.FromDays(1));
        Assert.Null(Offered(game));
    }

    [Fact]
    public void A_prop_that_cannot_be_afforded_leads_to_the_store_with_its_own_deal()
    {
        using var game = Playthrough.InLevel(17);
        game.Player.SetItemFreeCount(ItemNames.Agitator, 0);
        // With neither a free item nor any gold left, tapping the prop has to end in an offer
        // instead of its use.
        PurchaseClient.ConsumeGold(game.Gold);
        Director.Instance.SyncData();
        game.Tap(ItemNames.Agitator);
        game.RunUntil(() => game.CanTap("BuyBundle"));
        game.Tap("Buy");

        game.RunUntilRoute(StoreController.Path);
        game.Run(1);
        // 21, the deal for the missing prop, is placed ahead of the ordinary list from 4 to 8.
        Assert.Equal(["21", "4", "5", "6", "7", "8"], game.OpenList.Ids());
    }

    [Fact]
    public void The_days_second_interstitial_offers_to_remove_ads_and_the_store_remembers_the_purchase()
    {
        using var game = Playthrough.InLevel(8, new() { Profile = player => player.AddItem(ItemNames.BoxAdder, 1) });
        PauseAndContinue(game);
        game.Tap("CloseAd");
        PauseAndContinue(game);
        game.Tap("CloseAd");
        game.RunUntilRoute(RemoveADBundleController.Path);
        game.Tap("$2.99");
        Assert.True(game.Game!.IsPaused);
        game.Pay();
        Assert.Equal(("/MainGame", false), (game.Route, game.Game.IsPaused));

        PauseAndContinue(game);
        game.Run(0.5);
        Assert.Equal(("/MainGame", false), (game.Route, game.CanTap("Strip") || AdvertiserRemover.IsEnable));

        // Deleting these files takes away the game's own memory of the purchase, so that the ad
        // removal has to be restored from the store, which still holds 60. The privacy question
        // comes again too, hence the tap on Accept.
        game.Restart(whileClosed: () =>
        {
            var files = Directory.GetFiles(game.DataDirectory, "*", SearchOption.AllDirectories);
            foreach (var file in files.Where(path => path.Contains("remove-ads") || path.Contains("preferences")))
                File.Delete(file);
        });
        game.Tap("Accept");
        game.RunUntilScene("Home");
        Assert.Equal(["60"], game.Held);
        Assert.True(AdvertiserRemover.IsRemovedAds);
    }

    /// <summary>Pauses for longer than the interstitials' cool-down.</summary>
    private static void PauseAndContinue(Playthrough game)
    {
        game.Tap("Pause");
        game.Run(2);
        // The clock jumps while the level is paused, so the cool-down passes without ten minutes
        // of frames being run.
        game.Host.Time.Advance(TimeSpan.FromMinutes(10));
        game.Run(2);
        game.Tap("Continue");
    }

    [Fact]
    public void A_level_offers_the_value_pack_of_the_prop_that_is_missing()
    {
        // Having a BoxAdder leaves the magnifier as the missing prop, and 40 is the pack for it.
        using var game = Playthrough.AtHome(11, new() { Profile = player => player.AddItem(ItemNames.BoxAdder, 1) });
        game.Tap("Close");
        Director.Instance.CutScene(SceneKeys.MainGame);
        game.RunUntilRoute(ChargingBundleView.Path);
        Assert.Equal("40", Offered(game));
    }

    [Theory]
    [InlineData("Buy")]
    [InlineData("Close")]
    public void A_value_pack_over_the_board_answers_nobody_before_it_can_have_been_noticed(string button)
    {
        using var game = Playthrough.AtHome(11, new() { Profile = player => player.AddItem(ItemNames.BoxAdder, 1) });
        Director.Instance.CutScene(SceneKeys.MainGame);
        game.RunUntilRoute(ChargingBundleView.Path);
        var opened = Clock.RealTime;

        // At 0.7 seconds the pack must still ignore Escape. Tap then waits until the button
        // answers, which has to happen between 0.8 and 0.9 seconds after the opening.
        game.Run(0.7);
        game.PressKey(Key.Escape);
        game.Tap(button);

        Assert.InRange(Clock.RealTime - opened, 0.8, 0.9);
        game.RunUntil(() => game.Route != ChargingBundleView.Path);
    }

    [Fact]
    public void The_offer_to_remove_ads_closes_itself_while_it_is_off_and_is_listed_once_it_is_on()
    {
        using var game = ShopVisit.Begin();
        var closed = false;
        Router.Current.Push(new RouteLocation(RemoveADBundleController.Path, new Action(() => closed = true)));
        game.Run(1);
        Assert.Equal((true, "/Home"), (closed, game.Route));

        // The second completed interstitial of a day switches the offer on, so two messages are
        // needed before it can be closed here and found in the list.
        new InterstitialCompleteMessage(new()).Publish();
        new InterstitialCompleteMessage(new()).Publish();
        game.Tap("Close");
        game.Tap("More offers");
        game.RevisitTab();
        var gold = game.Gold;
        game.Tap("Right/Buy");
        game.Pay();
        Assert.Equal(gold + 500, game.Gold);
        Assert.Equal(["49", "44", "2", "3"], ShopVisit.TabList.Ids());
    }

    [Fact]
    public void An_offer_that_cannot_be_shown_after_an_ad_holds_nobody_up()
    {
        using var game = ShopVisit.Begin();
        Assets.RegisterTemplate("Views/RemoveAdBundleDialog", static _ => throw new InvalidOperationException("no dialog"));
        game.ExpectError("no dialog");
        var end = new Completion();

        // The first message merely counts; the second tries to open the dialog, fails, and must
        // complete end all the same, or whoever waits for it would be stuck.
        new InterstitialCompleteMessage(new()).Publish();
        new InterstitialCompleteMessage(end).Publish();

        Assert.True(end.Wait().IsCompletedSuccessfully);
        Assert.NotEmpty(Log.Errors);
    }

    [Fact]
    public void The_offer_to_remove_ads_comes_once_on_every_day()
    {
        using var game = ShopVisit.Begin();

        // While the scene is about to change the offer waits, but not after that.
        SceneWatcher.Default.StartWatchSceneChange();
        Scenes.LoadNow(SceneKeys.Home);
        // Just one entry starts with "day 2", so the date moves forward once. On both days the
        // offer shows after the second interstitial and stays away after the first and the third.
        foreach (var time in (string[])["day 1: first", "second", "third", "day 2: first", "second", "third"])
        {
            if (time.StartsWith("day 2"))
                game.Host.Time.UtcNow += TimeSpan.FromDays(1);
            new InterstitialCompleteMessage(new()).Publish();
            game.Run(1);

            Assert.Equal((time, time == "second" ? RemoveADBundleController.Path : "/Home"), (time, game.Route));
            if (time == "second")
                game.Tap("Close");
        }
    }

    [Fact]
    public void A_value_pack_costs_gold_and_leads_to_the_market_when_that_is_short()
    {
        using var game = ShopVisit.Begin();
        var gold = game.Gold;
        var closings = 0;
        BundleResult.Show(ChargingBundleView.Path, BundleManager.Default.GetBundle("40")!, () => closings++);
        game.Run(1);
        Assert.Superset(new HashSet<string> { "150%", "There's no more magnifier left." }, game.Texts.ToHashSet());
        game.Tap("100");
        game.Collect();
        Assert.Equal((gold - 100, 1, "/Home"), (game.Gold, closings, game.Route));

        BundleResult.Show(ChargingBundleView.Path, BundleManager.Default.GetBundle("42")!, () => closings++);
        game.Run(1);
        Assert.Superset(new HashSet<string> { "3 Saucers", "There's no more saucer left." }, game.Texts.ToHashSet());
        game.Tap("Buy");
        // The gold left does not cover this pack, so Buy takes nothing and goes to the market.
        Assert.Equal((gold - 100, MarketPageController.Path), (game.Gold, game.Route));
    }

    [Fact]
    public void The_store_features_the_asked_deal_and_gives_way_to_the_market()
    {
        using var game = ShopVisit.Begin();
        Router.Current.Push(StoreController.Location(ShopAssets.PropsList, "tools_mall_pv", featuredBundleId: "23"));
        game.Run(1);
        Assert.Equal(["23", "4", "5", "6", "7", "8"], game.OpenList.Ids());
        game.TapButtonOf(game.OpenList.CardOf("4"));
        game.Pay();
        Assert.Equal("tools_mall_pv", game.Sent("vtr_purchase_success").Single()["scene"].Text);

        game.Tap("More offers");
        game.RunUntilRoute(MarketPageController.Path);
        game.Run(1);
        // Closing the market leads home and not back to the store, because the store gave up its
        // place to it.
        game.Tap("Close");
        Assert.Equal("/Home", game.Route);
    }

    [Fact]
    public void Who_has_lives_gets_no_less_in_a_pack_than_the_same_money_buys_in_plain_gold()
    {
        var bundles = BundleCatalog.Create();
        // Gold per piece of each thing, taken from the packs sold for gold: 100 gold for 2 pieces
        // would give 50. ToDictionary throws if two such packs sell the same thing.
        var goldPrices = bundles
            .Where(bundle => bundle.Currency == Currency.Coin)
            .ToDictionary(pack => pack.Products[0].Things, pack => pack.Price / pack.Products[0].Amount);
        goldPrices[Things.Gold] = 1;

        Assert.All(bundles.Where(bundle => bundle.LimitedTime > 0), pack =>
        {
            var heap = bundles.Single(bundle => bundle.Category == BundleCategory.CoinBundle && bundle.Price == pack.Price);
            // Things that no pack sells for gold count as zero, so the remaining goods alone must
            // be worth the plain gold at that price.
            var worth = pack.Products.Sum(goods => goods.Amount * goldPrices.GetValueOrDefault(goods.Things));
            Assert.InRange(worth, heap.Products[0].Amount, float.MaxValue);
        });
    }

    [Fact]
    public void The_pack_that_is_called_the_best_value_gives_the_most_for_the_money()
    {
        using var game = ShopVisit.Begin();
        var packs = BundleCatalog.Create().Where(bundle => bundle.LimitedTime > 0 && !bundle.IsComeback);
        // The rate is text such as "150%", so the sign is cut off to compare numbers; as text,
        // "90%" would beat it.
        Assert.Equal("Best value", packs.MaxBy(pack => int.Parse(pack.RateText.TrimEnd('%')))!.Tag);
    }

    [Fact]
    public void Every_bundle_fits_the_cards_and_dialogs_that_may_show_it()
    {
        using var game = ShopVisit.Begin();
        var bundles = BundleCatalog.Create().Select(bundle => BundleManager.Default.GetBundle(bundle.ProductId)!).ToArray();
        // Building the cards and dialogs is itself the check: a bundle that does not fit makes the
        // test fail by throwing.
        ShopVisit.TabList.SetBundles(bundles);
        foreach (var bundle in bundles.Where(bundle => bundle.LimitedTime > 0 || bundle.IsNoviceBundle))
            Assets.Instantiate("Views/ComposeBundleDialog").GetBelow<ComposeBundleController>()!.BindBundle(bundle);

        Assert.All(bundles.Where(bundle => bundle.Currency == Currency.Money), bundle => Assert.StartsWith("$", bundle.LocalizedPrice));
        // Each entry in the list assets must name a bundle that the manager knows, or a shop list
        // would point at nothing.
        Assert.All(
            Assets.Addresses
                .Where(address => address.StartsWith(ShopAssets.ListFolder))
                .SelectMany(address => Assets.Require<BundleList>(address).BundleOrder),
            entry => Assert.NotNull(BundleManager.Default.GetBundle(entry.BundleId)));
    }
}
