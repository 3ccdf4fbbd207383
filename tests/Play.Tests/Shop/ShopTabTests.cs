/*
 * Plays through the shop's tab and its market page in a simulated game: which cards are listed,
 * how timed packs take turns, how the list holds its place under the player's hand, and what
 * purchases, ads, midnight and a store outage change. A play opens a game through ShopVisit or
 * Playthrough, then drives it with taps, pointer input and published messages. Setting the host's
 * time only moves the clock; the game reacts in the frames that run afterwards, so a jump is
 * followed by a step that runs some. The helpers find the open game through statics such as
 * Scenes, Router.Current and InputQueue.Current, so they need a running game, which each test
 * disposes at its end.
 */
using System.Reflection;
using Vantrel.Content.Shop.Tables;
using Vantrel.Framework.Experiments;
using Vantrel.Framework.Purchasing.Billing;
using Vantrel.Framework.Purchasing.Products;
using Vantrel.Game.Ads;
using Vantrel.Game.Core;
using Vantrel.Game.Core.Routing;
using Vantrel.Game.Screens.HomePage;
using Vantrel.Game.Shop;
using Vantrel.Game.Shop.Cards;
using Vantrel.Game.Shop.Catalogue;
using Vantrel.Game.Shop.Markets;
using Vantrel.Play.Tests.LevelDialogs;
using Vantrel.Playtest;

namespace Vantrel.Play.Tests.Shop;

public sealed class ShopTabTests
{
    /// <summary>
    /// The folded list is two timed packs, then 2 and 3. Unfolding appends 4 to 8 and the packs
    /// sold for gold, whose number grows with the level: none at 5, two at 11, five at 26.
    /// </summary>
    [Theory]
    [InlineData(5, "52 48", "")]
    [InlineData(11, "52 48", "39 40")]
    [InlineData(16, "50 44", "39 40 41")]
    [InlineData(26, "49 44", "39 40 41 42 43")]
    public void The_short_list_unfolds_into_what_the_player_can_use(int level, string packs, string packsForGold)
    {
        using var game = ShopVisit.Begin(level);
        Assert.Equal($"{packs} 2 3", string.Join(' ', ShopVisit.TabList.Ids()));
        // The second id of the pair, 48 for "52 48", names the card whose countdown is read. A
        // pack runs for 23 hours and a few seconds have passed since the start, so the text begins
        // with 22:59.
        var card = ShopVisit.TabList.CardOf(packs.Split(' ')[1]);
        Assert.Contains(card.Texts(), text => text.StartsWith("22:59:"));
        game.RevisitTab();
        // The node was fetched before the visit, so it is alive only if the list kept its cards
        // instead of making new ones.
        Assert.True(card.Alive(), "An unchanged list is not rebuilt.");

        ExpandShopMessage.Instance.Publish();
        game.Run(1);
        // With no packs for gold the expected text would end in a space, which the joined ids
        // never have, hence the trim.
        Assert.Equal($"{packs} 2 3 4 5 6 7 8 {packsForGold}".TrimEnd(), string.Join(' ', ShopVisit.TabList.Ids()));
    }

    [Fact]
    public void An_offer_that_is_running_stays_when_a_win_unlocks_others()
    {
        using var game = ShopVisit.Begin(UnlockLevels.Agitator - 1);
        game.Shown.SetMainLevel(UnlockLevels.Agitator);
        game.RevisitTab();
        // The new level is reached while 52 and 48 still run, so they stay. Only when their 23
        // hours are over is the choice made for the new level, which gives 50 and 44.
        Assert.Equal(["52", "48"], ShopVisit.TabList.Ids()[..2]);

        game.Host.Time.UtcNow += TimeSpan.FromHours(23);
        game.Run(1);
        Assert.Equal(["50", "44"], ShopVisit.TabList.Ids()[..2]);
    }

