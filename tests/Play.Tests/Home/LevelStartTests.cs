/*
 * Follows the level-start screen from opening it, at home or after a loss, to the level that it
 * starts, and checks what a start costs and takes along. HomeVisit brings a test to the screen and
 * WatchPlays collects the GameUI.Play messages, which tell the chosen boosters, the level and
 * whether a loss came before. WatchPlays has to be called before the tap on Play, since it gathers
 * what is published after it subscribes. Lives sit in PowerManager and the remembered choice of a
 * booster in UIPreferences, so both outlast the screen. Lose, BuySaucer and OfferFreeRetry lead to
 * the states that several tests share.
 */
using Vantrel.Content.Effects;
using Vantrel.Content.Stages.Level;
using Vantrel.Game.Core;
using Vantrel.Game.Core.State;
using Vantrel.Game.Core.Switches;
using Vantrel.Game.Home;
using Vantrel.Game.Home.Records;
using Vantrel.Game.Lives;
using Vantrel.Game.Model.Components;
using Vantrel.Game.Screens.Hats;
using Vantrel.Game.Screens.HomePage;
using Vantrel.Game.Screens.LevelStart;
using Vantrel.Game.Screens.Lives;
using Vantrel.Game.Session;
using Vantrel.Play.Tests.LevelDialogs;
using Vantrel.Playtest;
using Vantrel.Playtest.Robots;

namespace Vantrel.Play.Tests.Home;

public sealed class LevelStartTests
{
    /// <summary>
    /// Reads the current view at each call, so it also fits a screen that was reopened. The cast
    /// throws while another view, such as a dialog, is on top.
    /// </summary>
    private static SelectBoosters ScreenOf(Playthrough game) => (SelectBoosters)game.View!;

    [Fact]
    public void The_round_from_home_through_a_win_comes_home_with_the_next_level_and_the_life_back()
    {
        using var game = HomeVisit.Begin(level: 3);
        game.OpenLevelStart();
        game.RunUntil(() => game.Texts.Contains("Level 3"));
        game.Tap("Play");
        game.Run(0.2);
        // The home scene is still there while the cover closes, but it must no longer take taps.
        Assert.Equal("Home", game.Scene);
        Assert.False(game.CanTap("Settings"));
        game.RunUntilLevelStarts();
        // The start takes one of the five lives, 5 - 1 = 4, and the win gives it back, which is
        // why 5 is expected at home.
        Assert.Equal(4, PowerManager.Instance.Power);
        Assert.Equal("MusicLevel", game.Sounds.Last(sound => sound.StartsWith("Music")));

        new Robot(game).Play();
        game.Tap("Claim");
        game.RunUntilScene("Home");

        var record = new GameRecordGateway().GetLastGameRecord();
        Assert.Equal((1, 3, true, game.Player.StarChestProgress.TotalValue), (record.Id, record.LevelId, record.IsWin, record.StarsAmount));
        Assert.Equal(("4", 5), (Scenes.First<HomeView>()!.LevelText.Value, PowerManager.Instance.Power));
        // The cover is still almost shut when the home scene arrives, and has half a second to
        // open.
        Assert.Equal(0, Scenes.First<TransitionCover>()!.Opening, 0.1);
        game.Run(0.5);
        Assert.Equal(1, Scenes.First<TransitionCover>()!.Opening);
    }

    [Fact]
    public void A_new_player_comes_home_from_the_tutorial_with_the_first_chest_and_the_second_level_pays_no_other()
    {
        using var game = Playthrough.Start();
        game.Tap("Accept");
        WinAndComeHome();
        // A new player owns 150 gold, so 200 means that the first chest has been paid. The same
        // 200 after the second win shows that no further chest was.
        Assert.Equal(("2", 200, 5), (Scenes.First<HomeView>()!.LevelText.Value, game.Shown.Gold.Count.Value, PowerManager.Instance.Power));

        game.OpenLevelStart();
        game.Tap("Play");
        WinAndComeHome();
        // The restart makes the last check read what was saved, not what the running game still
        // held.
        game.Restart();
        game.RunUntilScene("Home");
        Assert.Equal((3, 200), (game.Player.MainGameLevel, game.Shown.Gold.Count.Value));

        // Expects a level to be on its way already: after Accept the first one begins by itself,
        // later ones need a tap on Play. The celebrations are played out so that the gold counter
        // has settled when it is read.
        void WinAndComeHome()
        {
            game.RunUntilLevelStarts();
            new Robot(game).Play();
            game.Tap("Claim");
            game.RunUntilScene("Home");
            game.SeeCelebrationsOut();
            game.Run(2);
        }
    }

