/*
 * Plays whole levels and checks when the offer of three big items opens, what accepting or
 * declining it does, and what keeps it away. Due reaches the offer as a player would, through a
 * merge with the cool-down run down, while Offered asks the controller for it directly. Both lean
 * on one InsertScreenController instance, so a level has to be entered before a test touches
 * Breaks. From there the tests tap by label, let game time pass and compare events, sounds,
 * scales, pause state and the cool-down clock.
 */
using Vantrel.Game.Core;
using Vantrel.Game.LevelScene.AdBreak;
using Vantrel.Game.Model.Entities;
using Vantrel.Game.Model.MagicTiles;
using Vantrel.Game.Model.Messages;
using Vantrel.Game.Model.Rules;
using Vantrel.Mediation.Plugin.House;
using Vantrel.Play.Tests.Boosters;
using Vantrel.Playtest;
using Vantrel.Playtest.Robots;
using static Vantrel.Play.Tests.Presentation.StagePlays;

namespace Vantrel.Play.Tests.Presentation;

public sealed class AdBreakTests
{
    /// <summary>
    /// Evaluated at each use and not kept in a variable, so a test also gets the current instance
    /// after a retry. It needs a level to be loaded, as the null check is suppressed.
    /// </summary>
    private static InsertScreenController Breaks => InsertScreenController.Instance!;

    /// <summary>A play whose cool-down is over.</summary>
    private static Playthrough Due(int level, string tile = BoosterPlays.NoTile)
    {
        var game = Playthrough.InLevel(level, new()
        {
            Prepare = () =>
            {
                PreparedTiles.Force(level, tile);
                // The stored switch. Without it Advertise stays false and the clock stays at 0, so
                // a merge brings no offer.
                CoreAssets.AdBreakActiveTask.Save(true);
            },
            Profile = player => BoosterPlays.Equip(player, hat: 0),
        });
        // Has to follow InLevel, since the instance is needed. A new play starts with a cool-down
        // of about 90, which would otherwise hold back the offer after the first merge.
        Breaks.DebugReduceTime();
        return game;
    }

    private static Playthrough Offered(int level)
    {
        var game = Playthrough.InLevel(level);
        // Set by hand because this play stores no switch. The controller then gets the running
        // game and is told to check at once, so no merge is needed.
        Breaks.Data.Advertise = true;
        Breaks.TransitionInsertData(isActive: true, isMergeEnd: false, game.Game);
        Breaks.CheckShowPanel();
        return game;
    }

    [Fact]
    public void A_merge_brings_the_offer_and_the_level_goes_on_with_three_big_items()
    {
        using var game = Due(12);
        game.Collect(game.Sets[0]);
        game.RunUntil(() => game.Sounds.Contains("ChestPop"), seconds: 2);
        game.Tap("Make them big");
        game.Tap("Continue");
        game.RunUntil(() => !game.Game!.IsPaused);
        game.Run(1.5);

        // Single also proves that just one kind has grown. Sets lists only kinds with three or
        // more items in the box, so the big ones must still lie there.
        var big = game.Sets.Single(set => set[0].Node.LocalScale.X == 2);
        Assert.Equal(["biggy_pv", "biggy_get_click"], game.Events.Where(name => name.StartsWith("biggy")));

        // Neither the pointer nor a hint makes them any smaller.
        var point = BoardSight.Find(big[0].Node)!.Value;
        // A held pointer outlines the item after 0.3 seconds. The scale is compared as well
        // because an outline must leave the grown size of 2 alone.
        InputQueue.Current.Press(point);
        game.Run(0.3);
        Assert.Equal((Layer.Outline, new Vector3(2)), (big[0].Node.Layer, big[0].Node.LocalScale));
        InputQueue.Current.Release(point);
        // With no input for 3.5 seconds the hint outlines a second item of the group. The tap on
        // the world below ends the hint, and the layer returns to Default at the same size.
        game.Run(3.5);
        Assert.Equal((Layer.Outline, new Vector3(2)), (big[1].Node.Layer, big[1].Node.LocalScale));
        game.TapWorld(new(4.4f, 0, 3));
        game.Run(0.5);
        Assert.Equal((Layer.Default, new Vector3(2)), (big[1].Node.Layer, big[1].Node.LocalScale));

        // A retry is a new play, and its first break comes after a whole cool-down.
        game.PlayAgain();
        // The clock starts at 90, and the range leaves room for the time that passes while the
        // items fall.
        Assert.InRange(Breaks.GetTimeNow(), 89, 90);
        Breaks.DebugReduceTime();
        game.Collect(game.Sets[0]);
        game.Tap("No thanks");
        game.RunUntil(() => !game.Game!.IsPaused);
    }