    /// <summary>
    /// The bought ids vary what stands at the top of the list before it unfolds: nothing bought,
    /// one of the two timed packs of the usual group, or the beginner pack of group C.
    /// </summary>
    [Theory]
    [InlineData(false, null)]
    [InlineData(false, "44")]
    [InlineData(false, "49")]
    [InlineData(true, null)]
    [InlineData(true, "beginner_2")]
    public void Unfolding_moves_nothing_that_the_player_sees(bool isInGroupC, string? bought)
    {
        using var game = ShopVisit.Begin(options: new() { Prepare = isInGroupC ? ShopVisit.ForceGroupC : null });
        var list = ShopVisit.TabList;
        if (bought is not null)
        {
            game.TapButtonOf(list.CardOf(bought));
            game.Pay();
        }
        // Zero is the bottom of the list and One its top. At the bottom the button that unfolds
        // the list is within reach, and the cards above it are the ones that could jump.
        list.ScrollView.NormalizedPosition = Vector2.Zero;
        game.Run();
        var places = list.PlacesInSight();

        game.Tap("More offers");
        game.Run(1);

        // Unfolding may bring further cards into sight below, so only as many places as were seen
        // before are compared, each by id and height.
        Assert.Equal(places, list.PlacesInSight()[..places.Length]);
    }

    [Fact]
    public void Packs_that_run_out_leave_and_take_turns()
    {
        using var game = ShopVisit.Begin();
        // The two places turn independently, starting from 49 and 44. The first runs through the
        // six ids 49 to 54, the second through the five ids 44 to 48, so after six turns the pair
        // is 49 and 45, not the one at the start.
        foreach (var next in (string[][])[["50", "45"], ["51", "46"], ["52", "47"], ["53", "48"], ["54", "44"], ["49", "45"]])
        {
            game.Host.Time.UtcNow += TimeSpan.FromHours(23);
            game.Run(1);
            Assert.Equal(next, ShopVisit.TabList.Ids()[..2]);
        }

        // The market page has a list of its own but shares the turns with the tab: one more period
        // leads from 49 and 45 to 50 and 46.
        Router.Current.Push(MarketPageController.Path);
        game.Run(1);
        game.Host.Time.UtcNow += TimeSpan.FromHours(23);
        game.Run(1);
        Assert.Equal(["50", "46"], game.OpenList.Ids()[..2]);
    }

    [Fact]
    public void Packs_that_run_out_do_not_disturb_a_player_who_reads_further_down()
    {
        using var game = AtAllOffers();
        var list = ShopVisit.TabList;
        list.ScrollView.NormalizedPosition = Vector2.Zero;
        // Stopping three seconds short of the full period lets the packs run out during the
        // six-second loop below, while the finger is already dragging.
        game.Host.Time.UtcNow += TimeSpan.FromHours(23) - TimeSpan.FromSeconds(3);
        var hand = InputQueue.Current;
        var finger = Canvases.View.Center;
        hand.Press(finger);
        hand.Move(finger -= new Vector2(0, 60));
        game.Run(0.1);
        var card = list.CardOf("39");
        // The gap between the finger and the card's lower edge stays constant as long as the card
        // follows the finger. Cards that vanish above without the scroll position making up for it
        // would change the gap.
        var distance = finger.Y - card.Rect().OnScreen().Min.Y;

        for (var second = 0; second < 6; second++)
        {
            game.Run(1);
            hand.Move(finger -= Vector2.UnitY);
            game.Run();
            Assert.Equal(distance, finger.Y - card.Rect().OnScreen().Min.Y, 0.1);
        }

        hand.Release(finger);
        game.Run();
        // New packs are put in only once the list is back at its top, so 50 and 45 are looked for
        // after this scroll.
        list.ScrollView.NormalizedPosition = Vector2.One;
        game.Run(1);
        Assert.Equal(["50", "45"], list.Ids()[..2]);
    }

    [Fact]
    public void Packs_that_run_out_half_hidden_take_no_other_card_out_of_sight()
    {
        using var game = AtAllOffers();
        var list = ShopVisit.TabList;
        var window = list.ScrollView.Rect.OnScreen();
        InputQueue.Current.Wheel(-5.3f);
        game.Run(2);
        // Makes sure of the starting position: the window's upper edge cuts through card 44, so 49
        // above it is out of sight and 44 is half hidden.
        Assert.InRange(window.Max.Y, list.CardOf("44").Rect().OnScreen().Min.Y, list.CardOf("44").Rect().OnScreen().Max.Y);

        game.Host.Time.UtcNow += TimeSpan.FromHours(23);
        game.Run(2);

        // Both packs are gone and no successors have come, because the list is not at its top.
        // Card 2 must still have its upper edge in the upper half of the window, neither pushed
        // out above nor dropped far down.
        Assert.Equal("2", list.Ids()[0]);
        Assert.InRange(list.CardOf("2").Rect().OnScreen().Max.Y, window.Center.Y, window.Max.Y);
    }

