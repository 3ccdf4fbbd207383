/*
 * Checks how lives are spent, come back with time, become unlimited for a while and are bought in
 * the dialog. The first tests start the game without a scene and move two clocks: Time.Advance
 * lets real time pass, while changing Time.UtcNow alone shifts the system's clock. Restart closes
 * the game for a given span and opens it again, so what follows it depends on what was saved. The
 * later tests play through the lives bar, the level-start screen and the purchase dialog, where a
 * refill may be paid with gold or an ad.
 */
using Vantrel.Game.Core.Routing;
using Vantrel.Game.Core.State;
using Vantrel.Game.Lives;
using Vantrel.Game.Screens.Lives;
using Vantrel.Game.Shop.Catalogue;
using Vantrel.Play.Tests.LevelDialogs;
using Vantrel.Play.Tests.Levels;
using Vantrel.Playtest;

namespace Vantrel.Play.Tests.Home;

public sealed class LivesTests
{
    /// <summary>
    /// Looked up at each use, so no test holds on to an instance from before a restart.
    /// </summary>
    private static PowerManager Lives => PowerManager.Instance;

    private static Playthrough StartBare() => Playthrough.Start(new() { FirstScene = null });

    /// <summary>
    /// A life takes 30 minutes, 1800 seconds. From 2 lives, 3000 seconds give one more, and the
    /// 1200 left over leave 10:00 to the next. From none, 7300 seconds give four, and 100 seconds
    /// of the fifth period leave 28:20. A clock that went back by 5000 seconds gives nothing and
    /// begins a whole period.
    /// </summary>
    [Theory]
    [InlineData(0, 600, 0, "20:00")]
    [InlineData(2, 3000, 3, "10:00")]
    [InlineData(0, 7300, 4, "28:20")]
    [InlineData(3, 3600, 5, "FULL")]
    [InlineData(0, 9000, 5, "FULL")]
    [InlineData(1, -5000, 1, "30:00")]
    public void Lives_come_back_while_the_game_is_closed(int left, int secondsAway, int expected, string timeToNext)
    {
        using var game = StartBare();
        Lives.Power = left;

        game.Restart(TimeSpan.FromSeconds(secondsAway - 0.4));
        // Before a frame has run, the count is still the saved one. The exception is an absence of
        // 9000 seconds, five whole periods, after which the lives are full at once.
        Assert.Equal(secondsAway >= 9000 ? 5 : left, Lives.Power);
        game.Run(0.1);

        Assert.Equal(expected, Lives.Power);
        Assert.InRange(Seconds(timeToNext) - Seconds(Lives.TimingText), 0, 1);

        // The lives are read from their file when first asked for, and only the frames after that can grant one again.
        game.Restart();
        Assert.Equal(expected, Lives.Power);
        game.Run(0.1);
        Assert.Equal(expected, Lives.Power);

        // "FULL" becomes -10, so it matches itself but never a time, which is 0 or more. The
        // leading "0:" makes "20:00" read as minutes and seconds; alone it would parse as twenty
        // hours.
        static int Seconds(string text) => text == "FULL" ? -10 : (int)TimeSpan.Parse("0:" + text).TotalSeconds;
    }

    [Fact]
    public void In_play_only_real_time_brings_a_life_back_and_a_second_loss_keeps_the_period()
    {
        using var game = StartBare();
        Lives.CostForGameStart();
        // Puts the system's clock a day ahead without real time passing. Had that brought a life
        // back, the second loss would leave 4 and not 3.
        game.Host.Time.UtcNow += TimeSpan.FromDays(1);
        game.Host.Time.Advance(TimeSpan.FromSeconds(1790));
        game.Run();
        Lives.CostForGameStart();
        Assert.Equal(3, Lives.Power);

        // The lives' clock must go on while game time stands still. 1790 + 11 = 1801 seconds since
        // the first loss just complete a period, so the second loss did not begin it anew.
        Clock.TimeScale = 0;
        game.Run(11);
        Assert.Equal(4, Lives.Power);

        // Once the lives were full, the next loss begins a whole period.
        game.Host.Time.Advance(TimeSpan.FromSeconds(2400));
        game.Run();
        Assert.Equal("FULL", Lives.TimingText);
        Lives.CostForGameStart();
        // About 600 seconds had passed since the lives became full. They do not count towards the
        // next life, or the text would be near 20:00.
        Assert.Equal("30:00", Lives.TimingText);
    }