    private static void AssertNoOffer(Playthrough game)
    {
        // Looks at the events as well as the screen's root, so an offer that opened and closed
        // again within the 1.5 seconds would still be noticed.
        game.Run(1.5);
        Assert.Equal(0, Breaks.InsertScreenRoot.ChildCount);
        Assert.DoesNotContain("biggy_pv", game.Events);
    }

    [Fact]
    public void Without_its_stored_switch_the_ad_break_leaves_no_trace()
    {
        using var game = Playthrough.InLevel(12);
        game.Collect(game.Sets[0]);
        AssertNoOffer(game);
        Assert.Equal((false, 0), (Breaks.Advertise, Breaks.GetTimeNow()));
        Assert.DoesNotContain(game.LogLines, line => line.Contains("insertmessage"));
    }

    [Fact]
    public void No_offer_comes_while_the_skill_of_a_magic_tile_is_at_work()
    {
        using var game = Due(12, MagicNames.FrozenTime);
        // The magic items go first, so their skill is already at work when the ordinary merge,
        // which would otherwise bring the offer, takes place.
        game.Collect(game.MagicItems);
        game.Collect(game.Sets[0]);
        AssertNoOffer(game);
    }

    [Fact]
    public void No_offer_comes_when_no_three_items_are_left_to_grow()
    {
        using var game = Due(12);
        // Merges until a single kind still has three items in the box, then takes one of them. If
        // that kind had exactly three, two remain, too few for a group.
        while (game.Sets.Length > 1)
            game.Collect(game.Sets[0]);
        game.Collect(game.Sets[0][..1]);
        AssertNoOffer(game);
    }

    [Fact]
    public void No_offer_comes_without_an_ad_and_expired_ads_are_replaced()
    {
        using var game = Due(12);
        // Two hours outlast the loaded ads, so the merge right after finds none. Three seconds of
        // play are enough for new ones, and the last tap succeeds only if the offer is there.
        game.Host.Time.Advance(TimeSpan.FromHours(2));
        game.Collect(game.Sets[0]);
        AssertNoOffer(game);

        game.Run(3);
        game.Collect(game.Sets[0]);
        game.Tap("No thanks", seconds: 3);
    }

    [Fact]
    public void Each_watched_ad_makes_another_group_big_in_a_running_level()
    {
        using var game = Offered(60);
        // Subscribed before the first ad, so that ends[0] and ends[1] belong to the first and
        // second round.
        var ends = Record<InsertScreenEndMessage>();
        // Makes sure that some kind has more than three items, so that growing a whole kind would
        // differ from growing a group of three.
        Assert.Contains(game.Game!.Collectables().ByKind(), kind => kind.Count() > 3);

        for (var round = 0; round < 2; round++)
        {
            game.Tap("Make them big");
            game.Tap("Continue");
            game.RunUntil(() => !game.Game!.IsPaused);
            game.Run(1.5);

            // Grown items stand at 2, and 1.2 parts them from the rest. Exactly three are expected
            // in the second round too, so the first group must have shrunk again by then.
            var big = game.Game!.Entities.Values.Where(item => item.Node.LocalScale.X > 1.2f).ToArray();
            Assert.Equal(ends[round].BiggyEntity, big);
            Assert.Equal([2, 2, 2], big.Select(item => item.Node.LocalScale.X));
            Assert.Single(big.DistinctBy(item => item.Node.Name));
            // The watched ad has started a new cool-down. It is run down by hand so that the next
            // round can open its offer.
            Assert.False(Breaks.CheckShow());

            Breaks.DebugReduceTime();
            Breaks.CheckShowPanel();
        }

        Assert.Equal(ends[0].BiggyEntity, ends[1].PreBiggyEntity);
        // Two rounds of three items, one sound for each.
        Assert.Equal(6, game.Sounds.Count(sound => sound == "item-claim"));
    }

