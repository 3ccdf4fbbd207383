/*
 * Checks what the skills of the magic tiles do to items, stars, clock, bar and camera, and that
 * they clean up after themselves. Most tests force a tile, collect its three items and then follow
 * the skill through sounds, scene nodes and item positions. A second skill can be armed directly
 * and is set off by the next merge, which allows overlapping skills. Leftovers are found by
 * comparing the list of shown nodes before and after, so that list has to be taken before the
 * first skill begins.
 */
using Vantrel.Content.Boosters;
using Vantrel.Game.Boosters.Skills;
using Vantrel.Game.Boosters.Visuals;
using Vantrel.Game.Core;
using Vantrel.Game.Core.Messages;
using Vantrel.Game.Core.Routing;
using Vantrel.Game.Core.State;
using Vantrel.Game.LevelScene.Slots;
using Vantrel.Game.LevelScene.StarFlights;
using Vantrel.Game.Logic;
using Vantrel.Game.Model.Components;
using Vantrel.Game.Model.Entities;
using Vantrel.Game.Model.MagicTiles;
using Vantrel.Game.Model.Rules;
using Vantrel.Game.Screens.Playing;
using Vantrel.Play.Tests.Levels;
using Vantrel.Play.Tests.Presentation;
using Vantrel.Playtest;
using static Vantrel.Play.Tests.Boosters.BoosterPlays;

namespace Vantrel.Play.Tests.Boosters;

public sealed class SkillTests
{
    /// <summary>
    /// Lists root nodes, canvases and cameras by path, in a fixed sequence, so two results are
    /// equal only if nothing was added, lost or reordered. Paths with SymbolHit are left out and
    /// may differ.
    /// </summary>
    private static string[] Showing =>
    [
        .. Scenes.Active.Root.Children
            .Concat(Scenes.All<Canvas>().Select(canvas => canvas.Node))
            .Concat(Scenes.All<Camera>().Select(camera => camera.Node))
            .Select(node => node.Path).Where(path => !path.Contains("SymbolHit")),
    ];

    /// <summary>
    /// The stars rise by one with each set. Fire strikes 9 items, which are three sets: 1 for the
    /// merged tile, then 2 + 3 + 4, together 10. The trailing arguments are pairs of a sound and
    /// its count in one play.
    /// </summary>
    [Theory]
    [InlineData(MagicNames.Lightning, 3, 1 + 2, "Thunder", 1)]
    [InlineData(MagicNames.Fire, 9, 1 + 2 + 3 + 4, "FireBurn", 1, "FireBoom", 9)]
    public void Struck_items_vanish_and_earn_stars_set_by_set_in_every_play(
        string tile, int struck, int stars, params object[] soundsAndTimes)
    {
        using var game = WithTile(tile);
        var before = Showing;
        var eye = Cameras.Main!.Node.Position;
        for (var play = 1; play <= 2; play++)
        {
            game.MergeTile();
            // Right after the merge the struck items are already out of play but still visible;
            // five seconds later none may be left.
            Assert.Equal(struck, game.Ghosts.Length);
            game.Run(5);

            Assert.Empty(game.Ghosts);
            Assert.Contains($"{stars}", game.Texts);
            Assert.Equal(stars, game.Game!.GetComponent<IStars>()!.Stars.Value);
            // The log is not cleared by the restart, so the expected count grows with each play.
            foreach (var sound in soundsAndTimes.Chunk(2))
                Assert.Equal(play * (int)sound[1], game.Sounds.Count(played => played == (string)sound[0]));
            Assert.Equal(before, Showing);
            Assert.Equal(eye, Cameras.Main.Node.Position);
            game.PlayAgain();
        }
    }

    [Theory]
    [InlineData(MagicNames.Lightning, 1)]
    [InlineData(MagicNames.Fire, 3)]
    [InlineData(MagicNames.Fire, 4)]
    public void A_win_counts_the_struck_sets_that_are_still_to_be_seen(string tile, int setsBesideTheTile)
    {
        using var game = WithTile(tile);
        var play = game.Game!;
        // Leaves the tile's set and the wanted number of others: with 4 beside the tile, 3 * 5 =
        // 15 items remain.
        while (play.Collectables().Length > 3 * (setsBesideTheTile + 1))
            game.Collect(game.Sets[0]);
        game.Collect(game.MagicItems);
        game.Collect(game.Sets.SelectMany(set => set));
        // The victory stands before the effects have been played out. Stars still to come must
        // therefore be counted already when the victory screen opens.
        Assert.True(play.IsVictory);

        game.RunUntilRoute("/GameVictory");

        var stars = play.EarnedStars + play.CountdownStars;
        // The flown stars, the number handed to the victory screen and the chest's progress must
        // all agree.
        Assert.Equal(
            (stars, stars, stars),
            (Scenes.First<GameStars>()!.Stars, game.View!.Route.Query.GetInt("Stars"), game.Player.StarChestProgress.TotalValue));
    }

