/*
 * Drives the home screen through a simulated run of the game and checks its tabs, entrances, item
 * counters and star chest. Each test opens its own Playthrough, mostly through HomeVisit.Begin,
 * then taps controls by name or publishes a message, and lets some game time run before it reads
 * the outcome. Scenes, Router and managers such as BundleManager are reached as statics, beside
 * the playthrough itself.
 */
using Vantrel.Content.Art;
using Vantrel.Content.Effects;
using Vantrel.Game.Ads;
using Vantrel.Game.Core.Messages;
using Vantrel.Game.Core.Routing;
using Vantrel.Game.Core.State;
using Vantrel.Game.Core.Switches;
using Vantrel.Game.Core.Views;
using Vantrel.Game.Events.PiggyBank;
using Vantrel.Game.Home;
using Vantrel.Game.Home.Entrances;
using Vantrel.Game.Home.Entry;
using Vantrel.Game.Screens.HomePage;
using Vantrel.Game.Shop;
using Vantrel.Game.Shop.Catalogue;
using Vantrel.Play.Tests.Events;
using Vantrel.Playtest;

namespace Vantrel.Play.Tests.Home;

public sealed class HomeScreenTests
{
    [Fact]
    public void After_loading_the_cover_is_open_at_once_over_the_home_scenes_own_background()
    {
        using var game = Playthrough.AtHome();

        // No time is run after loading, so a cover that still had to slide open would show less
        // than 1 here.
        Assert.Equal(1, Scenes.First<TransitionCover>()!.Opening);
        Assert.Same(Backgrounds.Home, Scenes.First<BackgroundLoadController>()!.BackgroundParent.GetBelow<Image>()!.Sprite);
        Assert.Equal("Background", new BackgroundDatabase().GetBackground("MainGame"));
        Assert.Contains("MusicHome", game.Sounds);
    }

    [Fact]
    public void The_tabs_and_the_gold_counter_slide_between_the_pages_but_not_while_an_ad_loads()
    {
        using var game = HomeVisit.Begin();
        var bar = Scenes.First<BottomBarController>()!;
        Assert.Equal(["Home"], RaisedTabs());
        game.Tap("Gold");
        game.Run(0.3);
        Assert.Equal(["Shop"], RaisedTabs());
        Assert.False(game.CanTap("Play") || game.CanTap("Shop"));
        // The shop page is already open, so asking for it again must not log a second page view.
        SwitchMarketMessage.Instance.Publish();
        Assert.Single(game.Events, "gold_mall_pv");

        // With an ad loading, the tap on Home has no effect: Play stays out of reach after the
        // time a slide takes. The same tap works once the flag is cleared.
        BundleManager.AdLoading = true;
        game.Tap("Home");
        game.Run(0.3);
        Assert.False(game.CanTap("Play"));

        BundleManager.AdLoading = false;
        game.Tap("Home");
        game.Run(0.3);
        Assert.True(game.CanTap("Play"));

        // A tab counts as raised when the sprite it shows is its checked one, so the result also
        // reveals two tabs raised at once, or none.
        IEnumerable<string> RaisedTabs() => ((BottomBarController.Tab[])[bar.Home, bar.Shop])
            .Where(tab => tab.Background.ShownSprite == tab.Background.CheckedSprite).Select(tab => tab.Text.Value);
    }

    [Fact]
    public void The_entrance_to_remove_ads_counts_down_over_and_over_from_the_first_offer_and_opens_it_again()
    {
        using var game = HomeVisit.Begin();
        Assert.False(game.CanTap("RemoveAds"));
        // The entrance is missing until two interstitials have completed. The offer that then
        // opens has to be closed before the entrance below it can be pressed.
        new InterstitialCompleteMessage(new Completion()).Publish();
        new InterstitialCompleteMessage(new Completion()).Publish();
        game.Tap("Close");

        game.RunUntil(() => game.Texts.Contains("01:59:57"));
        // Two hours outlast the first countdown, so seeing 01:59:57 again proves that a new one
        // has begun.
        game.Host.Time.Advance(TimeSpan.FromHours(2));
        game.RunUntil(() => game.Texts.Contains("01:59:57"));
        game.Tap("RemoveAds");
        Assert.Equal("/RemoveAdDialog", game.Route);
        game.Run(1);
        Assert.All((string[])["60", "55"], offer => Assert.Contains(BundleManager.Default.GetBundle(offer)!.LocalizedPrice, game.Texts));
    }

