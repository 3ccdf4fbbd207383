/*
 * Plays the owl race from its offer to its prize, and the ways in which it can be lost. Two clocks
 * matter: Run advances the game by moments, while MoveClock and Restart make the world's time leap
 * by hours, which is what robots and the race's three days go by. JoinRace starts a race with some
 * wins already counted; the target is 15, so 14 leaves the next win to finish it. Tests read the
 * outcome from the screens, from the saved file and from the analytics events, where one mr_lose
 * must stand for one lost race.
 */
using Vantrel.Game.Core;
using Vantrel.Game.Core.Routing;
using Vantrel.Game.Core.State;
using Vantrel.Game.Events.PiggyBank;
using Vantrel.Game.Events.Race.Screens;
using Vantrel.Game.Logic.Results;
using Vantrel.Game.Model.Race;
using Vantrel.Game.Session;
using Vantrel.Mediation.Plugin;
using Vantrel.Mediation.Plugin.House;
using Vantrel.Play.Tests.LevelDialogs;
using Vantrel.Play.Tests.Levels;
using Vantrel.Playtest;
using static Vantrel.Play.Tests.Events.EventPlays;

namespace Vantrel.Play.Tests.Events;

public sealed class RaceTests
{
    private const string Hint = "Don't miss the race!\nGreat rewards are waiting!";

    /// <summary>
    /// Looked up at each access, and there only while a page with the track is open.
    /// </summary>
    private static RaceTrack Track => Scenes.First<RaceTrack>()!;

    private static int[] ShownCounts => [.. Track.RacerRankTexts.Select(text => int.Parse(text.Value))];

    [Fact]
    public void The_win_of_level_19_brings_the_offer_and_start_begins_the_countdown()
    {
        // Passed as the arrangement, so the pig is emptied before the home screen is reopened.
        using var game = AtHome(level: 19, LockPig);
        Assert.False(game.CanTap("Race"));

        game.WinAndGoHome();
        game.RunUntilRoute("/Progress/MagicRace/Open");
        Assert.Contains("Start Race!", game.Texts);
        game.Tap("Start");
        game.RunUntilRoute("/Progress/SelectBoosters");
        game.Tap("Close");
        game.Run(2);

        Assert.Equal("/Home", game.Route);
        // A race lasts 72 hours, so a moment after its start the countdown has dropped below three
        // full days.
        Assert.Contains("2d 23h", game.Texts);
        Assert.Equal(1, CoreAssets.MagicRace.PlayerRank.Value);
        // Reads the file and not the conductor, to show that joining has saved the race. The ids
        // are sorted because their order in the file does not matter here.
        var robots = JsonTree.Parse(File.ReadAllText(game.PathOf(Store.MagicRaceKey)))["magicRace"]["magicRaceRobots"].Items;
        Assert.Equal([1, 2, 3, 4], robots.Select(robot => robot["identifier"].Whole).Order());
        Assert.Single(game.Sent("mr_start_pv"));
    }

    /// <summary>
    /// The first Close brings up the hint, and a tap elsewhere takes the hint away and starts the
    /// count anew. That is why two more are needed afterwards, and three taps on Close make a
    /// single mr_start_close.
    /// </summary>
    [Fact]
    public void Refusing_takes_two_closes_in_a_row_and_leaves_the_offer_to_its_button()
    {
        using var game = AtHome(level: 21);
        game.RunUntilRoute("/Home/MagicRace/Open");
        game.Tap("Close");
        game.Run(1);
        Assert.Contains(Hint, game.Texts);
        game.TapAt(Canvases.View.Center);
        Assert.DoesNotContain(Hint, game.Texts);

        game.Tap("Close");
        game.Tap("Close");
        game.RunUntilRoute("/Home/SelectBoosters");
        // A refusal has to outlast the screen: the offer does not come up by itself again, but the
        // button still leads to it.
        game.ReopenHome();
        game.Run(2);
        Assert.Equal("/Home", game.Route);

        game.Tap("Race");
        game.RunUntilRoute("/Home/MagicRace/Open");
        Assert.False(Race.IsJoined);
        Assert.Single(game.Sent("mr_start_close"));

        // Joining after all takes the refusal back, so the next race is offered again.
        game.Tap("Start");
        // Four days are longer than a race, so the one just joined has run out by the time the
        // game starts again.
        game.Restart(away: TimeSpan.FromDays(4));
        game.RunUntilScene("Home");
        game.ReopenHome();
        game.RunUntilRoute("/Home/MagicRace/Open");
    }

