/*
 * Checks how levels start, wait, fail to load, end and give way to the next one. The tests enter
 * through Playthrough and steer the flow by publishing messages such as Play, ToHome or NextLevel,
 * or by reporting changes of the window. A published message does not finish a change of scene by
 * itself, so frames are run until the wanted scene or game is there. Where a test provokes an
 * exception, it announces it with ExpectError beforehand.
 */
using Vantrel.Game.Connectors;
using Vantrel.Game.Core;
using Vantrel.Game.Core.Messages;
using Vantrel.Game.Core.Routing;
using Vantrel.Game.Core.State;
using Vantrel.Game.Lives;
using Vantrel.Game.Logic;
using Vantrel.Game.Model.Components;
using Vantrel.Game.Model.Entities;
using Vantrel.Game.Model.Levels;
using Vantrel.Game.Model.MagicTiles;
using Vantrel.Game.Model.Messages;
using Vantrel.Game.Model.Modes;
using Vantrel.Game.Model.Rules;
using Vantrel.Game.Session;
using Vantrel.Play.Tests.Boosters;
using Vantrel.Play.Tests.Presentation;
using Vantrel.Playtest;
using Vantrel.Playtest.Robots;

namespace Vantrel.Play.Tests.Levels;

public sealed class LevelFlowTests
{
    /// <summary>
    /// Asks for a level as a fresh start without boosters; the caller has to run frames until the
    /// game is started.
    /// </summary>
    private static void Play(int level) => new GameUI.Play(SelectClock: false, SelectMagnet: false, level, FromFail: false).Publish();

    [Fact]
    public void The_next_level_replaces_the_game_in_the_same_scene_with_one_tray()
    {
        using var game = Playthrough.InLevel(3);
        game.Win();
        // The keys are copied now because game.Game stands for the new game once level 4 has
        // begun.
        var oldItems = game.Game!.Entities.Keys.ToArray();
        Router.Current.Back();

        Play(4);
        game.RunUntil(() => game.Game is { IsStarted: true });

        Assert.Equal(4, game.Game.Level.Identifier);
        Assert.All(oldItems, item => Assert.True(item.IsDestroyed));
        Assert.Single(Scenes.Active.Root.Children, node => node.Name == "Tray");
        game.Win();
        Assert.Equal(5, game.Player.MainGameLevel);
    }

    [Fact]
    public void A_level_loses_no_time_while_the_machine_sleeps()
    {
        using var game = Playthrough.InLevel(3);
        var countdown = game.Game!.GetComponent<ICountdown>()!;
        var left = countdown.Time.Value;

        // A single frame of 28,800 seconds plays the sleep; together with the half second after
        // it, it may take at most one second off the countdown.
        game.RunOneFrame(TimeSpan.FromHours(8).TotalSeconds);
        game.Run(0.5);

        Assert.InRange(countdown.Time.Value, left - 1, left);
    }

    [Fact]
    public void A_minute_with_the_window_minimised_does_not_count_as_played()
    {
        using var game = Playthrough.InLevel(3);
        var played = LevelAssets.GameTime.Value;

        App.ReportMinimised(true);
        game.Run(60);
        App.ReportMinimised(false);
        game.Run(1);

        // Only the one second after the window is restored may be added; the 60 before it may not.
        Assert.Equal(played + 1, LevelAssets.GameTime.Value, 0.1);
    }

    [Fact]
    public void A_level_waits_while_the_player_is_in_another_window_and_the_click_that_comes_back_takes_its_item()
    {
        using var game = Playthrough.InLevel(3);
        game.Run(2);
        var play = game.Game!;
        var music = ((SilentAudio)Devices.Find<IAudio>()!).Started.Single(sound => sound is { Loop: true, IsOver: false });
        var left = play.SecondsLeft;
        // The tap is chosen before the focus is lost, because the board must stand still for the
        // 60 seconds and the item still lie there afterwards.
        var item = Tactics.NextTap(play)!.Value;

        App.ReportFocus(false);
        game.Run(60);
        Assert.Equal((left, true), (play.SecondsLeft, music.Paused));

        App.ReportFocus(true);
        game.TapAt(item);
        game.Run(2);
        Assert.Equal((1, left - 2, false), (play.CollectionSlot.CollectedCount, play.SecondsLeft, music.Paused));
    }

    [Theory]
    [InlineData("Models/Tray")]
    [InlineData("the level table")]
    public void A_level_that_cannot_be_made_leads_home_and_costs_nothing(string broken)
    {
        using var game = Playthrough.AtHome(level: 31, new() { Profile = player => player.AddWizardHatLevel() });
        // An empty table leaves the level without its data, while a throwing template breaks the
        // building of the tray, so the two cases fail at different points.
        if (broken == "the level table")
            Database.Register<LevelDataRefactor>(new());
        else
            Assets.RegisterTemplate(broken, _ => throw new InvalidOperationException("broken tray"));
        game.ExpectError("");
        BoosterMixin.Shared.UseMagnet();

        Director.Instance.CutScene(SceneKeys.MainGame);
        game.RunUntilScene("MainGame");
        game.RunUntilScene("Home");

        // The hat is kept, no attempt is counted and the lives are full, although the start had
        // already reached the MainGame scene.
        Assert.Equal(
            (1, 0, PowerManager.MaxPower),
            (game.Player.WizardHatLevel, game.Player.CurrentMainLevelAttempts, PowerManager.Instance.Power));
        // The magnet chosen for the failed start must not slip into a later one that does not
        // select it.
        Play(31);
        Assert.False(BoosterMixin.Shared.ReadUsage().IsMagnetUsed, "A start without the saucer still has it.");
    }