    [Fact]
    public void A_second_fire_is_seen_and_heard_to_its_end_however_soon_it_follows_the_first()
    {
        using var game = WithTile(MagicNames.Fire, level: 30);
        var before = Showing;
        game.MergeTile();
        game.Run(1.5);
        FireAgain(game, MagicNames.Fire);
        game.Run(0.5);

        // As long as a fireball is shown its camera must exist; the end of the first fire must not
        // remove it from the second.
        while (Showing.Contains("Fireball"))
        {
            Assert.NotNull(Scenes.Find("Skills/FirePresenter/FireCamera"));
            game.Run();
        }

        Assert.Equal((2, 18), (game.Sounds.Count(sound => sound == "FireBurn"), game.Sounds.Count(sound => sound == "FireBoom")));
        game.Run(0.2);
        Assert.Equal(before, Showing);
    }

    /// <summary>Sets a skill off together with an ordinary set, whose merge it waits for.</summary>
    private static void FireAgain(Playthrough game, string tile)
    {
        // MatchMagic returns an action that is run at once to arm the skill. This comes before the
        // collecting, since the merge of that set releases it.
        MagicTileComponent.MatchMagic(tile, game.Game!)();
        game.Collect(game.Sets[^1]);
    }

    /// <summary>
    /// The first case has no length at all, the second is upright and the third slanted.
    /// </summary>
    [Theory]
    [InlineData(0, 0)]
    [InlineData(0, 3)]
    [InlineData(2, 1)]
    public void A_bolt_spans_its_ends_in_every_direction(float across, float up)
    {
        using var game = Playthrough.InLevel(2);
        var (start, end) = (Vector3.One, Vector3.One + new Vector3(across, up, 0));

        SkillSettings.Get<MagicTileEffectMessagePublisher>().PublishLighting(0, start, end);
        game.Run(0.1);

        var ribbon = Scenes.Find("Bolt/Ribbon")!;
        // The ribbon's origin lies at the end of the bolt and its local point (0, 3, 0) at the
        // start. Summing both distances holds each of them under the limit.
        Assert.InRange(Vector3.Distance(end, ribbon.Position) + Vector3.Distance(start, ribbon.ToWorld(new(0, 3, 0))), 0, 0.01f);
    }

    [Fact]
    public void A_fireball_falls_where_it_bursts()
    {
        using var game = WithTile(MagicNames.Fire);
        game.MergeTile();
        game.RunUntil(() => game.Sounds.Contains("FireBoom"));

        // The ball and its burst are seen by different cameras, so they are compared on the screen
        // and not in the world.
        var ball = Scenes.All<Camera>().Single(camera => camera.Node.Name == "FireCamera").ToScreen(Scenes.Find("Fireball")!.Position);
        var burst = Cameras.Main!.ToScreen(Scenes.Find("FireBurst")!.Position);
        Assert.InRange(Vector2.Distance(ball.AsVector2(), burst.AsVector2()), 0, 5);
    }

    [Fact]
    public void Frost_and_freeze_end_together_after_a_pause_in_the_middle()
    {
        using var game = WithTile(MagicNames.FrozenTime);
        game.MergeTile();
        game.RunUntil(() => game.Sounds.Contains("IceHit"));
        var snow = Scenes.All<Particles>().Single(system => system.Node.Name == "TrailsSnow").Node.Rect().OnScreen().Center;
        Assert.True(((MainGameView)game.View!).CountdownText.Rect.OnScreen().Contains(snow), "The snow has not hit the clock.");
        var combo = game.Game!.GetComponent<ICombo>()!;
        // Both countdowns are noted once the frost has hit. They must stay the same through 4 + 4
        // seconds of play with 20 halted seconds between them.
        var held = (game.Game.SecondsLeft, combo.Countdown.Value);
        game.Run(4);

        // Dialogs other than the pause screen halt the game like this, while animations and their clock run on.
        game.Game.IsPaused = true;
        game.Run(20);
        game.Game.IsPaused = false;
        game.Run(4);
        Assert.Equal(held, (game.Game.SecondsLeft, combo.Countdown.Value));

        // Brings the unhalted time to 10.1 seconds, after which the freezer is gone and at most
        // one second has passed on the clock. The next 1.5 seconds show both countdowns running
        // again.
        game.Run(2.1);
        Assert.Null(Scenes.First<ComboFreezer>());
        Assert.InRange(held.SecondsLeft - game.Game.SecondsLeft, 0, 1);
        game.Run(1.5);
        Assert.True(game.Game.SecondsLeft < held.SecondsLeft && combo.Countdown.Value < held.Value);
    }

