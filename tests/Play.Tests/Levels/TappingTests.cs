/*
 * Checks how presses, moves and releases turn into collected items. Some tests tap through
 * Playthrough, while others feed InputQueue step by step to look at the state between a press and
 * its release. The outline layer of a node tells which item is held, and CollectionSlot tells what
 * was taken. Points come from Tactics, BoardSight or the camera, and the game has to run for a
 * moment after a raw input before its effect is checked.
 */
using Vantrel.Game.Boosters.Tiles;
using Vantrel.Game.Core;
using Vantrel.Game.Core.Messages;
using Vantrel.Game.Model.Entities;
using Vantrel.Game.Model.Rules;
using Vantrel.Game.Session;
using Vantrel.Play.Tests.Boosters;
using Vantrel.Playtest;
using Vantrel.Playtest.Robots;

namespace Vantrel.Play.Tests.Levels;

public sealed class TappingTests
{
    [Fact]
    public void Taps_count_only_once_the_items_have_landed_and_never_through_a_dialog()
    {
        using var game = Playthrough.AtHome(level: 3);
        Director.Instance.CutScene(SceneKeys.MainGame);
        game.RunUntil(() => game.Game?.Entities.Count > 0);
        var play = game.Game!;
        // Stops just before the items land: neither the item nor Pause responds at 1.9 seconds,
        // and 0.2 seconds later Pause does.
        game.Run(1.9);
        var point = Tactics.NextTap(play)!.Value;

        game.TapAt(point);
        game.Tap("Pause");
        Assert.Equal((0, "/MainGame"), (play.CollectionSlot.CollectedCount, game.Route));

        game.Run(0.2);
        game.Tap("Pause");
        game.TapAt(point);
        Assert.Equal((0, "/Pause", 0), (play.CollectionSlot.CollectedCount, game.Route, Clock.TimeScale));
        // The missing sound shows that the tap did not reach the item at all, rather than being
        // taken back later.
        Assert.DoesNotContain("ClickModel", game.Sounds);

        game.Tap("Continue");
        game.RunUntil(() => !play.IsPaused);
        game.Run(0.5);
        // The very point that failed twice now collects an item, so the earlier taps were not
        // simply badly aimed.
        game.TapAt(point);
        Assert.Equal(1, play.CollectionSlot.CollectedCount);
        Assert.Contains("ClickModel", game.Sounds);
    }

    [Fact]
    public void A_held_item_stands_out_until_the_pointer_leaves_and_is_taken_at_the_release()
    {
        using var game = Playthrough.InLevel(3);
        game.Run(2);
        var play = game.Game!;
        // Hidden items are left out, since a press needs a point where the item can be seen. The
        // first and last of the list serve as two different targets.
        Node[] seen = [.. play.Entities.Keys.Where(node => BoardSight.Find(node) is not null)];
        var (first, second) = (seen[0], seen[^1]);

        InputQueue.Current.Press(BoardSight.Find(first)!.Value);
        game.Run(0.3);
        Assert.Equal([first], play.Entities.Keys.Where(node => node.Layer == Layer.Outline));

        var point = BoardSight.Find(second)!.Value;
        InputQueue.Current.Move(point);
        game.Run(0.05);
        // The outline must move with the pointer, and holding alone must not collect anything.
        Assert.Equal([second], play.Entities.Keys.Where(node => node.Layer == Layer.Outline));
        Assert.Equal(0, play.CollectionSlot.CollectedCount);

        InputQueue.Current.Release(point);
        game.Run(0.3);
        // The item under the release is taken, not the one where the press began.
        Assert.Same(play.Entities[second], Assert.Single(play.CollectionSlot.CreateSnapshot()));
        Assert.DoesNotContain(play.Entities.Keys, node => node.Layer == Layer.Outline);
    }