    [Fact]
    public void Unlimited_lives_add_up_survive_a_restart_and_leave_the_count_alone()
    {
        using var game = StartBare();
        Lives.Power = 0;
        Lives.AddUnlimitedDuration(3600);
        Lives.AddUnlimitedDuration(2410);
        // 3600 + 2410 = 6010 seconds, shown as 100 minutes and 10 seconds, with no hours split
        // off.
        Assert.Equal(("∞", "100:10"), (Lives.PowerText, Lives.TimingText));
        // This time is held back until the next start, and the second call replaces the first.
        // After 610 seconds away, 6010 - 610 + 600 = 6000 seconds remain, which is 100:00. The
        // restart after that adds nothing again.
        Lives.AddUnReleaseDuration(9000);
        Lives.AddUnReleaseDuration(600);

        game.Restart(TimeSpan.FromSeconds(610));
        Assert.Equal("100:00", Lives.TimingText);
        game.Restart();
        Assert.Equal(("100:00", 0, true), (Lives.TimingText, Lives.Power, Lives.HasPower));

        game.Host.Time.Advance(TimeSpan.FromSeconds(6000));
        game.Run(0.1);
        // Lives came back underneath the unlimited time: 610 + 6000 = 6610 seconds hold three
        // whole periods of 1800.
        Assert.Equal((false, "3"), (Lives.IsUnlimited, Lives.PowerText));
        Lives.AddUnlimitedDuration(600);
        Assert.Equal("10:00", Lives.TimingText);
    }

    /// <summary>A step names minutes, and may add how many minutes the system's clock is ahead of the truth from its end on.</summary>
    [Theory]
    [InlineData(180, "buy 360", "away 180")]
    [InlineData(0, "buy 360", "away 400", "away 10")]
    [InlineData(20, "buy 60", "away 100", "buy 30", "away 10")]
    [InlineData(350, "buy 360", "play 10", "away 60 -120")]
    [InlineData(250, "buy 360", "play 10", "away 60 -120", "play 10", "away 30 0")]
    [InlineData(300, "buy 360", "away 60 -120", "buy 60", "away 60 0")]
    [InlineData(320, "buy 360", "play 10", "away 60 -120", "play 0 0", "away 30")]
    [InlineData(160, "buy 360", "away 10 -600", "play 100", "away 10", "play 100", "away 10")]
    [InlineData(310, "buy 360", "play 10 -120", "play 10 0", "away 30")]
    [InlineData(320, "buy 360", "play 10 60", "away 30")]
    [InlineData(280, "buy 360", "away 60", "play 10 60", "play 10 0", "away 0")]
    [InlineData(330, "buy 360", "play 10", "away 20 1440", "play 0 0")]
    [InlineData(300, "buy 360", "play 10", "away 20 1440", "play 10", "away 20 0")]
    [InlineData(390, "buy 360", "play 10", "away 20 1440", "buy 60", "play 0 0")]
    [InlineData(320, "buy 360", "away 20 1440", "buy 10", "play 20", "away 10 0")]
    [InlineData(160, "play 0 1440", "buy 360", "play 100", "away 30 0", "play 100", "away 30")]
    public void Unlimited_lives_last_as_long_as_was_paid_for_though_the_clock_is_wrong_or_put_right(int minutesLeft, params string[] steps)
    {
        using var game = StartBare();
        var ahead = TimeSpan.Zero;
        var secondsLeft = 0L;
        foreach (var step in steps.Select(step => step.Split(' ')))
        {
            var span = TimeSpan.FromMinutes(int.Parse(step[1]));
            // The third word is the clock's total lead, not a step, so the change is its
            // difference from the present lead. After "away 60 -120", the step "away 30 0" moves
            // the clock by 30 + 120 = 150 minutes.
            var change = step.Length > 2 ? TimeSpan.FromMinutes(int.Parse(step[2])) - ahead : TimeSpan.Zero;
            ahead += change;
            // For a closed game, the true span and the change of the clock arrive as one jump. In
            // "away 60 -120" the clock is an hour earlier on return, and the hour away is not
            // charged until the clock is put right.
            if (step[0] == "away")
                game.Restart(span + change);
            else
            {
                if (step[0] == "buy")
                    Lives.AddUnlimitedDuration((long)span.TotalSeconds);
                else
                    game.Host.Time.Advance(span);
                // In play, the change touches the system's clock alone and comes after the
                // purchase or the time played.
                game.Host.Time.UtcNow += change;
            }

            game.Run();
            secondsLeft = Lives.Prop.TickTimes;
        }

        // The value after the last step counts. It may fall short by two seconds at most, but may
        // exceed what is due by up to a minute.
        Assert.InRange(secondsLeft, minutesLeft * 60 - 2, minutesLeft * 60 + 60);
        Assert.Equal(minutesLeft > 0, Lives.IsUnlimited);
    }