    [Fact]
    public void The_page_glides_to_the_new_counts_and_a_clock_set_back_changes_nothing()
    {
        using var game = AtHome(level: 21, () => JoinRace(wins: 3));
        // Lists in the page's route are separated by commas, so a name that holds one shows
        // whether it arrives whole.
        game.Player.NickName = "Ada, Countess";
        game.MoveClock(hours: 24);

        game.Tap("Race");
        // The page opens with zeros and glides from there, so the counts have to be read again
        // once OK can be tapped.
        Assert.Equal([0, 0, 0, 0, 0], ShownCounts);
        game.RunUntil(() => game.CanTap("OK"));
        var counts = ShownCounts;
        Assert.Equal(Race.RacerCompletedLevels, counts);
        // An owl moves 40 units for each level, so the player's three wins stand at 120.
        Assert.Equal(counts.Select(count => 40f * count), Track.RacerTransforms.Select(owl => MathF.Round(owl.LocalPosition.X)));
        Assert.Equal(Race.RacerNames, Track.RacerNameTexts.Select(text => text.Value));
        // Sorting the shown medals by their racers' counts must give the sprites in the order of
        // the places. The sort is stable, so racers with equal counts keep the order of the lanes.
        var medals = Track.RankPlaceImages.Zip(counts).Where(row => row.First.Enabled).OrderByDescending(row => row.Second);
        Assert.Equal(Track.RankPlaceSprites, medals.Select(row => row.First.Sprite));
        Assert.Contains("OwlMoving", game.Sounds);
        game.Tap("OK");
        game.RunUntilRoute("/Home/SelectBoosters");

        // This puts the clock a day before the start of the race. Neither the robots' counts nor
        // the time left may follow it back: 72 hours less the 24 already seen still reads 1d 23h.
        game.MoveClock(hours: -48);
        game.ReopenHome();
        game.Tap("Race");
        game.RunUntil(() => game.CanTap("OK"));
        Assert.Equal(counts, ShownCounts);
        Assert.Equal("1d 23h", ((MagicRaceProgress)game.View!).TimerText.Value);
    }

    [Fact]
    public void The_fifteenth_win_leads_through_prize_and_bonuses_to_the_next_race()
    {
        using var game = AtHome(level: 22, () => JoinRace(wins: 14));
        // Empties the pig before the win, so that no dialog of its own comes up before the
        // standings.
        LockPig();
        var gold = game.Player.QueryItemCount(ItemNames.GoldCoins);

        game.WinAndGoHome();
        game.RunUntilRoute("/Progress/MagicRace/Progress");
        game.Tap("Lane0/End/Chest");
        Assert.Contains("Cheer", game.Sounds);
        // The prize is credited with the win, but the number on display must wait until the player
        // has claimed it.
        Assert.Equal(gold, game.Shown.Gold.Count.Value);
        game.RunUntilRoute("/MagicRace/Reward/1");
        game.Tap("Open");
        for (var bonus = 0; bonus < 2; bonus++)
        {
            game.Tap("Bonus");
            game.Tap("Continue");
        }

        // The two bonuses raise the gold to 33 and two of the four props to 2. Which props they
        // are is left open, hence the sorted comparison below.
        game.RunUntil(() => game.Texts.Contains("+33") && game.Texts.Count(text => text == "+2") == 2);
        game.Tap("Claim");
        game.RunUntilRoute("/Progress/MagicRace/Open");
        game.RunUntil(() => game.Texts.Contains(MagicRaceOpen.CongratulationsDescription));

        game.AssertGold(gold + 33);
        Assert.Contains("\"round\":2", File.ReadAllText(game.PathOf(Store.MagicRaceKey)));
        string[] props = [ItemNames.Magnet, ItemNames.Stopwatch, ItemNames.Agitator, ItemNames.Magnifier];
        Assert.Equal([1, 1, 2, 2], props.Select(game.Player.QueryItemCount).Order());
        // Compares the stored and the shown count for each prop, since the claim has to bring the
        // display up to date without adding anything twice.
        Assert.Equal(props.Select(game.Player.QueryItemCount), props.Select(name => game.Shown.MatchProps(name).Count.Value));
        game.Tap("Start");
        game.RunUntil(() => game.CanTap("Saucer"));
        // The boosters' panel that follows must already show the magnets that were won.
        var magnets = $"{game.Player.QueryItemCount(ItemNames.Magnet)}";
        Assert.Contains(game.View!.Node.AllBelow<Text>(), text => text.IsActiveAndEnabled && text.Value == magnets);
        game.Tap("Close");
        game.Tap("Race");
        game.RunUntilRoute("/Home/MagicRace/Progress");
        // A won race moves the robots' start id up. The race lost to fast robots further down
        // takes it from 9 to 8.
        Assert.Equal((true, 2, 2), (Race.IsJoined, Race.Round, Race.RobotStartId));
    }