    [Fact]
    public void A_level_is_won_although_a_skill_and_whoever_hears_of_the_victory_first_fail()
    {
        // Prepare subscribes ahead of the level, so this listener throws before the level's own
        // ones hear of the victory.
        using var game = Playthrough.InLevel(3, new() { Prepare = static () => Broker.Default.Subscribe<Victory>(_ => Fail()) });
        ((MainGame)game.Game!).Triggers.MergeTrigger = new FailingSkill();
        game.ExpectError("a slip");

        game.Win();

        Assert.Equal(4, game.Player.MainGameLevel);
    }

    /// <summary>
    /// Shared by the listener and the skill, so that one expected error text covers both.
    /// </summary>
    private static void Fail() => throw new InvalidOperationException("a slip");

    private sealed class FailingSkill : IMergeTrigger
    {
        public void OnMerge(IReadOnlyList<IMatchable> mergedCollection) => Fail();
    }

    [Fact]
    public void When_home_cannot_be_loaded_the_cover_opens_and_leaving_can_be_tried_again()
    {
        using var game = Playthrough.InLevel(3);
        var attempts = 0;
        var cover = Scenes.First<PlayConnector>()!.Transition.Animator;
        // The counter rises with each load: the first attempt fails with the expected text, and
        // later ones pass.
        Scenes.Register(SceneKeys.Home, _ => Assert.True(++attempts > 1, "broken home"));
        game.ExpectError("broken home");

        new ToHome(Stars: 0, IsGivenUpGame: false).Publish();
        game.Run(1);
        Assert.Equal(("MainGame", "Exit"), (game.Scene, cover.CurrentState));

        // Two requests in a row must load home only once, which makes two attempts together with
        // the failed one.
        new ToHome(Stars: 0, IsGivenUpGame: false).Publish();
        new ToHome(Stars: 0, IsGivenUpGame: false).Publish();
        game.RunUntilScene("Home");
        Assert.Equal(2, attempts);
    }

    [Fact]
    public void Giving_up_costs_the_hat()
    {
        using var game = Playthrough.InLevel(31, new() { Profile = player => player.AddWizardHatLevel() });

        new ToHome(Stars: 0, IsGivenUpGame: true).Publish();
        game.RunUntilScene("Home");

        Assert.Equal((0, 0), (game.SavedJson["wizardHatLevel"].Whole, game.SavedJson["wizardHatStreak"].Whole));
    }

    [Fact]
    public void The_last_magnifier_completes_a_set_and_only_the_next_press_offers_another()
    {
        using var game = Playthrough.InLevel(12, new() { Profile = player => player.AddItem(ItemNames.Magnifier, 1) });
        var play = game.Game!;
        // Without free uses the one magnifier from the profile is the last, so using it brings the
        // count to 0.
        game.Player.SetItemFreeCount(ItemNames.Magnifier, 0);
        game.Robot.Tap();
        game.Run(0.1);

        Assert.True(LevelAssets.MagnifierCommand.Execute());
        Assert.Equal((1, 0, "/MainGame"), (play.MatchNum, game.Player.QueryItemCount(ItemNames.Magnifier), game.Route));
        Assert.False(LevelAssets.AgitatorCommand.CanExecute.Value);

        game.Run(0.1);
        LevelAssets.MagnifierCommand.Execute();
        // The second press completes no set, so MatchNum stays at 1, and the game is paused until
        // the purchase.
        Assert.Equal((1, "/PropsNotEnough/Magnifier", true), (play.MatchNum, game.Route, play.IsPaused));

        game.Tap("Buy");
        game.RunUntil(() => !play.IsPaused);
        Assert.Equal((1, 100), (game.Player.QueryItemCount(ItemNames.Magnifier), game.Player.QueryItemCount(ItemNames.GoldCoins)));
    }

    [Fact]
    public void The_debug_shortcut_leaves_a_level_that_can_be_won()
    {
        using var game = Playthrough.InLevel(2);
        // One item of each kind is taken first, so the shortcut meets sets that are already begun.
        foreach (var kind in game.Game!.Collectables().ByKind())
            game.Game!.Click((IClickable)kind.First());

        new NextLevel().Publish();

        Assert.Equal(3, game.Game!.Collectables().Length);
        game.Win();
    }

    [Fact]
    public void The_debug_shortcut_leaves_no_broken_set_of_magic_items()
    {
        using var game = Playthrough.InLevel(7);
        game.Game!.Click((IClickable)game.Game.Collectables().First(item => item is IMagicEntity));

        new NextLevel().Publish();

        // A remainder would be items that cannot make up a full set, and the level could not be
        // cleared.
        Assert.All(game.Game.Collectables().ByKind(), kind => Assert.Equal(0, kind.Count() % Level.SetSize));
        game.Win();
    }

    [Fact]
    public void The_debug_shortcut_amid_the_brooms_sweep_leaves_a_level_that_can_be_won()
    {
        using var game = BoosterPlays.WithTile(MagicNames.BoxCleaner);
        game.CollectWithoutMerging(2);
        game.MergeTile();

        // The shortcut arrives while the sweep is under way; the two seconds let the sweep run on
        // before the robot plays.
        new NextLevel().Publish();
        game.Run(2);

        game.Win();
    }

    [Fact]
    public void The_debug_shortcut_does_not_take_the_revive_away_from_a_full_bar()
    {
        using var game = Playthrough.InLevel(4);
        game.FillTheBar();

        // The level is already lost here, so the shortcut must neither win it nor spoil the offer
        // on the screen.
        new NextLevel().Publish();
        game.Tap("ReviveForGold");

        Assert.False(game.Game!.IsFailed);
    }
}
