/*
 * Checks the booster shows that play between the filling of the box and the start of the level.
 * Most tests choose the boosters at home, stop when the box is filled, and then run until a sound,
 * a visible state or the start. The list of played sounds serves as a log of which shows ran, how
 * often and in what order, while the scene tells where things lie. Some tests go on to a restart,
 * a win or the way home, because a show must leave the play usable afterwards.
 */
using Vantrel.Content.Boosters;
using Vantrel.Content.Sounds;
using Vantrel.Game.Boosters.Opening;
using Vantrel.Game.Boosters.Tiles;
using Vantrel.Game.Boosters.Visuals;
using Vantrel.Game.Core;
using Vantrel.Game.Core.State;
using Vantrel.Game.Model.Components;
using Vantrel.Game.Model.Entities;
using Vantrel.Game.Model.MagicTiles;
using Vantrel.Game.Model.Profile;
using Vantrel.Game.Model.Rules;
using Vantrel.Game.Session;
using Vantrel.Play.Tests.Levels;
using Vantrel.Play.Tests.Presentation;
using Vantrel.Playtest;
using Vantrel.Playtest.Robots;
using static Vantrel.Play.Tests.Boosters.BoosterPlays;

namespace Vantrel.Play.Tests.Boosters;

public sealed class OpeningTests
{
    [Fact]
    public void Hat_saucer_stopwatch_and_slot_machine_play_in_turn_and_the_level_can_be_won()
    {
        using var game = BeforeBoosters(30, MagicNames.BoxAdder, hat: 3, magnet: true, stopwatch: true);
        // Read before the stopwatch has played, as the base for the 60 seconds it adds.
        var time = game.Game!.SecondsLeft;

        game.RunUntil(() => game.Sounds.Contains("ClockRing"));
        Assert.Equal(2, game.Texts.Count(text => text == StopwatchGameTimer.FormatTime(time + 60)));
        game.RunUntilStarted();

        string[] shows = ["HatIn", "SaucerHum", "ClockTick", "MachineIn"];
        // Filtering the log to these four names and comparing the sequence checks the order, and
        // also that each sound came exactly once.
        Assert.Equal(shows, game.Sounds.Where(shows.Contains));
        Assert.Equal(time + 60, game.Game!.SecondsLeft);
        var saved = Json.Read<Player>(game.SavedJson.ToString())!;
        // The profile began with two of each prop, so one left means that one was spent and that
        // the spending was saved.
        Assert.Equal((1, 1), (saved.QueryItemCount(ItemNames.Magnet), saved.QueryItemCount(ItemNames.Stopwatch)));
        Assert.Empty(game.Ghosts);
        game.Win();
    }

    [Fact]
    public void A_restart_brings_back_what_the_saucer_took()
    {
        using var game = BeforeBoosters(5, magnet: true);
        game.RunUntil(() => game.Sounds.Contains("Swish"));
        // Kept as an array, since the same items are looked at again after the restart, when the
        // filter would no longer find them.
        NormalEntity[] taken = [.. game.Game!.Entities.Values.OfType<NormalEntity>().Where(item => !item.IsCollectable)];
        Assert.Equal(15, taken.Length);
        Assert.All(taken, item => Assert.True(item.Node.LocalPosition == Vector3.Zero, "It has not flown into the saucer."));
        game.RunUntilStarted();

        game.PlayAgain();

        // One tuple covers what the flight may have changed: layer, render mask, scale and
        // collisions.
        Assert.All(taken, item => Assert.Equal(
            (Layer.Default, 1u, new Vector3(1.1f), true),
            (item.Node.Layer, item.Node.Require<MeshRenderer>().RenderMask, item.Node.LocalScale, item.Node.Require<Body>().Collisions)));
        game.Win();
    }