    /// <summary>
    /// The player needs one more win, and the fast owls cross the line during the 24 hours before
    /// it. With one or two of them seen to finish, the player comes second or third. If nobody saw
    /// it, the player is first and gets the full prize.
    /// </summary>
    [Theory]
    [InlineData(1, true, 2, 10, ItemNames.Magnet, ItemNames.Stopwatch)]
    [InlineData(2, true, 3, 0, ItemNames.Agitator, ItemNames.Magnifier)]
    [InlineData(1, false, 1, 15, ItemNames.Magnet, ItemNames.Stopwatch, ItemNames.Agitator, ItemNames.Magnifier)]
    public void A_place_is_paid_and_shown_its_own_prize_and_an_owl_that_nobody_saw_finish_takes_none(
        int fastOwls, bool areSeen, int place, int gold, params string[] props)
    {
        using var game = AtHome(level: 22);
        RobotConfig Owl(int id) => new(id, id <= fastOwls ? 20 : 1, "8:00,23:00", 0);
        // The table has to be in place before JoinRace starts a race with robots from it. The fast
        // owls get 20 where the others get 1.
        Database.Register(new MagicRaceRobotData { RobotConfigs = [Owl(1), Owl(2), Owl(3), Owl(4)] });
        JoinRace(wins: 14);
        game.MoveClock(hours: 24);
        // Updating the race is what records the owls that have finished. Without it they are over
        // the line by the clock, but hold no place when the win is counted.
        if (areSeen)
            Race.UpdateRace();

        PreparedWin.ComeHome();
        game.Tap("OK");
        game.RunUntilRoute($"/MagicRace/Reward/{place}");

        // The route lists the gold along with the props, so it is taken out before the comparison.
        Assert.Equal(props, game.View!.Route.Query.GetStringArray("RewardItem").Except([ItemNames.GoldCoins]));
        var saved = game.Saved();
        // The save holds 150 coins apart from the prize, so the three cases expect 160, 150 and
        // 165. Props that do not belong to the place must stay at zero.
        Assert.Equal(150 + gold, saved.QueryItemCount(ItemNames.GoldCoins));
        Assert.All(ReactStore.Props.Names, name => Assert.Equal(props.Contains(name) ? 1 : 0, saved.QueryItemCount(name)));
    }

