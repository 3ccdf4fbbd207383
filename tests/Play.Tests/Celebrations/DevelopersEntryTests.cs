/*
 * Exercises the celebrations through the test methods on their views, a star message published by
 * hand and a request to a transient controller. Two plays start from After, which comes home from
 * a win and stops just before the first fill, so the chest is there to be tapped. Game time
 * advances only through the playthrough's Run calls and taps, so a check reads the state that the
 * last of them has left behind.
 */
using Vantrel.Game.Core.State;
using Vantrel.Game.Home.Celebrations;
using Vantrel.Game.Home.Celebrations.Planning;
using Vantrel.Game.Home.Celebrations.Rewards;
using Vantrel.Game.Home.Flows;
using Vantrel.Game.Model.Messages;
using Vantrel.Playtest;
using static Vantrel.Play.Tests.Celebrations.Homecoming;

namespace Vantrel.Play.Tests.Celebrations;

/// <summary>The developers' entry points into the celebrations. No player reaches them, so no other test would see them break.</summary>
public sealed class DevelopersEntryTests
{
    [Fact]
    public void A_third_item_joins_between_two_and_counting_up_for_the_eye_changes_no_total()
    {
        // The rewards have to be swapped before the chest is tapped, because opening it lays the
        // slots out.
        using var game = After(10);
        game.ShowInLevelChest(new(ItemNames.GoldCoins, 50), new(ItemNames.Magnet, 1));
        game.Tap("Stage/Chest");
        game.Run(1.5);
        var slots = Scenes.First<ChestRewardSlots>()!;

        slots.Add(ItemNames.Stopwatch, 2);
        slots.ShowCoinUp();
        game.Run(1.5);

        // ShowCoinUp raises the coins' text to 70 while their Total stays 50. The first two items
        // sit at -300 and 300, and the third takes the middle at 0.
        Assert.Equal(
            [(50, "70", -300f), (1, "x1", 300f), (2, "x2", 0f)],
            slots.Totals.Select(item => (item.Total, item.Slot.ValueText.Value, item.Slot.Root.LocalPosition.X)));
    }

    [Fact]
    public void The_views_test_entries_play_their_timelines_to_the_end_of_the_run()
    {
        using var game = After(10);
        Scenes.First<LevelChestCongratulationView>()!.Test();
        Assert.Contains("LevelChest", Templates);
        game.Tap("Stage/Chest");
        game.Tap("Claim");
        game.RunUntil(() => game.CanTap("TapToOpen"));

        // The three entries run on the same view in the order of a real opening, with two seconds
        // of game time for each timeline.
        var pack = Scenes.First<PackOpenCongratulationView>()!;
        foreach (var entry in (Action[])[pack.TestShow, pack.TestOpen, pack.TestCollect])
        {
            entry();
            game.Run(2);
        }

        game.AssertHomeAnswers();
        new NextLevelRouter().Show();
        game.RunUntilRoute(LevelStart);
    }

    [Fact]
    public void In_the_internal_build_added_stars_show_on_their_ring()
    {
        using var game = Playthrough.AtHome(4, new() { IsInternal = true });
        game.Run(1);
        game.Player.AddStarProgress(200, removeLastValue: false);
        new AddStarChest().Publish();
        // The ring holds 1000 stars, so 200 of them fill 0.2.
        Assert.Equal(0.2f, StarRing);
    }

    [Fact]
    public void A_transient_controller_gets_fresh_objects_for_each_request()
    {
        using var game = Playthrough.AtHome();
        Assert.NotSame(QueueController.Request(), QueueController.Request());
    }

    private sealed class QueueController : TransientController<ICongratulationPlayQueueGateway>
    {
        public static ICongratulationPlayQueueGateway Request()
        {
            // The scope is disposed on return, so the gateway outlives it. That is enough here,
            // because the test compares references and calls nothing on them.
            using var scope = CreateScope();
            return GetRequester(scope);
        }
    }
}