    [Fact]
    public void With_nothing_to_take_the_saucer_flies_empty()
    {
        using var game = BeforeBoosters(5, magnet: true);
        // Takes the removable items out of play before the saucer comes. The show must still run
        // to its end, or the level would not start.
        Array.ForEach(game.Game!.Removables(), item => item.OnRemove());

        game.RunUntilStarted();

        Assert.Contains("SaucerBeam", game.Sounds);
    }

    [Theory]
    [InlineData(1, "BallsGreen", 30)]
    [InlineData(2, "BallsBlue", 60)]
    public void The_hat_throws_three_balls_for_each_of_its_levels_into_the_box(int hat, string sound, int framesPerSecond)
    {
        using var game = BeforeBoosters(30, hat: hat);
        // Steps the frames by hand to control their length. The limit is a number of frames, so it
        // allows the same game time at 30 as at 60 frames per second.
        for (var frame = 0; frame < Playthrough.Patience * framesPerSecond && !game.Game!.IsStarted; frame++)
            game.RunOneFrame(1.0 / framesPerSecond);

        // A hat of level 2 gives 3 * 2 = 6 balls, and its sound is heard twice.
        Assert.Equal((3 * hat, hat), (game.MagicItems.Length, game.Sounds.Count(played => played == sound)));
        var box = new Bounds(new(-4.1f, 0, -0.95f), new(4.1f, 5, 8.15f));
        Assert.All(game.MagicItems, ball => Assert.True(box.Contains(ball.Node.Position), $"{ball} lies at {ball.Node.Position}."));
        game.MergeTile();
        game.Run(1);
        Assert.Contains("FireFall", game.Sounds);
    }

    [Fact]
    public void Each_win_in_a_row_makes_the_hat_save_more_time()
    {
        int[] secondsLeft = [.. Enumerable.Range(0, Player.HighestWizardHatLevel + 1).Select(SecondsLeftAtTheWin)];

        // Holds only for strictly rising values: 40, 40, 50 would become 40, 50 and fail, and so
        // would 50, 40.
        Assert.Equal(secondsLeft.Distinct().Order(), secondsLeft);
    }

    private static int SecondsLeftAtTheWin(int hat)
    {
        using var game = BeforeBoosters(31, hat: hat);
        new Robot(game).TapUntil(() => game.Game!.IsVictory);
        return game.Game!.SecondsLeft;
    }

    [Fact]
    public void The_hats_burst_is_heard_and_seen_once_a_show_however_long_the_frames()
    {
        const double frameSeconds = 0.25;
        using var game = BeforeBoosters(30, hat: 1);
        var hasPuffed = false;
        // The puff is looked for after each frame, because it may be over by the time the level
        // starts. Frames of a quarter second are long enough to step over short moments of the
        // show.
        for (var waited = 0.0; waited < Playthrough.Patience && !game.Game!.IsStarted; waited += frameSeconds)
        {
            game.RunOneFrame(frameSeconds);
            hasPuffed |= IsSeen("HatOut");
        }

        Assert.Equal((1, true), (game.Sounds.Count(sound => sound == "HatOut"), hasPuffed));
        game.PlayAgain();
        // The log runs on through the restart, so one burst in each of two shows makes two.
        Assert.Equal(2, game.Sounds.Count(sound => sound == "HatOut"));
    }

    [Fact]
    public void In_group_b_each_of_the_hats_balls_acts_alone_and_the_level_can_be_won()
    {
        // Stays at home at first, because the experiment record has to be changed before the level
        // is entered.
        using var game = Playthrough.AtHome(30, new() { Profile = player => Equip(player, hat: 1) });
        var record = game.PathOf("ObjectFiles/pkg_exp_winStreak_exp_11.json");
        // The record is rewritten while the game is closed, so that the next launch reads the
        // forced group.
        game.Restart(whileClosed: () =>
            File.WriteAllText(record, File.ReadAllText(record).Replace("\"forceGroup\":0", "\"forceGroup\":2")));
        game.RunUntilScene("Home");
        game.EnterLevel();

        // The pause between the three balls keeps their skills apart, so that the sounds come in
        // the order of collecting.
        game.Collect(game.MagicItems, pause: 0.8);

        string[] skills = ["Thunder", "IceHit", "Wind"];
        Assert.Equal(skills, game.Sounds.Where(skills.Contains));
        game.Win();
    }