    [Theory]
    [InlineData("Start Race!", "/Home/MagicRace/Open")]
    [InlineData("Piggy", "/PigBankDialog")]
    [InlineData("Break now", "/PigBankDialog")]
    [InlineData("No Ads", "/RemoveAdDialog")]
    public void The_plate_under_a_round_entrance_can_be_pressed_up_to_its_rim(string title, string route)
    {
        using var game = EventPlays.AtHome(level: 21, () =>
        {
            UIPreferences.MagicRaceRefused = true;
            // The title on the piggy bank's plate depends on its progress: a full bank says "Break
            // now", one with a progress of 1 says "Piggy". Both must lead to the same dialog.
            PigBankManager.Default.Progress = title == "Break now" ? PigBankManager.FullAmount : 1;
        });
        new InterstitialCompleteMessage(new Completion()).Publish();
        new InterstitialCompleteMessage(new Completion()).Publish();
        game.Tap("Close");
        game.Run(1);
        var plate = Scenes.All<Text>().Single(text => text.IsActiveAndEnabled && text.Value == title).Node.Parent!.Rect().OnScreen();
        // The point lies one unit inside the plate's edge, far from its centre, so it misses if
        // the pressable area is smaller than the plate.
        var rim = new Vector2(plate.Center.X, plate.Min.Y + 1);

        InputQueue.Current.Press(rim);
        game.Run(0.2);
        InputQueue.Current.Release(rim);
        game.Run(1);

        Assert.Equal(route, game.Route);
    }

    /// <summary>
    /// The saved count rises by 3 in each case, but the counter on screen may lag. Gold starts at
    /// 150, so 153 is saved while 150 is still shown, as a flight is to bring the rest. The magnets
    /// given as a reward show at once, the others do not.
    /// </summary>
    [Theory]
    [InlineData("Magnet", true, 3, 3)]
    [InlineData("Magnet", false, 3, 0)]
    [InlineData("GoldCoins", true, 153, 150)]
    public void An_added_item_is_saved_and_shown_only_where_no_flight_brings_it(string item, bool isReward, int saved, int shown)
    {
        using var game = HomeVisit.Begin();
        new AddPropMessage(item, 3, isReward, "LevelChest").Publish();
        Assert.Equal(shown, (item == ItemNames.GoldCoins ? game.Shown.Gold : game.Shown.MatchProps(item)).Count.Value);

        game.Restart();
        Assert.Equal(saved, game.Player.QueryItemCount(item));
    }

    [Fact]
    public void The_reward_panel_opens_only_for_a_ready_chest_and_grants_what_it_shows_once()
    {
        using var game = HomeVisit.Begin();
        Assets.RegisterTemplate("Views/RewardPanel/StarChest", root => root.Add(new BaseView()));
        // No chest is ready yet, so the route is refused and the player stays at home.
        Router.Current.Push("/RewardPanel/StarChest");
        Assert.Equal("/Home", game.Route);

        game.Player.AddStarProgress(1003, removeLastValue: false);
        Scenes.First<StarChestEntranceController>()!.Enabled = Scenes.First<StarChestEntrancePresenter>()!.Enabled = true;
        game.Tap("Open");
        var query = game.View!.Route.Query;
        // ToArray runs all four commands here, before anything is checked. Three succeed and the
        // fourth is turned down, so it must add nothing to the totals compared below.
        var runs = Enumerable.Range(0, 4).Select(_ => HomeAssets.BonusRewardsCommand.Execute()).ToArray();

        Assert.Equal([true, true, true, false], runs);
        Assert.False(game.Player.StarChestProgress.CanUnlock);
        var shown = ((string[])["Reward", "FirstBonus", "SecondBonus"])
            .SelectMany(key => query.GetStringArray(key + "Item").Zip(query.GetIntArray(key + "Value")));
        // The 150 gold owned from the start joins the list, and lines for the same item are
        // summed. With 50 gold in one group and 30 in another, the player would have to own 150 +
        // 50 + 30 = 230.
        foreach (var item in shown.Append((ItemNames.GoldCoins, 150)).GroupBy(line => line.Item1, line => line.Item2))
            Assert.Equal(item.Sum(), game.Player.QueryItemCount(item.Key));
    }
}
