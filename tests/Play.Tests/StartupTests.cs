/*
 * Plays through the start of the game: the first launch, later ones with whole, damaged or locked
 * save files, gold that was still owed when the game closed, loading steps and views that fail,
 * and the reminders that are scheduled. Faults are planted in Prepare, before the game comes up,
 * or around a restart, and a fault that gets logged is announced with ExpectError before the step
 * that raises it. Results are read from the active scene, the player's state and the files on
 * disk, often after a further restart, to show that something was really saved or happened only
 * once.
 */
using Vantrel.Content.Stages;
using Vantrel.Content.Views.Home;
using Vantrel.Game.Core;
using Vantrel.Game.Core.Channels;
using Vantrel.Game.Core.Performance;
using Vantrel.Game.Core.State;
using Vantrel.Game.Core.Switches;
using Vantrel.Game.Launch;
using Vantrel.Game.Launch.Tasks;
using Vantrel.Game.Session;
using Vantrel.Playtest;
using Vantrel.Playtest.Robots;

namespace Vantrel.Play.Tests;

public sealed class StartupTests
{
    [Theory]
    [InlineData("Accept")]
    [InlineData("Reject")]
    public void A_new_player_is_asked_once_and_reaches_the_tutorial_then_home_at_the_next_start(string answer)
    {
        using var game = Playthrough.Start();
        game.Run(2);
        Assert.Equal("Start", game.Scene);
        AssertBackground();
        Assert.Equal(["Boo"], game.Sounds);

        game.Tap(answer);
        game.RunUntil(() => game.Texts.Contains("100%"));
        AssertBackground();
        game.RunUntilScene("GuideGame", seconds: 0.5);
        AssertBackground();
        // Reads the file rather than the player object, to show that the new profile, with its
        // generated name and its first level, is on disk before the tutorial ends.
        Assert.Matches(
            @"""nickName"":""Player\d{8}"",""mainGameLevel"":1,.*""levelChest"":\{""totalValue"":1,""unlockedValue"":1,",
            File.ReadAllText(game.PathOf(Store.PlayerKey)));
        Assert.Contains("\"opens\":1,", File.ReadAllText(game.PathOf(Store.AppUsageKey)));
        Assert.True(CoreAssets.LevelLayerActive.Value);

        // The game is closed in the middle of the tutorial; the next start still goes to the home
        // screen.
        game.Restart();
        game.RunUntilScene("Home");
        AssertBackground();
        Assert.Equal(150, game.Player.QueryItemCount(ItemNames.GoldCoins));
        // The first opening and the starting gold are reported once, while app_open comes with
        // each of the two starts.
        Assert.Equal(
            ["app_first_open", "coin_get", "app_open", "app_open"],
            game.Events.Where(name => name is "app_first_open" or "coin_get" or "app_open"));
        Assert.True(CoreAssets.LevelLayerActive.Value);
    }

    /// <summary>What is painted first fills the view with a picture that nothing shows through.</summary>
    private static void AssertBackground()
    {
        var frame = Scenery.Current.Compose();
        // Vertices 0 and 2 are taken as opposite corners of the first shape painted. One unit of
        // margin absorbs rounding at the edges of the view.
        var reach = new Area(frame.Vertices[0].Position, frame.Vertices[2].Position).Grown(1);
        // A tint with all bits set leaves the picture's colours and opacity unchanged. Opacity is
        // sampled at the fourth byte, that of the first pixel only; without a texture the
        // comparison with 255 is false and the check fails.
        Assert.True(
            reach.Contains(Vector2.Zero) && reach.Contains(frame.Size)
                && frame.Vertices[0].Tint == uint.MaxValue && frame.Steps[0].Batch.Texture?.Pixels[3] == 255,
            $"The scene {Scenes.Active.Name} has no background.");
    }

    [Fact]
    public void A_damaged_profile_is_set_aside_and_the_game_starts_afresh()
    {
        using var game = Playthrough.AtHome(level: 12);
        var path = game.PathOf(Store.PlayerKey);
        // Cutting the saved text after 200 characters leaves it incomplete. It is written while
        // the game is closed, so the next start is what reads it.
        var half = File.ReadAllText(path)[..200];
        game.ExpectError("is damaged");

        game.Restart(whileClosed: () => File.WriteAllText(path, half));
        game.RunUntilScene("Home");

        Assert.Equal(1, game.Player.MainGameLevel);
        // The damaged text is kept beside the profile under .bad, while the profile itself already
        // holds the new player at level 1.
        Assert.Equal(half, File.ReadAllText(path + ".bad"));
        Assert.Contains("\"mainGameLevel\":1,", File.ReadAllText(path));
    }

    [Fact]
    public void A_profile_that_cannot_be_read_is_never_overwritten()
    {
        using var game = Playthrough.AtHome(level: 12);
        game.ExpectError(Store.PlayerKey);

        // The file is intact, but opening it without sharing makes the game's own read fail. The
        // game then runs with a level 1 player in memory only.
        using (File.Open(game.PathOf(Store.PlayerKey), FileMode.Open, FileAccess.Read, FileShare.None))
        {
            game.Restart();
            game.RunUntilScene("Home");
            Assert.Equal(1, game.Player.MainGameLevel);
        }

        // The lock is gone by now, so this commit could replace the file with the level 1 player.
        // Level 12 after the restart shows that the store held back.
        Director.Instance.Store.Commit();
        game.Restart();
        Assert.Equal(12, game.Player.MainGameLevel);
    }

    [Fact]
    public void The_gold_of_a_chest_that_was_never_opened_arrives_exactly_once()
    {
        using var game = Playthrough.AtHome(level: 10);
        game.Player.AddMainGameLevel();
        // Leaves a chest that is ready but unopened and 8 gold not yet credited, then saves that
        // state. The next start must turn the 150 into 158.
        game.Player.UnSavedGoldCount = 8;
        Assert.True(game.Player.LevelChest.CanUnlock);
        Director.Instance.Store.CommitPlayer();

        // The second start would add the 8 again if the first had not cleared and saved what was
        // owed.
        for (var start = 0; start < 2; start++)
        {
            game.Restart();
            game.RunUntilScene("Home");
            Assert.Equal((158, false), (game.Player.QueryItemCount(ItemNames.GoldCoins), game.Player.LevelChest.CanUnlock));
        }
    }

    [Fact]
    public void Closing_the_game_on_the_first_victory_keeps_the_chests_gold_and_no_ready_chest()
    {
        using var game = Playthrough.InLevel(1);
        var before = game.Player.QueryItemCount(ItemNames.GoldCoins);
        // The robot wins the level, and the restart comes before anything on the victory screen is
        // tapped by the test.
        new Robot(game) { SecondsPerTap = 0.3 }.Play();

        for (var start = 0; start < 2; start++)
        {
            game.Restart();
            game.RunUntil(() => game.Route == "/Home" && game.CanTap("Play"));

            // The chest's 50 must be in the displayed count after both starts, so it is neither
            // lost nor paid twice.
            Assert.Equal(before + 50, game.Shown.Gold.Count.Value);
            Assert.False(game.Player.LevelChest.CanUnlock);
        }
    }

    [Fact]
    public void Closing_the_game_on_the_first_victory_does_not_make_the_next_chest_a_first_one_again()
    {
        using var game = Playthrough.InLevel(1);
        new Robot(game) { SecondsPerTap = 0.3 }.Play();
        game.Restart();
        game.RunUntilScene("Home");
        // Raises the level to 10 without playing, so that the next win brings the next chest.
        while (game.Player.MainGameLevel < 10)
            game.Player.AddMainGameLevel();

        PreparedWin.ComeHome();

        // The first chest gave gold; a single item of another kind shows that this one is not
        // treated as the first.
        Assert.NotEqual(ItemNames.GoldCoins, Assert.Single(game.Player.LevelChestRewardData!.ChestItems!).ItemName);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Taps_and_merges_vibrate_only_while_the_switch_is_on(bool isOn)
    {
        using var game = Playthrough.InLevel(1);
        UIPreferences.VibratorEnable = isOn;

        new Robot(game) { SecondsPerTap = 0.3 }.Play();

        // With the switch on at least one pulse is needed; with it off a single pulse fails the
        // test.
        Assert.Equal(isOn, ((StillVibration)Vibrator.Motor).Pulses > 0);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_failing_loading_task_is_named_and_stops_neither_the_later_ones_nor_the_game(bool failsAtOnce)
    {
        // The task can be added only when the scene with the LoadingConnector is there, so each
        // scene change is listened to and AddFirst ignores the others.
        using var game = Playthrough.Start(new()
        {
            Level = 2,
            Prepare = () => Scenes.Changed.AddListener((_, _) => AddFirst(new BrokenTask(failsAtOnce))),
        });
        game.ExpectError(nameof(BrokenTask));

        game.RunUntilScene("Home");

        Assert.Single(Log.Errors);
        // The broken task runs first, so a service that is present after the start shows that the
        // loading went on behind it.
        Assert.NotNull(CoreAssets.ServiceProvider.GetService(typeof(IFrameTimeAnnotation)));
    }

    [Fact]
    public void Without_its_privacy_panel_the_game_still_starts()
    {
        // An empty template stands in for the view, so there is no panel to answer on, and the
        // tutorial must be reached without a tap.
        using var game = Playthrough.Start(new() { Prepare = () => Assets.RegisterTemplate("Views/PrivacyUpdate", _ => { }) });
        game.ExpectError(Launcher.PrivacyViewPath);

        game.RunUntilScene("GuideGame");
    }

    [Theory]
    [InlineData(SceneKeys.Loading)]
    [InlineData(SceneKeys.Home)]
    [InlineData("Views/Home")]
    public void The_start_gets_past_a_scene_or_first_view_that_fails_once(string address)
    {
        using var game = Playthrough.Start(new() { Level = 2, Prepare = () => FailOnce(address) });
        game.ExpectError(address);
        game.Tap("Play");
        Assert.Equal("Home", game.Scene);
    }

    /// <summary>
    /// Puts a builder under the address that throws at its first use and has the normal one back
    /// for the second. Call it after the normal registrations, since an address not yet known as a
    /// scene is taken for a template.
    /// </summary>
    private static void FailOnce(string address)
    {
        Action restore = address switch
        {
            SceneKeys.Loading => LoadingScene.Register,
            SceneKeys.Home => HomeScene.Register,
            _ => HomeScreen.Register,
        };
        void Fail(Node root)
        {
            // Restoring has to come before the throw, or each further attempt would meet the
            // failing builder again.
            restore();
            throw new InvalidOperationException(address);
        }
        if (Scenes.Exists(address))
            Scenes.Register(address, Fail);
        else
            Assets.RegisterTemplate(address, Fail);
    }

    [Fact]
    public void Every_start_replaces_the_reminders_of_the_one_before()
    {
        // Made outside Prepare, so the test keeps hold of the one object whose counts it checks
        // after the restart.
        var reminders = new UnshownNotifications();
        var noon = new DateTime(2027, 1, 27, 12, 0, 0, DateTimeKind.Utc);
        using var game = Playthrough.AtHome(options: new() { UtcNow = noon, Prepare = () => Devices.Install<INotifications>(reminders) });

        game.Restart();
        game.RunUntilScene("Home");
        // Losing and regaining the focus is part of the play, so the counts below also cover what
        // that does to the schedule.
        App.ReportFocus(false);
        App.ReportFocus(true);

        Assert.Equal((59, 1), (reminders.Scheduled.Count, reminders.Removals));
        // From a start at noon the first reminder is due at 19:00 the same day and the last at
        // 19:00 twenty-nine days later.
        Assert.Equal((noon.AddHours(7), noon.AddDays(29).AddHours(7)), (reminders.Scheduled[0].FireTime, reminders.Scheduled[^1].FireTime));
        Assert.Contains("New patterns", reminders.Scheduled[0].Text);
    }

    /// <summary>
    /// Does nothing in a scene without a connector. Otherwise it makes the task known by its type
    /// name and then rebuilds the list with the task in front, so that all others come after the
    /// failure.
    /// </summary>
    private static void AddFirst(ScriptableLoadingTask task)
    {
        if (Scenes.First<LoadingConnector>() is not { } connector)
            return;
        connector.AddLoadingTask(task.GetType().Name);
        connector.ScriptableLoadingTasks = [task, .. connector.ScriptableLoadingTasks];
    }

    private sealed class BrokenTask(bool failsAtOnce) : ScriptableLoadingTask
    {
        public override Task Execute(IProgress<float> progress)
        {
            progress.Report(0.5f);
            // The two ways of failing reach the caller differently: the throw leaves Execute
            // before there is a task to await, while FailLater returns a task that faults after
            // 0.2 seconds. Both come after half the progress has been reported.
            return failsAtOnce ? throw new IOException("Broken.") : FailLater();
        }

        private static async Task FailLater()
        {
            await Wait.Seconds(0.2);
            throw new IOException("Broken.");
        }
    }
}
