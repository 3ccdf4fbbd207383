/*
 * Plays the internal build through its floating debug ball and checks what the ring's buttons do
 * to saved player data, a running level and the debug scenes. A test starts a game with AtHome or
 * InLevel, drives it by the labels on screen, and then reads shown texts, log lines or game state.
 * Where a change has to last, the game is restarted before the state is read. TapRing taps the
 * ball first only if the wanted label can't be tapped yet, so ring taps can follow each other
 * freely.
 */
using Vantrel.Game.Core;
using Vantrel.Game.Core.State;
using Vantrel.Game.Debugging.Viewers;
using Vantrel.Game.Events.PiggyBank;
using Vantrel.Game.Model.Catalogue;
using Vantrel.Game.Model.Components;
using Vantrel.Game.Model.Entities;
using Vantrel.Playtest;
using static Vantrel.Play.Tests.Tools.DebugVisit;

namespace Vantrel.Play.Tests.Tools;

public sealed class DebugBallTests
{
    /// <summary>
    /// Types the level into the panel behind the ring. The half second lets the jump take effect
    /// before the next one is tried.
    /// </summary>
    private static void GoToLevel(Playthrough game, string level)
    {
        game.TapRing("Go to level");
        game.Fill("Level", level);
        game.Tap("Go");
        game.Run(0.5);
    }

    /// <summary>
    /// Counts by the active flag, because an entity can still be in the level's table while its
    /// node is switched off.
    /// </summary>
    private static NormalEntity[] ItemsLeft(Playthrough game) =>
        [.. game.Game!.Entities.Values.OfType<NormalEntity>().Where(item => item.Node.ActiveSelf)];

    [Fact]
    public void Gifts_and_level_jumps_are_shown_and_survive_a_restart()
    {
        using var game = AtHome();
        var gold = game.Player.QueryItemCount(ItemNames.GoldCoins);
        var hints = game.Player.QueryItemCount(ItemNames.Magnifier);
        game.TapRing("Gold +100");
        game.TapRing("Props +3");
        // Only 29 is a usable level. The other three must leave it alone, which shows after the
        // restart: 29 and one "Level +1" make 30.
        foreach (var level in (string[])["29", "0", "-3", "x"])
            GoToLevel(game, level);
        Assert.Contains("29", game.Texts);
        Assert.Contains($"{gold + 100}", game.Texts);
        game.TapRing("Level +1");

        game.Restart();
        Assert.Equal((30, 1), (game.Player.MainGameLevel, game.Player.WizardHatLevel));
        Assert.Equal(
            (gold + 100, hints + 3),
            (game.Player.QueryItemCount(ItemNames.GoldCoins), game.Player.QueryItemCount(ItemNames.Magnifier)));
    }

    [Fact]
    public void Stars_and_piggy_coins_are_saved_and_the_cool_down_is_switched()
    {
        using var game = AtHome(level: 25);
        var stars = game.Player.StarChestProgress.TotalValue;
        // 390 plus 20 would be 410, but 400 is expected below, so this start value makes the gift
        // run into the upper limit.
        PigBankManager.Default.Progress = 390;
        foreach (var label in (string[])["Stars +200", "Piggy +20", "Ad cool-down"])
            game.TapRing(label);
        Assert.Contains("已经开启插屏广告 0 CD模式", game.LogLines);

        game.Restart();
        Assert.Equal((stars + 200, 400), (game.Player.StarChestProgress.TotalValue, PigBankManager.Default.Progress));
    }

    [Fact]
    public void Dragging_the_ball_is_no_tap()
    {
        using var game = AtHome();
        var ball = Sight.Find("Ball")!;
        // The ball is gripped at its middle, so after the drag its middle must lie within one unit
        // of the pointer. The ring must stay closed, because a drag is not a tap.
        var (from, to) = (Sight.Middle(ball), Sight.Middle(ball) + new Vector2(60, -150));
        InputQueue.Current.Press(from);
        InputQueue.Current.Move(to);
        InputQueue.Current.Release(to);
        game.Run();

        Assert.True(Vector2.Distance(to, Sight.Middle(ball)) < 1);
        Assert.False(game.CanTap("Gold +100"));
    }

    [Theory]
    [InlineData("Gold +100", 0, -1)]
    [InlineData("Time -60", 1, 0)]
    public void The_ball_stays_in_view_when_it_is_dragged_out_by_its_ring(string label, int x, int y)
    {
        // The drag starts on a ring button, not on the ball, so the ball hangs at an offset from
        // the pointer. Both cases pull by one full screen height, sideways too, and the ball must
        // still be tappable afterwards.
        using var game = AtHome();
        game.Tap("Ball");
        var grip = Sight.Middle(Sight.Find($"Ball/{label}")!);
        var outside = grip + Screen.Height * new Vector2(x, y);
        InputQueue.Current.Press(grip);
        InputQueue.Current.Move(outside);
        InputQueue.Current.Release(outside);
        game.Run();

        Assert.True(game.CanTap("Ball"));
    }

    [Fact]
    public void After_the_light_tool_no_banner_lies_over_the_home_screen()
    {
        using var game = AtHome();
        game.TapRing("Lights");
        game.TapRing("Lights");
        // Two seconds give a banner time to come back before the check that none can be tapped.
        game.Run(2);
        Assert.False(game.CanTap("Strip"));
    }