    /// <summary>
    /// The cases go from an immediate second tap to four taps spread over 0.6 seconds.
    /// </summary>
    [Theory]
    [InlineData(0)]
    [InlineData(0.15)]
    [InlineData(0.45)]
    [InlineData(0.15, 4)]
    public void A_hand_that_taps_on_at_open_starts_no_ad_before_it_can_be_seen(double gap, int taps = 1)
    {
        using var game = AtHome(level: 5);
        Router.Current.Push("/MagicRace/Reward/3");
        game.Tap("Open");
        for (; taps > 0; taps--)
        {
            game.Run(gap);
            // Tap leaves the pointer where Open was, so these taps land on whatever comes up under
            // the same finger.
            game.TapAt(Pointer.Position);
        }

        game.Run(1);
        Assert.Empty(game.Sent("mr_bonus_bonus_click"));

        // The same spot does start the ad once the button has had time to be seen, so the earlier
        // taps were held back and did not simply miss.
        game.TapAt(Pointer.Position);
        game.RunUntil(() => game.CanTap("CloseAd"));
    }

    [Fact]
    public void Claiming_while_an_ad_loads_only_gives_up_the_ad()
    {
        // The plugin has to be installed while the game is being prepared, before anything asks
        // for ads. Its script delivers none, so the request is still open when Claim is tapped.
        using var game = Playthrough.AtHome(level: 5, new()
        {
            Prepare = () => Devices.Install<IAdPlugin>(new HouseAdPlugin { Script = HouseScript.NoFill }),
        });
        Router.Current.Push("/MagicRace/Reward/3");
        game.Tap("Open");
        game.RunUntil(() => game.CanTap("Claim"));
        game.Tap("Bonus");

        // The first Claim ends the wait for the ad and gives the bonus button back; the second one
        // leaves the page.
        game.Tap("Claim");
        Assert.True(game.CanTap("Bonus"));
        game.Tap("Claim");

        game.RunUntilRoute("/Progress/MagicRace/Open");
        // The route was pushed without a race having been won, so these two props could only have
        // come from the bonus.
        Assert.Equal(0, game.Player.QueryItemCount(ItemNames.Agitator) + game.Player.QueryItemCount(ItemNames.Magnifier));
    }

    [Fact]
    public void A_win_after_the_finish_does_not_pay_the_prize_again()
    {
        using var game = AtHome(level: 22, () => JoinRace(wins: 14));

        // The first call counts the fifteenth win and pays one magnet. The second meets a race
        // that is already finished and must add nothing.
        for (var win = 0; win < 2; win++)
            RaceCredit.HandleMagicRace(Director.Instance.Store.StorableMagicRaceConductor, game.Player);

        Assert.Equal(1, game.Player.QueryItemCount(ItemNames.Magnet));
    }

    [Fact]
    public void Nothing_can_be_claimed_without_a_place()
    {
        // With 14 wins and time left the race is undecided, so the page is open but has no prize
        // to give.
        using var game = AtHome(level: 21, () => JoinRace(wins: 14));
        Router.Current.Push("/Progress/MagicRace/Progress");
        game.RunUntil(() => game.CanTap("OK"));

        ((MagicRaceProgress)game.View!).OnClaimClick();
        // Places run from 1 to 3. A number on either side and a word must all leave the current
        // page where it is.
        foreach (var rank in (string[])["0", "4", "first"])
            Router.Current.Push($"/MagicRace/Reward/{rank}");
        game.Run(1);

        Assert.Equal("/Progress/MagicRace/Progress", game.Route);
        Assert.True(game.CanTap("OK"));
    }

    [Fact]
    public void A_race_that_ran_out_leads_from_the_page_to_a_new_offer()
    {
        using var game = AtHome(level: 21, () => JoinRace());
        // One hour past the 72 that a race lasts.
        game.MoveClock(hours: 73);
        game.ReopenHome();
        Assert.Contains("00:00:00", game.Texts);

        game.Tap("Race");
        game.Tap("OK");
        game.RunUntil(() => game.Texts.Contains(MagicRaceOpen.PityDescription));
        // The event tells the two ways of losing apart: time_out here, rank_out where three robots
        // have finished.
        Assert.Equal("time_out", Assert.Single(game.Sent("mr_lose"))["type"].Text);

        game.Tap("Start");
        Assert.Equal((true, 2), (Race.IsJoined, Race.Round));
    }

