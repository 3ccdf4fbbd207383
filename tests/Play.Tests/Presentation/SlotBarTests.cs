/*
 * Checks the bar that takes collected items: where they stand, which lights mark them, how merges
 * overlap, and how an eighth well is opened and paid for. Places are compared on the screen,
 * because the wells belong to the interface and the items to the world. The tests fill the bar
 * with Collect and CollectWithoutMerging from StagePlays, then read the slot capacity, the warning
 * and the prop count, both the player's and the shown one.
 */
using Vantrel.Game.Core.State;
using Vantrel.Game.LevelScene.Slots;
using Vantrel.Game.Model.Entities;
using Vantrel.Game.Model.MagicTiles;
using Vantrel.Game.Model.Messages;
using Vantrel.Play.Tests.LevelDialogs;
using Vantrel.Playtest;
using static Vantrel.Play.Tests.Presentation.StagePlays;

namespace Vantrel.Play.Tests.Presentation;

public sealed class SlotBarTests
{
    /// <summary>
    /// Searched for at each use, so that after a restart the tests read what the scene holds then.
    /// </summary>
    private static CollectionSlotAdderBehaviour Adder => Scenes.First<CollectionSlotAdderBehaviour>()!;
    private static bool IsWarning => Scenes.First<GridWarning>()!.Node.Require<Image>().Alpha > 0;

    private static Playthrough WithExtraSlots(int level) =>
        Playthrough.InLevel(level, new() { Profile = player => player.AddItem(ItemNames.BoxAdder, 3) });

    /// <summary>
    /// Pass the items in the order of the wells, starting with the first. Zip pairs them by
    /// position and stops at the shorter list, so wells beyond the last item are not looked at.
    /// </summary>
    private static void AssertInWells(params NormalEntity[] items)
    {
        foreach (var (item, well) in items.Zip(Scenes.First<CollectionSlotBehaviour>()!.InitSlotTransforms))
        {
            Assert.True(item.Node.ActiveInHierarchy);
            Assert.InRange(Vector2.Distance(Cameras.Main!.ToScreen(item.Node.Position).AsVector2(), well.OnScreen().Center), 0, 1);
        }
    }

    /// <summary>
    /// Asks for an active light within 5 of each item's place on the screen. Further lights
    /// elsewhere do not fail it.
    /// </summary>
    private static void AssertLit<T>(params NormalEntity[] items) where T : CollectBehaviour
    {
        var lights = Scenes.First<T>()!.Node.Children.Where(light => light.ActiveSelf).Select(light => light.Rect().OnScreen().Center);
        foreach (var place in items.Select(item => Cameras.Main!.ToScreen(item.Node.Position).AsVector2()))
            Assert.True(lights.Any(light => Vector2.Distance(light, place) < 5), $"{typeof(T).Name} lights another place than the item's.");
    }

    [Fact]
    public void Items_stand_in_their_wells_and_spin_in_step_through_overlapping_merges_and_a_resize()
    {
        using var game = Playthrough.InLevel(6);
        var sets = game.Sets;
        var merges = Record<MergeEndMessage>();
        var (a, b, c, d) = (sets[0], sets[1], sets[2], sets[3]);

        // The kinds come in mixed order, yet the bar groups them as a, a, b, b, c, c. Only the
        // last to arrive, a[1], has the drop light.
        game.Collect([a[0], b[0], c[0], b[1], c[1], a[1]], pause: 0.45);
        AssertInWells(a[0], a[1], b[0], b[1], c[0], c[1]);
        AssertLit<CollectDropPositionTips>(a[1]);
        // The items arrived at different times, so nearly equal directions mean that they share
        // one rotation.
        Assert.All([a[1], b[0], c[1]], item => Assert.InRange(Vector3.Distance(item.Node.Forward, a[0].Node.Forward), 0, 0.1));

        Screen.Resize(405, 720);
        // b[2] completes b, and a[2] completes a 0.1 seconds later, before the first merge has
        // ended. The d items arrive in between and behind, and must still find their wells.
        game.Collect([b[2], d[0], a[2], d[1]], pause: 0.05);
        game.RunUntil(() => merges.Count > 0);
        Assert.All(b, item => Assert.True(Vector3.Distance(item.Node.Position, merges[0].Position) < 0.5f, "It has not closed in."));
        AssertLit<MergeScaler>(b[1]);
        game.Run(1);

        AssertInWells(c[0], c[1], d[0], d[1]);
        // Merges end in the order in which they were completed, and each message carries the first
        // item of its set.
        Assert.Equal([b[0], a[0]], merges.Select(merge => merge.Entity));
        Assert.All([.. a, .. b], item => Assert.False(item.Node.ActiveInHierarchy));
    }