    [Fact]
    public void The_next_pack_waits_until_the_player_lets_go_of_the_list()
    {
        using var game = AtAllOffers();
        var list = ShopVisit.TabList;
        var hand = InputQueue.Current;
        hand.Wheel(-7);
        game.Run(2);
        game.Host.Time.UtcNow += TimeSpan.FromHours(23);
        game.Run(2);
        var finger = Canvases.View.Center;
        hand.Press(finger);
        // Y grows upwards, so negative steps pull the list towards its top. The finger goes 250
        // down and 150 back up; the packs could come in at the top but must wait, as the finger is
        // still down.
        foreach (var step in (float[])[-50, -200, 150])
        {
            hand.Move(finger += new Vector2(0, step));
            game.Run(2);
        }
        var distance = finger.Y - list.CardOf("2").Rect().OnScreen().Min.Y;

        hand.Move(finger += new Vector2(0, 50));
        game.Run();
        Assert.Equal(distance, finger.Y - list.CardOf("2").Rect().OnScreen().Min.Y, 0.1);

        // After the 50 up this ends 250 below the first touch, the lowest point reached before.
        // The list is at its top again, yet 2 is still first just after the release; the packs
        // follow within the next two seconds.
        hand.Move(finger -= new Vector2(0, 200));
        game.Run(1);
        hand.Release(finger);
        game.Run(0.1);
        Assert.Equal("2", list.Ids()[0]);
        game.Run(2);
        Assert.Equal(["50", "45"], list.Ids()[..2]);
    }

    [Fact]
    public void The_next_pack_also_comes_to_a_list_that_rests_a_little_below_its_top_and_does_not_shift_it()
    {
        using var game = ShopVisit.Begin();
        var list = ShopVisit.TabList;
        // Buying 49 one hour in makes 50 start an hour later than 44. The periods of the two
        // places are now apart, so one can end while the other goes on.
        game.Host.Time.UtcNow += TimeSpan.FromHours(1);
        game.TapButtonOf(list.CardOf("49"));
        game.Pay();
        game.RevisitTab();
        ExpandShopMessage.Instance.Publish();
        // The revisit ended with a tap on the bar's Shop button, so the pointer is brought to the
        // middle of the view before the wheel turns.
        InputQueue.Current.Move(Canvases.View.Center);
        InputQueue.Current.Wheel(-0.1f);
        game.Run(2);
        var places = list.PlacesInSight();
        Assert.Equal(["50", "44"], list.Ids()[..2]);

        // In total 23 hours have passed since the start: 44 gives way to 45, while 50 still has
        // about an hour left. The cards from the third on must not move.
        game.Host.Time.UtcNow += TimeSpan.FromHours(22);
        game.Run(2);

        Assert.Equal(["50", "45"], list.Ids()[..2]);
        Assert.Equal(places[2..], list.PlacesInSight()[2..]);
    }

    [Theory]
    [InlineData("wheel")]
    [InlineData("touchpad")]
    [InlineData("drag")]
    public void A_tap_on_the_gliding_list_only_stops_it_and_the_next_one_buys(string scrolledBy)
    {
        using var game = AtAllOffers();
        var gold = game.Gold;
        var list = ShopVisit.TabList;
        list.ScrollView.NormalizedPosition = new Vector2(1, 0.5f);
        Scroll(game, scrolledBy);
        var button = list.CardOf("40").GetBelow<Button>()!.Rect;
        // Waits until the button of card 40 has come into the window while the list still glides;
        // the tap has to hit a moving button.
        game.RunUntil(() => list.ScrollView.Rect.OnScreen().Contains(button.OnScreen().Min), seconds: 0.5);

        var finger = button.OnScreen().Center;
        game.TapAt(finger);
        game.Run(0.1);
        // An unchanged centre shows that the list stopped under the finger, unchanged gold that
        // nothing was bought, and the route that no page opened. The same spot then buys for 100
        // gold, as the list is at rest.
        Assert.Equal((finger, gold, "/Home"), (button.OnScreen().Center, game.Gold, game.Route));

        game.TapAt(finger);
        Assert.Equal(gold - 100, game.Gold);
    }