    [Fact]
    public void A_new_race_can_begin_as_soon_as_the_page_shows_that_no_time_is_left()
    {
        using var game = AtHome(level: 21, () => JoinRace());
        // Leaves 0.001 hours, which is 3.6 seconds, so the countdown reaches its end while the
        // page is open.
        game.MoveClock(hours: 71.999);
        game.Tap("Race");
        game.RunUntil(() => game.Texts.Contains("00:00:00"));

        // The display can read zero a fraction of a second before the time is up. OK and Start
        // must work in that moment too, and the old race must still be reported lost just once.
        game.Tap("OK");
        game.Tap("Start");
        game.Run(2);

        Assert.Equal((true, 2), (Race.IsJoined, Race.Round));
        Assert.Contains("2d 23h", game.Texts);
        Assert.Single(game.Sent("mr_lose"));
    }

    [Fact]
    public void Three_robots_over_the_line_end_the_race_before_its_time()
    {
        using var game = AtHome(level: 21, () => JoinRaceOfFastRobots(wins: 14));
        // Two days are enough for the fast robots and still leave a day on the clock, so the loss
        // cannot come from the time.
        game.MoveClock(hours: 48);

        game.Tap("Race");
        game.Tap("OK");

        game.RunUntil(() => game.Texts.Contains(MagicRaceOpen.PityDescription));
        Assert.Equal("rank_out", Assert.Single(game.Sent("mr_lose"))["type"].Text);
        // Losing closes the race, moves on to round 2 and lowers the robots' start id by one.
        Assert.Equal((false, 2, 8), (Race.IsJoined, Race.Round, Race.RobotStartId));
    }

    /// <summary>
    /// The player has 13 wins, so the two that follow make 15. In the first case the robots finish
    /// before the first of these, which finds the race lost, and the second cannot save it. In the
    /// other case the 48 hours pass after that win, while the game is closed before the standings,
    /// and the second win still takes the prize.
    /// </summary>
    [Theory]
    [InlineData(48, 0, true)]
    [InlineData(0, 48, false)]
    public void Closing_before_the_standings_leaves_the_race_as_the_win_has_found_it(int hoursBeforeWin, int hoursAway, bool isLost)
    {
        using var game = AtHome(level: 21, () => JoinRaceOfFastRobots(wins: 13));
        game.MoveClock(hoursBeforeWin);
        PreparedWin.ComeHome();
        for (var start = 0; start < 2; start++)
        {
            // The time away is split over two starts, 24 hours each, so a start that settled the
            // race by itself would show.
            game.Restart(away: TimeSpan.FromHours(hoursAway / 2));
            game.RunUntilScene("Home");
        }

        PreparedWin.ComeHome();

        Assert.Equal(isLost ? 0 : 1, game.Player.QueryItemCount(ItemNames.Magnet));
        Assert.Equal(isLost ? ["rank_out"] : [], game.Sent("mr_lose").Select(lose => lose["type"].Text));
    }

    [Fact]
    public void A_race_that_ended_while_the_game_was_closed_is_lost_once_at_the_next_start()
    {
        using var game = AtHome(level: 21, () => JoinRace());

        // The first start finds the race run out and reports round 1 as lost. The second comes
        // after four more days and must add no further event and no further round.
        for (var start = 0; start < 2; start++)
        {
            game.Restart(away: TimeSpan.FromDays(4));
            game.RunUntilScene("Home");
        }

        Assert.Equal(1, Assert.Single(game.Sent("mr_lose"))["round"].Whole);
        Assert.Equal((false, 2), (Race.IsJoined, Race.Round));
    }

    [Fact]
    public void A_race_begun_on_this_screen_ends_on_it_when_its_time_is_up()
    {
        using var game = AtHome(level: 21);
        game.Tap("Start");
        // The focus goes before the clock leaps and returns after it, as when a player leaves the
        // game and comes back. The screen then shows the 3.6 seconds that are left as 00:00:03.
        App.ReportFocus(false);
        game.MoveClock(hours: 71.999);
        App.ReportFocus(true);
        Assert.Contains("00:00:03", game.Texts);

        game.Run(5);

        // The offer has come up by itself, with no tap on the race's button, because the race
        // began on this very screen.
        Assert.Contains("Start Race!", game.Texts);
        Assert.Single(game.Sent("mr_lose"));
        Assert.Contains("\"round\":2", File.ReadAllText(game.PathOf(Store.MagicRaceKey)));
    }