    /// <summary>
    /// Levels 4 and 5 lie on either side of the limit: 4 gets the refusal, 5 gets the first line of
    /// the statistics.
    /// </summary>
    [Theory]
    [InlineData(4, "The reward statistics need level 5.")]
    [InlineData(5, "GameDataLogicLog=>BoxAdder-1个数为")]
    public void Reward_odds_need_a_level_with_props(int level, string logged)
    {
        using var game = AtHome(level);
        game.TapRing("Reward odds");
        Assert.Contains(game.LogLines, line => line.StartsWith(logged));
    }

    [Fact]
    public void In_a_level_the_ring_shortens_board_and_time_and_tunes_the_light()
    {
        using var game = InLevel(4);
        // Inside a level this button cuts the board down to one kind of item and leaves the
        // player's level at 4, whereas on the home screen it raises the level.
        game.TapRing("Level +1");
        Assert.Single(ItemsLeft(game).DistinctBy(item => item.Identifier));
        Assert.Equal(4, game.Player.MainGameLevel);

        // Taps once more than the whole minutes in the level, so the time asked for exceeds the
        // time there is. With 150 seconds it taps three times, 180 seconds in all, and the
        // countdown must stop at 5.
        for (var minutes = game.Game!.Level.Duration / 60; minutes >= 0; minutes--)
            game.TapRing("Time -60");
        Assert.Equal(5, game.Game.GetComponent<ICountdown>()!.Time.Value);

        game.TapRing("Lights");
        Assert.Contains("0.45", game.Texts);
        game.Tap("Sun");
        Assert.Equal(1.5f, Scenes.First<Light>()!.Intensity, 0.01f);
    }

    [Fact]
    public void A_built_level_is_played_once()
    {
        using var game = AtHome(level: 3);
        game.TapRing("Build level");
        // The 3 typed here reads back as 5 once another field has been filled, so the value is
        // corrected when the field is left.
        game.Fill("Seconds", "3");
        game.Fill("Level", "5");
        Assert.Equal("5", ((TextInput)Sight.Find("Panel/Seconds")!).Value);
        game.Fill("Seconds", "30");
        game.Fill("Sets", "3");
        game.Tap("Build");

        game.EnterLevel();
        // Three sets give nine items, three to a set. The built level must replace the player's
        // own level 3 for this entry only, so the second entry gets 3 again.
        Assert.Equal((5, 30, 9), (game.Game!.Level.Identifier, game.Game.Level.Duration, ItemsLeft(game).Length));
        Scenes.LoadNow(SceneKeys.Home);
        game.EnterLevel();
        Assert.Equal(3, game.Game.Level.Identifier);
    }

    [Fact]
    public void The_debug_scenes_work_from_the_pause_dialog_and_lead_home()
    {
        using var game = InLevel(3);
        game.Tap("Pause");
        game.Run(0.5);
        game.TapRing("Models");
        game.RunUntilScene("Debug");
        // The scene was entered from a paused level, and the pause must not follow the player into
        // it.
        Assert.Equal(1, Clock.TimeScale);
        LookThroughTheModels(game);

        // The scene is left while the dropped items are still loading.
        game.Tap("Drop");
        game.Tap("Packs");
        game.RunUntilScene("DebugNewPack");
        LookThroughThePacks(game);

        game.Tap("Home");
        game.RunUntilScene("Home");
        game.RunUntil(() => game.CanTap("Play"));
        // Items dropped just before the scene was left may finish loading later, and none of their
        // bodies may turn up on the home screen.
        Assert.Empty(Scenes.All<Body>());
    }

    private static void LookThroughTheModels(Playthrough game)
    {
        var scene = Scenes.First<DebugConnector>()!;
        var kinds = Database.Resolve<EntityData>().Count;
        HashSet<string> seen = [];
        // Goes past the last page on purpose. With 23 kinds it makes six rounds; the fifth already
        // shows the last five, the sixth must show them again, and the title ends as
        // 19-24/total:23. The number of tilts depends on the kinds too, but the expected angle
        // does not.
        for (var page = 0; page < kinds / 5 + 2; page++)
        {
            game.Run();
            Assert.Equal(5, scene.CollectionSlot.ChildCount);
            seen.UnionWith(scene.CollectionSlot.Children.Select(pivot => pivot.Child(0).Name));
            game.Tap(">");
            game.Tap("Tilt +");
        }
        Assert.Equal(kinds, seen.Count);
        Assert.Equal(($"{kinds - 4}-{kinds + 1}/total:{kinds}", "angles:85"), (scene.Title.Value, scene.SlotAngles.Value));

        game.Tap("Drop");
        // The items arrive over several frames, so the count is waited for instead of being
        // checked at once.
        game.RunUntil(() => scene.ObjectContainer.ChildCount == 15);
        game.Tap("Clear");
        Assert.Equal(0, scene.ObjectContainer.ChildCount);
    }

    private static void LookThroughThePacks(Playthrough game)
    {
        var packs = Database.Resolve<EntityData>().AllPackIds.Count();
        // Makes one tap more than there are packs, so the display has to stay on the last pack.
        for (var page = 0; page <= packs; page++)
            game.Tap(">");
        game.Run(1);
        Assert.Contains($"pack:{packs} total:{packs}", game.Texts);
        // The stands can hold other children, so the layer picks out the models. Their order must
        // match that of the pack's references.
        var models = Scenes.First<NewPackManager>()!.ParentTransforms
            .SelectMany(stand => stand.Children)
            .Where(child => child.Layer == Layer.NewPack);
        Assert.Equal(
            NewPackManager.GetEntityReferences(packs).Select(kind => Assets.NameOf(kind.EntityAsset)),
            models.Select(model => model.Name));
    }
}