    [Fact]
    public void A_restart_in_mid_merge_leaves_every_item_whole_in_the_box()
    {
        using var game = Playthrough.InLevel(6);
        var set = game.Sets[0];
        var merges = Record<MergeEndMessage>();
        // Long enough for the merge to light up its three items, too short for it to end, which
        // the empty list after the restart confirms.
        game.Collect(set, pause: 0.28);
        AssertLit<MergeBackLightController>(set);

        game.PlayAgain();

        Assert.Empty(merges);
        Assert.All(game.Game!.Entities.Keys, item => Assert.Equal((true, 1.1f), (item.ActiveInHierarchy, item.WorldScale.X)));
    }

    [Fact]
    public void The_plus_opens_the_eighth_well_once_a_play_and_the_warning_moves_with_it()
    {
        using var game = WithExtraSlots(20);
        // The warning comes when one free well is left: not with 5 items in 7 wells, but with 6.
        game.CollectWithoutMerging(5);
        Assert.False(IsWarning);
        game.CollectWithoutMerging(1);
        Assert.True(IsWarning);

        game.Tap("BoxAdder");
        game.Run(0.4);
        Assert.Equal((false, false, 8), (IsWarning, game.CanTap("BoxAdder"), game.Game!.CollectionSlot.Capacity));
        Assert.Equal(2, game.Saved().QueryItemCount(ItemNames.BoxAdder));

        // A second request in the same play must not add a ninth well. With 7 items the warning
        // returns, which fits 8 wells and not 9.
        new BoxAdderMessage().Publish();
        game.CollectWithoutMerging(1);
        Assert.True(IsWarning);

        // Completes a pair that is already in the bar. 7 + 1 - 3 leaves 5 items in 8 wells, so the
        // warning goes, and two more bring it back.
        var pair = game.Game.CollectionSlot.CreateSnapshot().ByKind().First(kind => kind.Count() == 2).Key;
        var third = game.Game.Entities.Values.OfType<NormalEntity>().First(item => item.IsCollectable && item.Identifier == pair);
        game.Collect([third], pause: 0.5);
        Assert.False(IsWarning);
        game.CollectWithoutMerging(2);
        Assert.True(IsWarning);

        game.PlayAgain();
        // The new play is back at seven wells and the plus is shown at full size, so six items
        // warn again and a second prop can be spent: 3 - 2 = 1.
        Assert.Equal((false, Vector3.One), (IsWarning, Adder.BoxAdderPropsBtn.Button.Node.Parent!.LocalScale));
        game.CollectWithoutMerging(6);
        Assert.Equal((true, 7), (IsWarning, game.Game.CollectionSlot.Capacity));
        game.Tap("BoxAdder");
        game.Run(0.4);
        Assert.Equal((1, false, 8), (game.Shown.BoxAdder.Count.Value, game.CanTap("BoxAdder"), game.Game.CollectionSlot.Capacity));
    }

    [Fact]
    public void After_the_magic_tile_the_plus_spends_nothing()
    {
        using var game = WithExtraSlots(6);
        // Noted beforehand, because the plus cannot be tapped by name once the tile has opened the
        // well. The tap then goes to the bare place on the screen.
        var plus = Adder.BoxAdderPropsBtn.Button.Rect.OnScreen().Center;

        MagicTileSkills.BoxAdder.Discharge(game.Game!, 1);
        game.TapAt(plus);
        game.Run(1);

        Assert.False(game.CanTap("BoxAdder"));
        Assert.Equal((3, 3), (game.Player.QueryItemCount(ItemNames.BoxAdder), game.Shown.BoxAdder.Count.Value));
        Assert.DoesNotContain("tool_use", game.Events);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Level_five_gives_one_free_use_for_one_play(bool restartsFirst)
    {
        using var game = WithExtraSlots(5);
        Assert.False(game.CanTap("BoxAdder"));
        // The plus cannot be used at the start of level five. After about two seconds it is open
        // and marked as free.
        game.Run(2.1);
        Assert.Contains("Free", game.Texts);
        if (restartsFirst)
            game.PlayAgain();

        game.Tap("BoxAdder");

        // The free use belongs to the play in which it was given. After a restart the tap costs
        // one of the three props.
        var left = restartsFirst ? 2 : 3;
        Assert.Equal(
            (8, left, left),
            (game.Game!.CollectionSlot.Capacity, game.Player.QueryItemCount(ItemNames.BoxAdder), game.Shown.BoxAdder.Count.Value));
    }

    [Fact]
    public void A_plus_without_props_offers_one_which_flies_in_and_can_be_used()
    {
        using var game = Playthrough.InLevel(6, new() { Profile = player => player.AddItem(ItemNames.GoldCoins, 1000) });
        game.Tap("BoxAdder");
        game.Tap("Buy");
        // The shown count rises only when the bought prop has landed, so the two counts are
        // compared after that.
        game.RunUntil(() => game.Shown.BoxAdder.Count.Value > 0);
        Assert.Equal(game.Player.QueryItemCount(ItemNames.BoxAdder), game.Shown.BoxAdder.Count.Value);

        game.Tap("BoxAdder");
        Assert.Equal(8, game.Game!.CollectionSlot.Capacity);
    }
}