    /// <summary>
    /// Sets the list gliding downwards and returns without waiting for it to stop. The wheel turns
    /// by 5 at once, the touchpad by 0.5 in each of ten frames, which adds up to the same, and the
    /// drag moves the finger up by 200 in steps of 20.
    /// </summary>
    private static void Scroll(Playthrough game, string by)
    {
        var hand = InputQueue.Current;
        var finger = Canvases.View.Center;
        hand.Move(finger);
        if (by == "wheel")
            hand.Wheel(-5);
        if (by == "drag")
            hand.Press(finger);
        for (var frame = 0; frame < 10; frame++)
        {
            if (by == "touchpad")
                hand.Wheel(-0.5f);
            if (by == "drag")
                hand.Move(finger += new Vector2(0, 20));
            game.Run();
        }
        hand.Release(finger);
    }

    /// <summary>
    /// Opens the tab and unfolds it through its button. The caller owns the game that is returned
    /// and has to dispose it.
    /// </summary>
    private static Playthrough AtAllOffers()
    {
        var game = ShopVisit.Begin();
        game.Tap("More offers");
        game.Run(1);
        return game;
    }

    [Fact]
    public void What_was_taken_in_the_market_page_is_no_longer_offered_in_the_tab_behind_it()
    {
        using var game = ShopVisit.Begin();
        var gold = game.Gold;
        Router.Current.Push(MarketPageController.Path);
        game.Run(1);
        game.TapButtonOf(game.OpenList.CardOf("49"));
        game.Pay();
        game.TapButtonOf(game.OpenList.CardOf("2"));
        game.Collect();
        Assert.DoesNotContain("49", game.OpenList.Ids());
        game.Tap("Close");
        game.Run(1);

        // The tab was not visited again, so it only drops 49 and does not yet show a successor.
        // The gold rises by the 30 of card 2 alone.
        Assert.Equal(["44", "2", "3"], ShopVisit.TabList.Ids());
        Assert.False(game.CanTap("Free"));
        game.AssertGold(gold + 30);
        Assert.Contains("More in", ShopVisit.TabList.CardOf("2").Texts());
    }

    [Fact]
    public void Ad_removal_bought_over_the_tab_leaves_it_and_the_home_screen()
    {
        using var game = Playthrough.AtHome();
        new InterstitialCompleteMessage(new Completion()).Publish();
        new InterstitialCompleteMessage(new Completion()).Publish();
        game.Tap("Close");
        var entrance = Scenes.First<RemoveAdsEntrance>()!.AdsObject;
        game.RunUntil(() => entrance.ActiveSelf);
        game.OpenTab();
        game.Tap("More offers");
        game.RevisitTab();
        Assert.Contains("60", ShopVisit.TabList.Ids());

        Router.Current.Push(MarketPageController.Path);
        game.Run(1);
        // The purchase is started on the controller, so the card need not be scrolled into sight
        // for a tap.
        game.OpenList.CardOf("60").Require<AdsPackController>().PurchaseLeft();
        game.Pay();
        game.Tap("Close");
        game.Run(1);
        Assert.DoesNotContain("60", ShopVisit.TabList.Ids());
        Assert.False(entrance.ActiveSelf);
    }