    [Theory]
    [InlineData("/Pause")]
    [InlineData("/GameOver/TimeOut")]
    public void An_item_that_is_held_into_a_dialog_stops_standing_out(string dialog)
    {
        using var game = Playthrough.InLevel(3);
        game.Run(2);
        var point = Tactics.NextTap(game.Game!)!.Value;
        InputQueue.Current.Press(point);
        game.Run(0.3);
        var held = Assert.Single(game.Game!.Entities.Keys, node => node.Layer == Layer.Outline);

        if (dialog == "/Pause")
            game.PressKey(Key.Escape);
        else
            game.RunOutOfTime();
        game.RunUntilRoute(dialog);
        // The release happens while the dialog is open, so the item gets no release of its own to
        // end the highlight.
        InputQueue.Current.Release(point);
        game.Tap(dialog == "/Pause" ? "Continue" : "ReviveForGold");
        game.RunUntil(() => !game.Game.IsHalted());
        game.Run(0.3);

        // Both the layer and the scale are checked, because an item that stands out may differ
        // from the others in either.
        Assert.Equal((Layer.Default, new Vector3(ModelOptimizationData.GetModelScale())), (held.Layer, held.LocalScale));
    }

    [Fact]
    public void A_press_that_begins_on_the_reveal_leaves_no_item_standing_out()
    {
        using var game = BoosterPlays.BeforeBoosters(level: 7);
        game.RunUntil(() => Scenes.First<SlotMachineBehaviour>() is { IsActiveAndEnabled: true });
        // Aims at the highest item by projecting its position through the camera, and the pointer
        // then stays down from the reveal until after the start.
        var point = Cameras.Main!.ToScreen(game.Game!.Entities.Keys.MaxBy(node => node.Position.Y)!.Position).AsVector2();
        InputQueue.Current.Press(point);
        game.RunUntilStarted();
        game.Run(0.3);

        InputQueue.Current.Release(point);
        game.Run(0.3);

        Assert.DoesNotContain(game.Game.Entities.Keys, node => node.Layer == Layer.Outline);
    }

    [Fact]
    public void A_tap_in_every_frame_loses_none_and_leaves_no_item_hanging()
    {
        using var game = Playthrough.InLevel(6);
        var robot = new Robot(game) { SecondsPerTap = 0 };

        Assert.Equal(Outcome.Won, robot.Play().Outcome);

        // As many taps as items means that none was wasted and none had to be repeated.
        Assert.Equal(game.Game!.Entities.Count, robot.Taps);
        Assert.DoesNotContain(game.Game.Entities.Keys, node => node.ActiveInHierarchy);
    }

    [Fact]
    public void The_tutorials_hand_points_at_the_middle_apple_until_the_first_tap()
    {
        using var game = Playthrough.Start();
        game.Tap("Accept");
        game.RunUntil(() => game.Game is { IsStarted: true });
        game.Run(0.5);
        var hand = Scenes.All<StatePlayer>().Single(player => player.Node.Name == "GuideHand").Node;
        Assert.Equal(9, game.Game!.Entities.Count);

        // The tap goes to the hand's own place on the screen, so the test fails if the hand points
        // anywhere but at the apple.
        game.TapAt(Canvases.ToScreen(hand).Translation);

        var taken = (Entity)Assert.Single(game.Game.CollectionSlot.CreateSnapshot());
        Assert.Equal("Apple", taken.Node.Name);
        Assert.Same(game.Game.Entities.Values.First(), taken);
        Assert.False(hand.ActiveSelf);

        // Starting level 1 again must bring the hand back, although the first tap has hidden it.
        new GameUI.Play(SelectClock: false, SelectMagnet: false, LevelId: 1, FromFail: false).Publish();
        Assert.True(hand.ActiveSelf);
        game.Win();
        Assert.Equal(("/GameVictory/Lock", 2), (game.Route, game.SavedJson["mainGameLevel"].Whole));
        // The level was started twice, yet the end of the tutorial is reported once.
        Assert.Single(game.Sent("tutorial_end"));
    }
}