    /// <summary>
    /// Entering the level has already taken one life, which leaves 4. Closing keeps them, while
    /// trying again takes another and leaves 3.
    /// </summary>
    [Theory]
    [InlineData("Play", "MainGame", 3)]
    [InlineData("Close", "Home", 4)]
    public void After_a_loss_trying_again_costs_a_life_and_closing_leads_home(string answer, string scene, int lives)
    {
        using var game = Playthrough.InLevel(3);
        var plays = HomeVisit.WatchPlays();
        Lose(game);

        game.Tap(answer);
        game.Run(5);

        Assert.Equal((scene, lives), (game.Scene, PowerManager.Instance.Power));
        Assert.Equal(answer == "Play" ? [new(false, false, 3, FromFail: true)] : [], plays);
        Assert.Single(game.Events, "level_failed_pv");
        // A win from a fresh profile is recorded under Id 1, so an Id of 0 shows that the loss was
        // not entered in the records.
        Assert.Equal(0, new GameRecordGateway().GetLastGameRecord().Id);
    }

    /// <summary>
    /// Takes more time off the countdown than the level has, then closes whatever is offered until
    /// the screen for a lost level is reached.
    /// </summary>
    private static void Lose(Playthrough game)
    {
        game.Game!.GetComponent<ICountdown>()!.DecreaseTime(10_000);
        while (game.Route != "/GameFail")
            game.Tap("Close");
    }

    /// <summary>
    /// The button "Saucer" belongs to the booster that the code calls Magnet, and "Stopwatch" to
    /// the one called Clock. At level 19 both are locked, at 21 the magnet is free, and at 26 both
    /// are.
    /// </summary>
    [Theory]
    [InlineData(19, true, true)]
    [InlineData(21, false, true)]
    [InlineData(26, false, false)]
    public void Boosters_unlock_with_the_level(int level, bool isMagnetLocked, bool isClockLocked)
    {
        using var game = HomeVisit.Begin(level);
        game.OpenLevelStart();
        game.Run(1);
        Assert.Equal((!isMagnetLocked, !isClockLocked), (game.CanTap("Saucer"), game.CanTap("Stopwatch")));
    }

    [Fact]
    public void The_guide_unlocks_a_booster_once_and_a_chosen_one_is_used_up_and_chosen_again()
    {
        using var game = HomeVisit.Begin(20, player => player.AddItem(ItemNames.Magnet, 2));
        game.OpenLevelStart();
        game.Run(1);
        // Level 20 is where the magnet is unlocked. After one second the guide is still running:
        // the lock is in place and the player can neither start nor leave.
        Assert.True(ScreenOf(game).Magnet.Groove.IsLocked);
        Assert.False(game.CanTap("Play") || game.CanTap("Close"));

        game.RunUntil(() => game.CanTap("Close"), seconds: 1.6);
        var plate = ScreenOf(game).Magnet.Groove.LockObj.Find("Plate")!.Require<Image>();
        Assert.False(Sight.IsShown(plate), "The lock's grey plate still covers the booster.");
        game.Tap("Saucer");
        game.Tap("Close");
        game.OpenLevelStart();
        // The choice has survived closing the screen, and the lock has not come back for a second
        // guide.
        Assert.True(ScreenOf(game).Magnet is { IsSelected: true, Groove.IsLocked: false });

        game.Tap("Saucer");
        Assert.True(Sight.IsShown(ScreenOf(game).Magnet.Groove.AmountText), "The booster that was put back shows no number.");
        game.Tap("Close");
        game.OpenLevelStart();
        // Putting the booster back is remembered just as choosing it was.
        Assert.False(ScreenOf(game).Magnet.IsSelected);
        game.Tap("Saucer");
        game.Tap("Play");
        game.RunUntilLevelStarts();
        // One of the two magnets was used up by the start. Choosing and putting back before that
        // cost nothing.
        Assert.Equal(1, game.Player.QueryItemCount(ItemNames.Magnet));
    }