    [Fact]
    public void The_wind_stirs_the_box_brings_back_what_fell_out_and_leaves_the_bar_alone()
    {
        using var game = WithTile(MagicNames.Wind);
        game.CollectWithoutMerging(1);
        var inBar = (Entity)game.Game!.CollectionSlot.CreateSnapshot().Single();
        game.MergeTile();
        var places = game.Game.Collectables().Cast<Entity>().ToDictionary(item => item.Node, item => item.Node.Position);
        var stray = places.Keys.Last();
        var well = inBar.Node.Position;
        // Far outside the box, whose sides are at -4.1 and 4.1.
        stray.Position = new(14, 2, 3);

        game.Run(3);

        // At least half of the items must have moved by more than one unit.
        Assert.InRange(places.Count(place => Vector3.Distance(place.Key.Position, place.Value) > 1), places.Count / 2, places.Count);
        Assert.InRange(stray.Position.X, -4.1f, 4.1f);
        Assert.InRange(Vector3.Distance(well, inBar.Node.Position), 0, 0.1f);
    }

    [Fact]
    public void The_wind_lifts_the_pile_about_as_high_on_a_slow_computer()
    {
        var usual = Lift(framesPerSecond: 60);
        Assert.InRange(Lift(framesPerSecond: 20), 0.8 * usual, 1.2 * usual);
        Assert.InRange(Lift(framesPerSecond: 10), 0.8 * usual, 1.5 * usual);

        static float Lift(double framesPerSecond)
        {
            using var game = WithTile(MagicNames.Wind);
            game.MergeTile();
            // The same items are measured throughout, as the average of their heights.
            var pile = game.Game!.Collectables().Cast<Entity>().ToArray();
            var (rest, highest) = (Height(), 0f);
            // Always two seconds of play: 120 frames at 60 a second, but 20 at 10.
            for (var frame = 0; frame < 2 * framesPerSecond; frame++)
            {
                game.RunOneFrame(1 / framesPerSecond);
                highest = MathF.Max(highest, Height());
            }

            return highest - rest;

            float Height() => pile.Average(item => item.Node.Position.Y);
        }
    }

    [Fact]
    public void A_second_broom_does_not_lose_the_items_of_the_first()
    {
        using var game = WithTile(MagicNames.BoxCleaner);
        game.CollectWithoutMerging(3);
        game.MergeTile();
        var bar = Scenes.First<CollectionSlotBehaviour>()!.Node.Rect().OnScreen();
        var broom = Scenes.Find("Broom/Canvas_1/Broom_VariantFX")!.Rect().OnScreen().Center;
        Assert.True(bar.Grown(bar.Height / 2).Contains(broom), $"The broom comes in at {broom}, and not at the slot bar.");
        // These two enter the bar after the first broom has begun, and so are left for the second.
        game.CollectWithoutMerging(2);

        MagicTileSkills.BoxCleaner.Discharge(game.Game!);
        game.Collect(game.Sets[^1]);
        game.Run(3);

        // Only the tile's three and the last ordinary set's three may be gone. The five items that
        // the brooms swept up must be collectable again.
        Assert.Equal(game.Game!.Entities.Count - 6, game.Game.Collectables().Length);
        game.Win();
    }

    [Fact]
    public void The_magnifier_waits_for_the_items_that_the_broom_holds()
    {
        using var game = WithTile(MagicNames.BoxCleaner, level: 12);
        var kind = game.Game!.Collectables().OfType<NormalEntity>().Where(item => item is not MagicEntity).ByKind().First().ToArray();
        // All but the last of one kind go into the bar before the broom comes, and the last
        // follows while it holds them.
        game.Collect(kind[..^1]);
        game.Collect(game.MagicItems, pause: 0);
        game.Collect([kind[^1]]);
        var sets = game.Game!.MatchNum;

        game.TapAt(Sight.Middle(((MainGameView)game.View!).Magnifier.Button));
        game.Run(2);
        // A tap during the sweep neither makes a set nor costs a magnifier, even two seconds
        // later.
        Assert.Equal((sets, 2), (game.Game.MatchNum, game.Player.QueryItemCount(ItemNames.Magnifier)));

        game.Tap(ItemNames.Magnifier);
        Assert.Equal((sets + 1, 1), (game.Game.MatchNum, game.Player.QueryItemCount(ItemNames.Magnifier)));
    }