    [Fact]
    public void The_hat_stays_away_from_a_game_that_cannot_take_its_balls()
    {
        // The switch is turned off after the boosters are chosen but before the cut to the level.
        using var game = BeforeBoosters(30, hat: 1, atHome: () => TileSettings.Active.Value = false);

        game.RunUntilStarted();

        Assert.DoesNotContain("HatIn", game.Sounds);
    }

    [Theory]
    [InlineData("HatIn")]
    [InlineData("HatOut")]
    [InlineData("ClockTick")]
    [InlineData("MachineIn")]
    public void A_blow_is_heard_when_it_is_seen(string sound)
    {
        using var game = BeforeBoosters(30, MagicNames.Fire, hat: 1, stopwatch: true);
        game.RunUntil(() => IsSeen(sound));
        var seenAt = Clock.RealTime;
        // Runs on a little, so that a sound that begins just after the sight is in the list as
        // well.
        game.Run(0.1);

        var playback = ((SilentAudio)Devices.Find<IAudio>()!).Started.Single(started => started.Clip.Name == sound);
        // A sound that started at 10.0 with its last blow 0.6 seconds in must be seen between
        // 10.55 and 10.65.
        Assert.InRange(playback.StartedAt + LastBlow(sound) - seenAt, -0.05, 0.05);
    }

    /// <summary>The hat has landed or burst, the hand has begun its last tick, or the machine stands.</summary>
    private static bool IsSeen(string sound) => sound switch
    {
        "HatIn" => Hat?.Find($"{MagicHatEnvironmentB.ModelName}/Hat_Model")?.LocalPosition.Y < -1.6f,
        "HatOut" => Hat?.Find("HatPuff")?.ActiveSelf == true,
        "ClockTick" => Scenes.First<StopwatchEnvironment>()?.Stopwatch.Find("Hand")?.LocalAngles.Z < 25,
        _ => Scenes.First<SlotMachineBehaviour>()?.Node.Parent?.Get<Group>()?.Alpha == 1,
    };

    /// <summary>
    /// Null until the hat is in the scene. The comparisons in IsSeen are then false, so a test can
    /// start waiting before the show exists.
    /// </summary>
    private static Node? Hat => Scenes.First<MagicHatEnvironmentB>()?.HatParent;

    /// <summary>The seconds from a sound's beginning to the last of its blows.</summary>
    private static double LastBlow(string sound)
    {
        var samples = SoundCatalog.Effects.Single(effect => effect.Name == sound).Cook();
        // Samples above half of the highest one count as loud.
        var loud = samples.Max() / 2;
        int[] peaks = [.. samples.Index().Where(sample => sample.Item > loud).Select(sample => sample.Index)];
        // A loud sample begins a blow if it is the first, or comes more than a twentieth of a
        // second after the previous loud one. At 1000 samples a second, loud samples at 100, 110,
        // 400 and 405 give blows at 100 and 400, and the result is 0.4.
        return peaks.Where((peak, index) => index == 0 || peak - peaks[index - 1] > SoundClip.SampleRate / 20).Last()
            / (double)SoundClip.SampleRate;
    }