    [Fact]
    public void Boosters_that_one_play_has_used_up_are_not_taken_along_again_by_a_restart()
    {
        using var game = HomeVisit.Begin(26, static player => Array.ForEach([.. ReactStore.Props.Names], prop => player.AddItem(prop, 1)));
        // Without this, a tap on Play could open the offer of a value pack for a missing booster
        // and not start the level.
        HomeVisit.WithoutValuePacks();
        var plays = HomeVisit.WatchPlays();
        game.OpenLevelStart();
        foreach (var tap in (string[])["Saucer", "Stopwatch", "Play"])
            game.Tap(tap);
        game.RunUntilLevelStarts();
        // Both boosters are at work: MatchNum is 5, and the countdown holds 60 seconds more than
        // the level's own duration.
        Assert.Equal((5, game.Game!.Level.Duration + 60), (game.Game.MatchNum, game.Game.SecondsLeft));

        game.Tap("Pause");
        game.Tap("Restart");
        game.RunUntilRoute("/RestartConfirm");
        game.Tap("Restart");
        game.Tap("Play");

        // The first two values are SelectClock and SelectMagnet. The restart repeats the level but
        // not the boosters, and FromFail stays false because it came from the pause menu.
        Assert.Equal([new(true, true, 26, FromFail: false), new(false, false, 26, FromFail: false)], plays);
    }

    [Fact]
    public void A_booster_bought_for_gold_flies_into_its_slot_and_is_paid_once()
    {
        using var game = HomeVisit.Begin(26, player => player.AddItem(ItemNames.GoldCoins, 850));
        game.OpenLevelStart();
        // The screen is opened twice so that a purchase handled by both openings would be noticed.
        // The player has 150 + 850 = 1000 gold and pays 80, which leaves 920; paying twice would
        // leave 840.
        game.Tap("Close");
        game.OpenLevelStart();
        game.Tap("Stopwatch");
        game.Tap("BuyForGold");
        game.Run(2);

        game.AssertGold(920);
        Assert.Equal((1, 1), (game.Saved().QueryItemCount(ItemNames.Stopwatch), ScreenOf(game).Clock.Groove.Amount));
    }