    /// <summary>
    /// After 60 of 72 hours just under 12 are left, and the robots have passed a player without
    /// wins, who drops to place 5. A clock set back by 60 hours changes neither the time nor the
    /// place.
    /// </summary>
    [Theory]
    [InlineData(60, false, "11:59:", 5)]
    [InlineData(60, true, "11:59:", 5)]
    [InlineData(-60, false, "2d 23h", 1)]
    public void The_race_shows_the_time_that_is_left_when_the_clock_has_leapt(double hours, bool focusReturns, string left, int place)
    {
        using var game = AtHome(level: 21, () => JoinRace());

        App.ReportFocus(false);
        // Sets the clock directly, since MoveClock would also run the game before the focus is
        // reported. Where the focus does not return, the race has to notice the leap by itself
        // within the run below.
        game.Host.Time.UtcNow += TimeSpan.FromHours(hours);
        App.ReportFocus(focusReturns);
        game.Run(1.5);

        Assert.Contains(game.Texts, text => text.StartsWith(left));
        Assert.Equal(place, CoreAssets.MagicRace.PlayerRank.Value);
    }

    [Fact]
    public void A_race_begun_on_an_earlier_screen_waits_for_its_page_to_tell_how_it_ended()
    {
        using var game = AtHome(level: 21);
        game.Tap("Start");
        // The new screen did not see the race begin. The same end of the time therefore brings no
        // offer by itself, and the button leads to the standings first.
        game.ReopenHome();
        App.ReportFocus(false);
        game.MoveClock(hours: 71.999);
        App.ReportFocus(true);
        game.Run(5);

        game.Tap("Race");
        game.RunUntilRoute("/Home/MagicRace/Progress");
    }

    [Fact]
    public void Places_go_by_count_then_by_who_finished_first_and_only_three_get_a_chest()
    {
        using var game = AtHome(level: 5);
        // Builds the page without the router, so that its route can hold counts which would be
        // laborious to play.
        var page = Assets.Instantiate("Views/MagicRace/Progress", game.View!.Node).Require<MagicRaceProgress>();
        // There are five racers with a target of 15. Racers 1 and 2 had finished earlier, 0 and 3
        // cross the line now, and 4 stops at 14.
        page.Route = "/?RaceTarget=15&PreviousRacerRanks=1,15,15,4,5&CurrentRacerRanks=15,15,15,15,14&PreviousWinnersIndex=1,2";

        // The entry is not awaited, because its glide moves on only while the game runs.
        page.OnRouteEnterAsync().Detach();
        game.Run(2);

        // Gives the place shown on each lane's chest, with 0 for the first place and null for a
        // hidden chest. Four racers have 15, but racer 3 gets no chest, because the three places
        // are gone.
        Assert.Equal(
            [2, 1, 0, null, null],
            Track.RankChests.Select(chest => chest.ActiveSelf
                ? Track.RankPlaceSprites.ToList().IndexOf(chest.Find("Place")!.Require<Image>().Sprite!)
                : (int?)null));
        // Only the owl that is still on its way stays visible. Of the two that arrive now just one
        // takes a place, so there is a single burst.
        Assert.Equal([false, false, false, false, true], Track.RacerTransforms.Select(owl => owl.ActiveSelf));
        Assert.DoesNotContain(Track.RankPlaceImages, medal => medal.Enabled);
        Assert.Single(page.Node.AllBelow<Particles>(), effect => effect.Node.Name == "MedalBurst");
    }

    /// <summary>An empty piggy bank is locked, so none of its dialogs comes between the race's screens.</summary>
    private static void LockPig() => PigBankManager.Default.Progress = 0;

    private static void JoinRaceOfFastRobots(int wins)
    {
        // Has to come before JoinRace, so that the race starts with the fast robots.
        while (Race.RobotStartId < 9)
            Race.AddRobotStartId();
        JoinRace(wins);
    }
}