    [Fact]
    public void The_magnifier_does_not_wait_for_what_the_broom_held_before_a_restart()
    {
        using var game = WithTile(MagicNames.BoxCleaner, level: 12);
        game.CollectWithoutMerging(2);
        game.MergeTile();

        game.PlayAgain();
        game.Tap(ItemNames.Magnifier);
        Assert.Equal(1, game.Game!.MatchNum);

        game.CollectWithoutMerging(2);
        game.MergeTile();
        game.Run(3);
        game.Tap(ItemNames.Magnifier);
        // One set from the magnifier before, one from the tile and one from this magnifier.
        Assert.Equal(3, game.Game.MatchNum);
    }

    [Fact]
    public void A_restart_while_the_camera_shakes_does_not_shift_the_bar()
    {
        using var game = WithTile(MagicNames.Fire);
        var eye = Cameras.Main!.Node.Position;
        var well = FirstWell();
        game.MergeTile();
        // Waits until the camera is clearly off its place, so that the restart falls into the
        // shake.
        game.RunUntil(() => Vector3.Distance(eye, Cameras.Main.Node.Position) > 0.03f);

        // Published directly, so that the camera can be checked before another frame runs.
        new GameUI.Play(SelectClock: false, SelectMagnet: false, game.Player.MainGameLevel, FromFail: false).Publish();
        Assert.Equal(eye, Cameras.Main.Node.Position);
        game.RunUntilStarted();

        Assert.Equal(well, FirstWell());

        // Collecting an item puts it under a well, so its parent tells where the first well is.
        Vector3 FirstWell()
        {
            var item = game.Sets[0][0];
            game.Collect([item]);
            return item.Node.Parent!.Position;
        }
    }

    [Fact]
    public void The_comet_of_the_extra_place_bursts_on_the_eighth_well()
    {
        using var game = WithTile(MagicNames.BoxAdder);
        game.MergeTile();

        game.RunUntil(() => game.Sounds.Contains("SlotOpen"));

        var trailEnd = CoreAssets.ExtraSlotTrailEnd.Value!.Position;
        Assert.InRange(Vector3.Distance(trailEnd, Scenes.Find("BoxAdder/AdderParticle")!.Position), 0, 0.01f);
        Assert.Equal(8, game.Game!.CollectionSlot.Capacity);
        // Runs on to find a second opening sound, should there be one.
        game.Run(1);
        Assert.Single(game.Sounds, "SlotOpen");
    }

    [Fact]
    public void A_skill_armed_just_before_a_restart_does_not_strike_the_new_play()
    {
        using var game = WithTile(MagicNames.Fire);
        game.Collect(game.MagicItems);

        game.PlayAgain();
        // An ordinary merge would set off a skill that had stayed armed through the restart.
        game.Collect(game.Sets[^1]);
        game.Run(3);

        Assert.DoesNotContain("FireBoom", game.Sounds);
        Assert.All(game.Game!.Collectables().Cast<Entity>(), item => Assert.True(item.Node.ActiveSelf));
    }

    [Theory]
    [InlineData(MagicNames.Lightning)]
    [InlineData(MagicNames.Fire)]
    [InlineData(MagicNames.FrozenTime)]
    [InlineData(MagicNames.Wind)]
    [InlineData(MagicNames.BoxCleaner)]
    [InlineData(MagicNames.BoxAdder)]
    public void A_restart_or_the_way_home_in_the_middle_of_two_skills_leaves_nothing_behind(string tile)
    {
        using var game = WithTile(tile);
        var before = Showing;
        game.CollectWithoutMerging(2);
        game.MergeTile();
        FireAgain(game, tile);
        game.Run(0.45);
        // Makes sure that something is really showing, or the comparison after the restart would
        // prove nothing.
        Assert.NotEqual(before, Showing);

        game.PlayAgain();

        Assert.Equal(before, Showing);
        Assert.Equal((0, false), (game.Game!.GetComponent<IStars>()!.Stars.Value, LevelAssets.ComboFrozen.Value));
        // Every item must be collectable and active again, including those that were struck, swept
        // or merged.
        Assert.Equal(game.Game.Entities.Count, game.Game.Collectables().Cast<Entity>().Count(item => item.Node.ActiveSelf));

        game.MergeTile();
        new ToHome(Stars: 0, IsGivenUpGame: true).Publish();
        game.RunUntilScene("Home");
        // Steps that were delayed before the scene changed get time to run before the freeze is
        // checked.
        game.Run(2);
        Assert.False(LevelAssets.ComboFrozen.Value);
    }
}