    [Theory]
    [InlineData("HatIn")]
    [InlineData("HatOut")]
    [InlineData("SaucerBeam")]
    [InlineData("ClockTick")]
    [InlineData("SymbolsAppear")]
    public void The_scene_can_go_in_the_middle_of_a_show(string moment)
    {
        using var game = BeforeBoosters(
            moment.StartsWith("Hat") ? 30 : 7, MagicNames.Fire, hat: 1, magnet: moment == "SaucerBeam", stopwatch: moment == "ClockTick");
        game.RunUntil(() => game.Sounds.Contains(moment));
        game.Run(0.15);

        Director.Instance.CutScene(SceneKeys.Home);
        game.RunUntilScene("Home");
        // Gives delayed steps of the interrupted show time to run, so that anything they still
        // create is found below.
        game.Run(3);

        Assert.Empty(Scenes.All<Body>());
        Assert.Empty(Scenes.All<CameraAttacher>());
    }

    [Fact]
    public void Each_symbol_lights_up_its_ball_before_taps_count()
    {
        using var game = BeforeBoosters(7, MagicNames.Lightning);
        int Lit() => game.MagicItems.Count(ball => ball.Node.Find("MainParticle")!.ActiveSelf);
        Assert.Equal(0, Lit());

        game.RunUntil(() => Lit() == 3);

        // All three balls are lit while the level has not yet started, so the lighting comes
        // first.
        Assert.False(game.Game!.IsStarted);
        var symbols = Scenes.First<SlotMachineBehaviour>()!.SelectedSlotElements;
        // Pairs symbols and balls by position in their lists. Each symbol must have ended within a
        // thirtieth of the screen width of its own ball.
        foreach (var (symbol, ball) in symbols.Zip(game.MagicItems))
        {
            var ballOnScreen = Cameras.Main!.ToScreen(ball.Node.Position).AsVector2();
            Assert.InRange(Vector2.Distance(symbol.Rect.OnScreen().Center, ballOnScreen), 0, Screen.Width / 30f);
        }

        game.RunUntilStarted();
        Assert.All(game.MagicItems, ball => Assert.False(ball.Node.Require<Body>().Kinematic));
    }

    [Fact]
    public void Level_six_has_no_slot_machine()
    {
        using var game = WithTile(MagicNames.Fire, level: 6);

        Assert.DoesNotContain("MachineIn", game.Sounds);
        Assert.Empty(game.MagicItems);
    }

    [Theory]
    [InlineData(6, 2)]
    [InlineData(0, 1)]
    public void A_play_without_a_tile_shows_a_near_miss_however_few_symbols_there_are(int symbols, int different)
    {
        // Keeps the symbols with a target below the given number; 0 leaves none.
        using var game = BeforeBoosters(7, atHome: () =>
            TileSettings.Slot.SlotTargets = [.. TileSettings.Slot.SlotTargets.Where(entry => entry.Target < symbols)]);

        game.RunUntilStarted();

        int[] stops = [.. Scenes.First<SlotMachineBehaviour>()!.SlotMachineRunners.Select(reel => reel.Target)];
        // The first two reels must agree. With symbols to choose from another reel differs, which
        // makes two distinct stops; with none, all stops are equal.
        Assert.Equal((stops[0], different), (stops[1], stops.Distinct().Count()));
        Assert.DoesNotContain("SymbolsAppear", game.Sounds);
    }

    [Fact]
    public void The_switches_choose_the_variants_of_stopwatch_and_frost()
    {
        using var game = BeforeBoosters(7, MagicNames.FrozenTime, stopwatch: true, atHome: () =>
        {
            // Both effects are switched before the level is entered, and their usual assets get a
            // name that stands for no effect here, so the sounds must come from the other
            // variants.
            var frost = SkillSettings.Get<FreezeTimeEffectLoading>();
            StopwatchShow.Loading.ReactiveChannel.Value = frost.ReactiveChannel.Value = true;
            StopwatchShow.Loading.StopwatchControl.EnvironmentReference = frost.FreezeTimeEffectControl.EffectAsset = "Nothing";
        });

        game.RunUntilStarted();
        game.MergeTile();
        game.Run(0.5);

        string[] shows = ["ClockRing", "IceHit"];
        Assert.Equal(shows, game.Sounds.Where(shows.Contains));
    }
}