    [Fact]
    public void A_level_begun_under_unlimited_lives_is_retried_for_free_after_they_end()
    {
        using var game = StartBare();
        Lives.AddUnlimitedDuration(1);
        Lives.CostForGameStart();
        game.Run(2);
        // The unlimited time is over, yet this start is free as well, because the flag cleared
        // below still marks the level as begun under it. Without the flag, the next start costs a
        // life.
        Lives.CostForGameStart();
        Assert.Equal(5, Lives.Power);

        game.Shown.IsUnlimitedPowerWhenOver = false;
        Lives.CostForGameStart();
        Assert.Equal(4, Lives.Power);
    }

    [Fact]
    public void The_first_level_after_unlimited_lives_costs_a_life_again()
    {
        using var game = Playthrough.AtHome(level: 3);
        Lives.AddUnlimitedDuration(60);
        game.EnterLevel();
        Assert.Equal(5, Lives.Power);

        game.Host.Time.Advance(TimeSpan.FromSeconds(60));
        game.EnterLevel();
        // Entering a level anew is no retry, so the first one begun after the unlimited time is
        // charged.
        Assert.Equal(4, Lives.Power);
    }

    [Fact]
    public void Without_a_life_the_last_gold_buys_a_refill_that_starts_the_level_without_a_second_press()
    {
        // Swaps the 150 gold of a fresh profile for exactly the price of a refill, so that a
        // second payment would be impossible.
        using var game = HomeVisit.Begin(profile: player =>
        {
            player.ConsumeItem(ItemNames.GoldCoins, 150);
            player.AddItem(ItemNames.GoldCoins, PowerPurchaseView.Price);
        });
        Lives.Power = 0;
        game.OpenLevelStart();
        game.Tap("Play");
        game.RunUntil(() => game.Texts.Contains("Out of lives"));
        game.Tap("Close");
        game.Run(1);
        Assert.Equal("/Home/SelectBoosters", game.Route);

        game.Tap("Play");
        game.Tap("RefillForGold");
        game.AssertGold(0);
        game.RunUntilLevelStarts();

        // The refill brings five lives and the start takes one. The player pressed Play before
        // buying, and that press is carried out after the purchase.
        Assert.Equal((4, 0), (Lives.Power, game.Player.QueryItemCount(ItemNames.GoldCoins)));
        Assert.Single(game.Events, "coin_use");
    }

    [Fact]
    public void A_bundle_bought_on_the_dialogs_card_closes_only_that_dialog()
    {
        using var game = HomeVisit.Begin(level: 12);
        Lives.Power = 0;
        game.Tap("Settings");
        // The dialog is opened on top of the settings, so the test can tell whether closing the
        // success screen takes away one layer too many.
        Router.Current.Push(PowerPurchaseView.OutOfLives(() => { }));
        game.Run(1);
        var card = ((PowerPurchaseView)game.View!).BundleController;
        var minutes = card.Bundle!.Products.Single(goods => goods.Things == Things.UnlimitedPower).Amount;

        card.StartPurchase();
        game.Tap("StandInSheet/Buy");
        game.RunUntilRoute("/BundleSuccess");
        game.Run(2);
        game.PressKey(Key.Escape);
        game.Run(3);

        // The bundle's amount is in minutes. Up to ten seconds may have run off while its screens
        // were shown and closed.
        Assert.InRange(Lives.Prop.TickTimes, minutes * 60 - 10, minutes * 60);
        Assert.Equal("/Settings", game.Route);
    }