    [Fact]
    public void In_a_level_the_last_card_scrolls_clear_of_the_banners_bar_which_goes_with_the_ads()
    {
        using var game = Playthrough.InLevel();
        AdvertiserRemover.StartCountdown();
        Router.Current.Push(MarketPageController.Path);
        game.Run(1);
        var list = game.OpenList;
        var bar = game.View!.Node.Find("Panel/Foot")!;
        list.ScrollView.NormalizedPosition = Vector2.Zero;
        game.Run();
        Assert.True(bar.ActiveSelf);
        // Scrolled to the bottom, the last card's lower edge must lie above the bar's upper edge,
        // or the bar would cover part of the card.
        Assert.True(list.CardOf(list.Ids()[^1]).Rect().OnScreen().Min.Y > bar.Rect().OnScreen().Max.Y);

        list.CardOf("60").Require<AdsPackController>().PurchaseLeft();
        game.Tap("StandInSheet/Buy");
        game.RunUntil(() => AdvertiserRemover.IsRemovedAds);

        Assert.False(bar.ActiveSelf);
    }

    [Fact]
    public void Daily_gold_comes_back_at_midnight()
    {
        // Fifteen seconds before midnight the countdown reads 00:00 and some seconds, and a short
        // wait is enough to reach the next day.
        using var game = ShopVisit.Begin(options: new() { UtcNow = new DateTime(2027, 1, 5, 23, 59, 45, DateTimeKind.Utc) });
        var gold = game.Gold;
        var badge = Scenes.First<BottomBarController>()!.BadgeIcon;
        Assert.True(badge.ActiveSelf);
        game.Tap("Free");
        game.Collect();
        Assert.False(badge.ActiveSelf || game.CanTap("Free"));
        Assert.Contains(ShopVisit.TabList.CardOf("2").Texts(), text => text.StartsWith("00:00:"));

        // The tap may wait up to 15 seconds for the button to come back, which takes the clock
        // past midnight. Both gifts of 30 are already counted before the second one is collected,
        // hence 60.
        game.Tap("Free", seconds: 15);
        Assert.Equal((gold + 60, 6), (game.Gold, Clock.LocalNow.Day));

        game.Collect();
        game.Host.Time.UtcNow += TimeSpan.FromDays(1);
        game.Run();
        Assert.True(badge.ActiveSelf && game.CanTap("Free"));
    }

    [Fact]
    public void Video_gold_pays_only_for_a_whole_ad_and_once_a_day()
    {
        using var game = ShopVisit.Begin();
        var gold = game.Gold;
        game.Tap("Watch");
        game.Tap("CloseAd");
        game.RunUntil(() => game.Texts.Contains("No reward this time. Try again!"));
        // Closing the ad early pays nothing, and the loading flag has to be down again so that a
        // second ad can be started.
        Assert.Equal((gold, false), (game.Gold, BundleManager.AdLoading));

        game.Tap("Watch");
        game.Tap("Continue");
        game.Collect();
        Assert.Equal(gold + 50, game.Gold);
        Assert.False(game.CanTap("Watch"));

        game.Host.Time.Advance(TimeSpan.FromDays(1));
        game.Tap("Watch");
        game.Tap("Continue");
        game.Collect();
        Assert.Equal(gold + 100, game.Gold);
    }

    [Fact]
    public void Video_gold_of_an_ad_that_began_before_midnight_leaves_the_new_day_its_own()
    {
        using var game = ShopVisit.Begin(options: new() { UtcNow = new DateTime(2027, 1, 5, 23, 59, 45, DateTimeKind.Utc) });
        var gold = game.Gold;
        game.Tap("Watch");
        // The ad stays open across midnight. Its 50 must not use up the new day's turn, so a
        // second ad pays another 50 and only then is the button spent.
        game.RunUntil(() => Clock.LocalNow.Day == 6);
        game.Tap("Continue");
        game.Collect();

        game.Tap("Watch");
        game.Tap("Continue");
        game.Collect();

        Assert.Equal((gold + 100, false), (game.Gold, game.CanTap("Watch")));
    }

    [Fact]
    public void Without_the_store_the_tab_says_so_and_retry_recovers()
    {
        // The failing store is installed in Prepare, so it is in place before the game asks for
        // products for the first time.
        using var game = Playthrough.AtHome(options: new()
        {
            Prepare = () => Devices.Install<IPurchaseController>(DispatchProxy.Create<IPurchaseController, Outage>()),
        }).OpenTab();
        Assert.Contains("The shop is not available right now.", game.Texts);
        Assert.False(PopBundlePreference.IsPendingForPop);

        ((Outage)Devices.Find<IPurchaseController>()!).IsOver = true;
        game.Tap("Try again");
        Assert.Contains("Loading...", game.Texts);
        game.RunUntil(() => game.CanTap("$0.99"), seconds: 2);
    }

