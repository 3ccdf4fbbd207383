/*
 * Plays levels with each kind of magic tile on a Board and checks what the tile does to items,
 * time, bar and combo. A test usually starts a level, taps the three tile items and compares
 * counts; several then retry, because an effect must not leak into the next attempt. The board's
 * host supplies the time, so the seconds pass only when a test steps it.
 */
using Vantrel.Game.Model.Entities;
using Vantrel.Game.Model.MagicTiles;
using Vantrel.Game.Model.Messages;
using Vantrel.Game.Session;

namespace Vantrel.Game.Tests.Model;

public sealed class MagicTileTests : IDisposable
{
    private readonly Board _board = new();

    public void Dispose() => _board.Dispose();

    [Theory]
    [InlineData(7, MagicNames.Lightning, 36, 132)]
    [InlineData(13, MagicNames.Wind, 42, 162)]
    [InlineData(13, MagicTileConfig.NullTileName, 42, 155)]
    public void A_tile_changes_items_and_time_also_after_a_retry(int level, string tile, int items, int seconds)
    {
        _board.Start(level, tile);
        Assert.Equal((items, seconds), (_board.InBox.Length, _board.Seconds));

        // A set is taken and three seconds pass, so that items and time both differ from the start
        // before the retry has to restore them.
        _board.TapSet();
        _board.Host.Step(3);
        _board.Retry();
        Assert.Equal((items, seconds), (_board.InBox.Length, _board.Seconds));
    }

    [Theory]
    [InlineData(MagicNames.Lightning, 2)]
    [InlineData(MagicNames.Fire, 4)]
    [InlineData(MagicNames.Wind, 1)]
    public void Lightning_and_fire_take_further_sets_off_the_board(string tile, int sets)
    {
        var before = _board.Start(7, tile).InBox.Length;
        _board.TapTile();
        // The three tile items are themselves a set. Lightning takes one more, so 2 sets and 6
        // items are gone; fire takes three more, so 4 sets and 12 items; wind takes none.
        Assert.Equal((sets, before - 3 * sets), (_board.Game.MatchNum, _board.InBox.Length));
    }

    [Fact]
    public void Frost_holds_the_countdown_for_ten_seconds()
    {
        var before = _board.Start(9, MagicNames.FrozenTime).Seconds;
        _board.TapTile();
        // Ten of the 12.5 seconds are frozen, and the other 2.5 take two whole seconds off.
        _board.Host.Step(12.5);
        Assert.Equal(before - 2, _board.Seconds);
    }

    [Fact]
    public void A_retry_during_the_frost_thaws_the_countdown_and_the_combo()
    {
        var before = _board.Start(9, MagicNames.FrozenTime).Seconds;
        _board.TapTile();
        // Set by hand, so that the retry has both flags to clear whatever the tile itself has
        // done.
        _board.Combo.IsFrozen = _board.Combo.IsPaused = true;

        _board.Retry();
        _board.TapSet();
        _board.Host.Step(10.5);

        // All 10 whole seconds count, so no frost is left over, and the set that was tapped starts
        // the combo at 1.
        Assert.Equal((before - 10, 1), (_board.Seconds, _board.Combo.ComboCount.Value));
    }

    [Fact]
    public void The_extra_place_lasts_until_a_retry()
    {
        _board.Start(11, MagicNames.BoxAdder).TapTile();
        // Seven items without a match normally end the game. After the tile there is room for one
        // more, so it goes on; after the retry the same seven lose it.
        _board.FillBar();
        Assert.False(_board.Game.IsFailed);

        _board.Retry();
        _board.FillBar();
        Assert.True(_board.Game.IsFailed);
    }

    [Fact]
    public void The_broom_names_the_items_it_swept_from_left_to_right()
    {
        // One item from each of three kinds, so nothing merges and all three are still in the bar
        // when the broom comes.
        NormalEntity[] waiting = [.. _board.Start(12, MagicNames.BoxCleaner).Kinds.TakeLast(3).Select(kind => kind[0])];
        _board.Tap(waiting);
        _board.TapTile();
        Assert.Equal(waiting, _board.Heard.OfType<BoxCleanerMessage>().Single().CleanedEntities);
        Assert.Equal(0, _board.Bar.CollectedCount);
    }

    [Theory]
    [InlineData(3, 34)]
    [InlineData(5, 40)]
    [InlineData(21, 60)]
    public void A_winning_streak_adds_groups_up_to_sixty_and_a_retry_drops_them(int streak, int groups)
    {
        // The streak is built up before Start, since the groups are set when the level is created.
        // Three wins leave this level at its 34 groups, five make 40, and at 21 the limit of 60
        // holds.
        for (var win = 0; win < streak; win++)
            Director.Instance.Store.Player.AddWizardHatLevel();

        Assert.Equal(3 * groups, _board.Start(50, MagicNames.Lightning).InBox.Length);
        _board.Retry();
        // The nodes are counted as well as the items, so a group that is dropped but left in the
        // container would show.
        Assert.Equal((3 * 34, 3 * 34), (_board.InBox.Length, _board.Container.ChildCount));
    }

    [Fact]
    public void A_second_reset_before_the_start_leaves_no_item_hidden()
    {
        // This reset is followed at once by the one inside Retry, with no start between them.
        _board.Start(7, MagicNames.Lightning).Game.Reset();
        _board.Retry();
        Assert.All(_board.InBox, item => Assert.True(item.Node.ActiveInHierarchy));
    }

    [Fact]
    public void A_tile_drawn_for_a_retry_is_never_taken_out_as_a_normal_group()
    {
        _board.Start(2, MagicNames.FrozenTime);
        // Sibling indexes 0 to 2 give 0, 3 to 5 give 1 and so on, so the names follow kind and
        // group instead of the order that creation gave them.
        foreach (var (node, entity) in _board.Game.Entities)
            node.Name = $"z{((NormalEntity)entity).Identifier}{node.SiblingIndex / 3}";

        _board.Tiles.SetMagicNames(MagicNames.Wind);
        _board.Retry();

        // Level 2 has 15 items. The new tile must account for exactly 3 of them, which leaves 12
        // normal ones.
        Assert.Equal((3, 15), (_board.InBox.OfType<MagicEntity>().Count(), _board.InBox.Length));
    }
}