    [Fact]
    public void In_the_tutorial_the_dialog_leads_to_the_store_and_confirms_its_card()
    {
        // 150 - 51 = 99 gold is less than a refill costs, so the button for gold leads to the
        // store.
        using var game = Playthrough.InLevel(1, new() { Profile = player => player.ConsumeItem(ItemNames.GoldCoins, 51) });
        Lives.Power = 0;
        game.Tap("Pause");
        game.Tap("Restart");
        game.RunUntilRoute("/RestartConfirm");
        game.Tap("Restart");
        game.Tap("Play");

        game.Tap("RefillForGold");
        Assert.Equal("/Store", game.Route);
        game.Tap("Close");
        game.RunUntil(() => game.CanTap("RefillForGold"));
        ((PowerPurchaseView)game.View!).BundleController.StartPurchase();
        game.Tap("StandInSheet/Buy");
        game.RunUntilRoute("/BundleSuccess");
        game.Run(2);
        game.PressKey(Key.Escape);

        // After the purchase the interrupted restart goes on by itself, and the tutorial level
        // must run unpaused and be winnable.
        game.RunUntil(() => game.Route == "/GuideGameB" && game.Game is { IsStarted: true, IsPaused: false });
        game.Win();
    }

    [Fact]
    public void The_bar_offers_a_refill_only_when_one_is_needed_and_only_a_whole_ad_gives_it()
    {
        using var game = HomeVisit.Begin(profile: player => player.ConsumeItem(ItemNames.GoldCoins, 51));
        game.Tap("Lives");
        Assert.Equal("/Home", game.Route);
        Assert.Contains("You have enough lives.", game.Texts);

        Lives.Power = 2;
        game.Tap("Lives");
        game.Tap("RefillForAd");
        // Closing the ad early gives nothing, and with 99 gold the other button leads to the
        // store, so the count stays at 2.
        game.Tap("CloseAd");
        game.Tap("RefillForGold");
        Assert.Equal(("/Store", 2), (game.Route, Lives.Power));

        game.Tap("Close");
        game.Tap("RefillForAd");
        game.Tap("Continue");
        game.RunUntilRoute("/Home");
        // The ad watched to its end fills the lives and leaves the 99 gold untouched.
        Assert.Equal((5, 99), (Lives.Power, game.Player.QueryItemCount(ItemNames.GoldCoins)));
    }

    [Fact]
    public void The_open_dialog_says_what_its_clock_counts()
    {
        using var game = HomeVisit.Begin();
        Lives.Power = 4;
        game.Tap("Lives");
        game.RunUntil(() => game.Texts.Contains("Next life in"));
        // The dialog stays open while the state changes under it, so its label and both hearts
        // have to follow without reopening.
        Lives.AddUnlimitedDuration(60);
        game.RunUntil(() => game.Texts.Contains("Unlimited"));
        Image[] hearts = [Scenes.First<PowerBarController>()!.PowerIcon, ((PowerPurchaseView)game.View!).PowerIcon];
        Assert.All(hearts, heart => Assert.Equal(Assets.Require<Sprite>("Icons/PowerInfinite"), heart.ShownSprite));
        Lives.Power = PowerManager.MaxPower;
        game.RunUntil(() => game.Texts.Contains("Lives are full"));
    }

    [Fact]
    public void Once_the_last_life_has_come_back_the_open_dialog_takes_neither_gold_nor_an_ad_for_it()
    {
        using var game = HomeVisit.Begin();
        Lives.Power = 4;
        game.Tap("Lives");
        game.RunUntilRoute(PowerPurchaseView.Path);
        // One whole period passes with the dialog open and brings the fifth life. Both refills are
        // now pointless and must be refused without taking gold or leaving the dialog.
        game.Host.Time.Advance(TimeSpan.FromMinutes(30));
        game.Run();

        foreach (var refill in (string[])["RefillForGold", "RefillForAd"])
        {
            game.Tap(refill);
            game.Run(1);
            game.AssertGold(150);
            Assert.Equal(PowerPurchaseView.Path, game.Route);
            Assert.Contains("You have enough lives.", game.Texts);
        }
    }

    [Fact]
    public void In_the_tutorial_the_welcome_gold_is_shown_and_buys_a_refill()
    {
        using var game = Playthrough.Start();
        game.Tap("Accept");
        game.RunUntilLevelStarts();
        Lives.Power = 0;
        Router.Current.Push(PowerPurchaseView.Path);
        game.Run(1);
        Assert.Contains("150", game.Texts);
        // The gold has to be shown during the tutorial itself, so this makes sure that the player
        // is still at the first level.
        Assert.Equal(1, game.Shown.MainLevel.Value);

        game.Tap("RefillForGold");
        // Checks the counter on screen, not just the saved gold: it must drop by the price as soon
        // as the refill is bought.
        Assert.Equal((true, 150 - PowerPurchaseView.Price), (Lives.IsFull, game.Shown.Gold.Count.Value));
    }
}