    [Theory]
    [InlineData(false, false)]
    [InlineData(false, true)]
    [InlineData(true, false)]
    public void Play_takes_a_booster_along_that_is_still_flying_in(bool hasLost, bool isPaidWithMoney)
    {
        using var game = hasLost ? Playthrough.InLevel(26) : HomeVisit.Begin(26);
        HomeVisit.WithoutValuePacks();
        // The magnet is marked as chosen though the player owns none yet, so the purchase is what
        // makes the choice count.
        UIPreferences.MagnetSelected = true;
        var plays = HomeVisit.WatchPlays();
        if (hasLost)
            Lose(game);
        else
            game.OpenLevelStart();

        BuySaucer(game, isPaidWithMoney);
        // No time is run after the purchase, so this tap comes while the booster is still in
        // flight. It must be taken along all the same.
        game.Tap("Play");

        Assert.Equal([new(SelectClock: false, SelectMagnet: true, 26, FromFail: hasLost)], plays);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_tap_on_a_booster_that_is_still_flying_in_chooses_it(bool wasChosenBefore)
    {
        using var game = HomeVisit.Begin(26);
        UIPreferences.MagnetSelected = wasChosenBefore;
        game.OpenLevelStart();
        BuySaucer(game);

        // The tap has to choose the booster whatever was remembered before. If it merely flipped
        // the old choice, the case that starts with true would end up unselected.
        game.Tap("Saucer");
        Assert.Equal((1, true), (ScreenOf(game).Magnet.Groove.Amount, ScreenOf(game).Magnet.IsSelected));
        game.Run(2);
        // Once the booster has landed, a tap flips the choice as usual, and the remembered one has
        // to follow.
        game.Tap("Saucer");

        Assert.False(ScreenOf(game).Magnet.IsSelected || UIPreferences.MagnetSelected);
    }

    [Fact]
    public void Boosters_bought_with_money_arrive_with_their_number()
    {
        using var game = HomeVisit.Begin(26);
        game.OpenLevelStart();
        BuySaucer(game, isPaidWithMoney: true);
        game.RunUntil(() => game.Texts.Contains("+2"), seconds: 2);
    }

    /// <summary>
    /// Needs a player without a magnet, as the first tap opens the purchase for an empty slot but
    /// would choose a booster already owned. It runs no extra time at the end, so callers go on
    /// while the flight is under way.
    /// </summary>
    private static void BuySaucer(Playthrough game, bool isPaidWithMoney = false)
    {
        game.Tap("Saucer");
        game.Tap(isPaidWithMoney ? "BuyBundle" : "BuyForGold");
        if (isPaidWithMoney)
        {
            game.Tap("StandInSheet/Buy");
            game.Tap("Collect");
        }
    }

    [Fact]
    public void A_bought_booster_is_shown_even_if_the_screen_closes_under_its_flight()
    {
        using var game = HomeVisit.Begin(26);
        game.OpenLevelStart();
        game.Tap("Saucer");
        game.Tap("BuyForGold");
        game.Run(0.25);
        // A quarter of a second is too short for the flight to land, so the screen closes beneath
        // it. The item must be owned anyway, and the slot must show it at the next opening.
        game.PressKey(Key.Escape);
        game.Run(2);
        Assert.Equal(("/Home", 1), (game.Route, game.Player.QueryItemCount(ItemNames.Magnet)));

        game.OpenLevelStart();
        game.Tap("Saucer");
        Assert.Equal((1, true), (ScreenOf(game).Magnet.Groove.Amount, ScreenOf(game).Magnet.IsSelected));
    }

    [Fact]
    public void After_a_value_pack_the_level_starts_once_whatever_is_tapped()
    {
        using var game = HomeVisit.Begin(26);
        var plays = HomeVisit.WatchPlays();
        game.OpenLevelStart();
        // Kept in a variable because the dialog becomes the current view next, and ScreenOf would
        // then fail on its cast.
        var screen = ScreenOf(game);
        game.Tap("Play");
        Assert.Equal("/ChargingBundleDialog", game.Route);

        game.Tap("Close");
        game.RunUntil(() =>
        {
            // The check sits inside the polled condition, so it is repeated until the scene
            // changes. A moment in which either button could be used would fail the test.
            Assert.False(screen.PlayButton.IsUsable || screen.CloseButton.IsUsable);
            return game.Scene == "MainGame";
        });
        Assert.Equal(26, Assert.Single(plays).LevelId);
    }

    [Fact]
    public void The_value_pack_of_the_one_missing_booster_is_taken_along_and_no_other_is_offered()
    {
        using var game = HomeVisit.Begin(26, player => player.AddItem(ItemNames.Magnet, 1));
        var plays = HomeVisit.WatchPlays();
        game.OpenLevelStart();

        // The player has too little gold for the pack, and buys some on the way.
        foreach (var tap in (string[])["Play", "Buy", "$0.99", "StandInSheet/Buy", "Collect", "Close", "Buy", "Collect"])
            game.Tap(tap);
        game.RunUntilLevelStarts();
        game.Run(1);

        Assert.Equal("/MainGame", game.Route);
        // The clock comes from the pack and goes along without being tapped. The magnet is owned
        // but was not chosen, so it stays behind.
        Assert.Equal([new(SelectClock: true, SelectMagnet: false, 26, FromFail: false)], plays);
    }

    [Fact]
    public void At_home_the_life_mark_comes_back_when_unlimited_lives_end()
    {
        using var game = HomeVisit.Begin();
        PowerManager.Instance.AddUnlimitedDuration(2);
        game.OpenLevelStart();
        game.Run(1);
        Assert.DoesNotContain("-1", game.Texts);
        // One second of the two had passed, so these two more end the unlimited time while the
        // screen is open, and the mark must appear without reopening it.
        game.Run(2);
        Assert.Contains("-1", game.Texts);
        game.Tap("Close");
        game.Run(2);

        game.OpenLevelStart();
        game.Run(1);
        Assert.Contains("-1", game.Texts);
    }

    [Fact]
    public void After_a_loss_the_life_mark_goes_when_unlimited_lives_are_bought()
    {
        using var game = Playthrough.InLevel(3);
        Lose(game);
        game.Run(1);
        Assert.Contains("-1", game.Texts);
        PowerManager.Instance.AddUnlimitedDuration(60);
        // A single short run is enough: the mark follows the lives, not a reopening of the screen.
        game.Run();
        Assert.DoesNotContain("-1", game.Texts);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_retry_that_is_marked_as_free_needs_no_life_but_the_start_after_it_does(bool hasLost)
    {
        using var game = Playthrough.InLevel(3);
        OfferFreeRetry(game, hasLost);
        Assert.DoesNotContain("-1", game.Texts);

        game.Tap("Play");
        // The old level may still count as started, and the next wait would then end on it at
        // once. Seeing it stop first makes sure that the new level is the one waited for.
        game.RunUntil(() => !game.Game!.IsStarted);
        game.RunUntilLevelStarts();
        // The player had no life, and still has none, so the retry was free. The next press on
        // Play leads to the purchase of lives, because the free retry is spent.
        Assert.Equal(0, PowerManager.Instance.Power);

        Lose(game);
        game.Run(1);
        Assert.Contains("-1", game.Texts);
        game.Tap("Play");
        Assert.Equal(PowerPurchaseView.Path, game.Route);
    }

    [Fact]
    public void A_free_retry_that_was_left_for_home_is_no_free_start_there()
    {
        using var game = Playthrough.InLevel(3);
        OfferFreeRetry(game, hasLost: false);
        // Leaving gives the free retry up. The start at home asks for a life again, and without
        // one it opens the purchase.
        game.Tap("Close");
        game.RunUntilScene("Home");

        game.OpenLevelStart();
        game.Run(1);
        Assert.Contains("-1", game.Texts);
        game.Tap("Play");
        Assert.Equal(PowerPurchaseView.Path, game.Route);
    }

    /// <summary>Opens the level-start screen under unlimited lives, which end there and leave the player without a life.</summary>
    private static void OfferFreeRetry(Playthrough game, bool hasLost)
    {
        // The order matters: the unlimited time must run when the screen opens, and end while it
        // is open. The count is set to 0 first, so that nothing but the free retry can pay for the
        // start.
        PowerManager.Instance.Power = 0;
        PowerManager.Instance.AddUnlimitedDuration(60);
        if (hasLost)
            Lose(game);
        else
            Array.ForEach(["Pause", "Restart"], tap => game.Tap(tap));
        game.Run(1);
        game.Host.Time.Advance(TimeSpan.FromSeconds(60));
        game.Run();
    }

    [Fact]
    public void When_the_level_fails_to_load_the_home_screen_goes_on_and_can_try_again()
    {
        using var game = HomeVisit.Begin(26, player => player.AddItem(ItemNames.Magnet, 1));
        HomeVisit.WithoutValuePacks();
        // Puts a loader that throws in place of the level's scene, so the start fails after the
        // player has already pressed Play.
        Scenes.Register(SceneKeys.MainGame, _ => throw new IOException("no level"));
        game.ExpectError("no level");
        game.OpenLevelStart();
        game.Tap("Saucer");
        game.Tap("Play");
        game.Run(1);

        Assert.Equal(1, Scenes.First<TransitionCover>()!.Opening);
        // A failed start must leave nothing behind: the scene no longer counts as leaving, and the
        // magnet is not marked as used for the next level.
        Assert.False(HomeAssets.IsSceneLeaving.Value || BoosterMixin.Shared.ReadUsage().IsMagnetUsed);
        MainGameScene.Register();
        game.OpenLevelStart();
        game.Tap("Play");
        game.RunUntilScene("MainGame");
    }

    [Fact]
    public void From_level_thirty_the_hat_shows_and_is_explained_once_by_itself()
    {
        using var game = Playthrough.AtHome(30, new() { Profile = player => player.AddWizardHatLevel() });
        game.Tap("Close");
        game.RunUntilRoute(WizardHatRoute.Path);
        game.Tap("OK");
        // The shown level is set by hand. Level 3 must give one hat, named "3", and in the
        // explanation the highlighted third hat, at index 2.
        game.Shown.WizardLevel = 3;
        game.OpenLevelStart();
        Assert.Equal("3", Assert.Single(Scenes.First<WizardHatInfo>()!.HatParent.Children).Name);
        game.Tap("Help");
        Assert.Equal(WizardHatRoute.Path, game.Route);
        Assert.Contains("3/3", game.Texts);
        var hats = ((WizardHatInstructions1)game.View!).Hats;
        Assert.Equal([hats[2]], hats.Where(hat => hat.Image.Sprite == hat.Highlighted));

        game.Restart();
        game.Tap("Close");
        game.Run(2);
        // After the restart the explanation would have opened by itself within this time, had it
        // not been remembered as seen.
        Assert.Equal("/Home", game.Route);
    }
}