    [Fact]
    public void A_retry_amid_the_growth_drops_the_items_as_fast_as_ever()
    {
        using var game = Offered(8);
        game.Tap("Make them big");
        game.Tap("Continue");
        // The first claim sound marks a moment when the growth is under way. BeginAgain then
        // returns while the new items still fall, which is when a leftover drag would show.
        game.RunUntil(() => game.Sounds.Contains("item-claim"));

        game.BeginAgain();

        Assert.All(game.Game!.Entities.Keys, node => Assert.Equal(0, node.Require<Body>().Drag));
    }

    [Fact]
    public void The_level_takes_no_input_while_it_waits_for_an_ads_close_and_goes_on_when_that_never_comes()
    {
        using var game = Offered(8);
        // The ad runs but its end is never reported, so the level can go on only by its own time
        // limit, here within 4 seconds.
        HouseAdPlugin.Current!.Script = new HouseScript { NeverReportsClose = true };
        game.Tap("Make them big");
        game.Tap("Continue");
        // Pressed during the wait. The route at the end shows that it has opened nothing and left
        // nothing.
        game.PressKey(Key.Escape);
        game.RunUntil(() => !game.Game!.IsPaused && Clock.TimeScale == 1, seconds: 4);
        Assert.Equal("/MainGame", game.Route);
    }

    [Fact]
    public void Declining_counts_down_while_the_level_stands_and_starts_the_cool_down()
    {
        using var game = Offered(8);
        bool ShowsHint() => game.Texts.Any(text => text.StartsWith("Big items"));
        // Help works as a toggle: the hint is there after taps 1 and 3 and gone after tap 2. It is
        // thus showing when the tap in the corner has to close it.
        for (var tap = 1; tap <= 3; tap++)
        {
            game.Tap("Help");
            Assert.Equal(tap != 2, ShowsHint());
        }

        game.TapAt(Vector2.One);
        Assert.False(ShowsHint());

        game.Tap("No thanks");
        // The countdown ends between 1.9 and 2.1 seconds. Just before, the level still stands and
        // three sounds have been heard; just after, it runs and the screen is gone.
        game.Run(1.9);
        Assert.Equal((true, 0, 3), (game.Game!.IsPaused, Clock.TimeScale, game.Sounds.Count(sound => sound == "TimeStar")));

        game.Run(0.2);
        Assert.Equal((false, 1, 0), (game.Game.IsPaused, Clock.TimeScale, Breaks.InsertScreenRoot.ChildCount));
        Assert.InRange(Breaks.GetTimeNow(), 89, 90);
    }

    [Fact]
    public void No_break_opens_without_a_game_or_before_level_seven()
    {
        using var game = Playthrough.InLevel(6);
        // Switched on, so that only the missing game in the first pass and level 6 in the second
        // can be what keeps the break shut.
        Breaks.Data.Advertise = true;
        foreach (var play in (IGame?[])[null, game.Game])
        {
            Breaks.TransitionInsertData(isActive: true, isMergeEnd: false, play);
            Breaks.CheckShowPanel();
            Assert.Equal((1, 0), (Clock.TimeScale, Breaks.InsertScreenRoot.ChildCount));
        }
    }
}