    [Fact]
    public void Group_c_of_the_stepped_prices_has_its_own_lists_and_amounts()
    {
        using var game = ShopVisit.Begin(UnlockLevels.BoxAdder, new() { Prepare = ShopVisit.ForceGroupC });
        Assert.Equal(["beginner_2", "pack_5", "2", "3"], ShopVisit.TabList.Ids());
        game.Shown.SetMainLevel(UnlockLevels.Stopwatch);
        ExpandShopMessage.Instance.Publish();
        game.Run(1);
        // Unfolded, the list still begins with beginner_2, pack_5, 2 and 3, so index 3 is card 3
        // and the larger packs follow it.
        Assert.Equal(["3", "pack_10", "pack_20", "pack_40", "pack_80", "coin_2"], ShopVisit.TabList.Ids()[3..9]);
        Assert.Equal(["1000", "x6", "x6", "x6", "x6", "6h"], ShopVisit.TabList.CardOf("pack_20").Texts()[..6]);

        ShopVisit.TabList.CardOf("coin_2").Require<BasicBundleController>().StartPurchase();
        game.RunUntil(() => game.CanTap("StandInSheet/Buy"));
        Assert.Contains("100 coins", game.Texts);
    }

    [Fact]
    public void Each_larger_pack_of_the_stepped_prices_gives_more_for_the_money()
    {
        using var game = ShopVisit.Begin(options: new() { Prepare = ShopVisit.ForceGroupC });
        // Group B's packs come straight from the catalogue, group C's from the manager while that
        // group is forced. Both are in order of group B's prices, so the rates can be compared
        // from the cheapest pack up.
        var groupB = BundleCatalog.Create().Where(bundle => bundle.ProductId.StartsWith("pack_")).OrderBy(bundle => bundle.Price).ToArray();
        var groupC = groupB.Select(bundle => BundleManager.Default.GetBundle(bundle.ProductId)!);
        foreach (var ladder in (IEnumerable<Bundle>[])[groupB, groupC])
        {
            var rates = ladder.Select(bundle => int.Parse(bundle.RateText.TrimEnd('%'))).ToArray();
            // Sorting leaves the rates as they are only if none is lower than the one before it.
            Assert.Equal(rates.Order(), rates);
        }
    }

    [Fact]
    public void A_pack_that_ran_out_in_another_group_does_not_have_the_list_rebuilt_at_every_visit()
    {
        using var game = ShopVisit.Begin();
        // The switch is serialized so that it outlasts the relaunch. Two days away are more than
        // 23 hours, so the packs begun in the former group have run out when the tab opens with
        // group B's list.
        ExperimentClient.SwitchExperimentIntoGroupForce("iapStepPricing_exp_10", ExperimentGroup.B, serialized: true);
        game.Relaunch(TimeSpan.FromDays(2));
        game.Tap("Close");
        game.OpenTab();
        var card = ShopVisit.TabList.CardOf("pack_5");

        game.RevisitTab();

        Assert.True(card.Alive());
    }

    /// <summary>The stand-in store, failing every product query until the outage is over.</summary>
    public class Outage : DispatchProxy
    {
        /// <summary>
        /// DispatchProxy.Create derives a class from Outage and calls its parameterless
        /// constructor, so the store is made here and cannot be passed in.
        /// </summary>
        private readonly StandInStore _store = new();

        public bool IsOver { get; set; }

        protected override object? Invoke(MethodInfo? targetMethod, object?[]? args)
        {
            // A product query is recognised by its last argument, the callback. Other calls, and
            // those without arguments, reach the store even during the outage, so the rest of the
            // game keeps working.
            if (IsOver || args is not [.., IQuerySkuDetailCallback callback])
                return targetMethod!.Invoke(_store, args);
            // The failure is reported inside the query call itself, before it returns to the
            // caller.
            callback.OnFailed((int)ErrorCode.ServiceUnavailable, "");
            return null;
        }
    }
}
