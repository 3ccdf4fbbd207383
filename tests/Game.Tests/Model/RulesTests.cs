/*
 * Pins the rules of a level by playing it on the board: merging, stars, the combo window, the time
 * limit, losing, reviving and the life cycle of a game. Each test starts or prepares a level, taps
 * items and steps the host by exact amounts of time. It then compares the messages heard and the
 * counters with worked numbers. Steps just short of a limit are followed by short ones past it, so
 * the order and size of the steps are part of each test.
 */
using Vantrel.Game.Model.Entities;
using Vantrel.Game.Model.Levels;
using Vantrel.Game.Model.MagicTiles;
using Vantrel.Game.Model.Messages;
using Vantrel.Game.Model.Modes;

namespace Vantrel.Game.Tests.Model;

public sealed class RulesTests : IDisposable
{
    private readonly Board _board = new();

    public void Dispose() => _board.Dispose();

    [Fact]
    public void The_second_level_is_won_set_by_set_and_five_merges_in_a_row_give_fifteen_stars()
    {
        _board.Start(2);
        Assert.Equal((15, 3, 90), (_board.InBox.Length, _board.Kinds.Length, _board.Seconds));
        // Exactly one of the three kinds has an identifier from 100 to 199.
        Assert.Single(_board.Kinds, kind => kind[0].Identifier / 100 == 1);

        for (var set = 0; set < 5; set++)
            _board.TapSet();

        Assert.Single(_board.Heard.OfType<Victory>());
        // The winning tap announces Victory before its own Insert, so a listener to Victory runs
        // while that Insert is still to come.
        Assert.Equal(
            [typeof(Click), typeof(InsertForTrack), typeof(Victory), typeof(Insert)],
            _board.Heard.TakeLast(4).Select(message => message.GetType()));
        // Each merge pays the combo count it meets: 1 + 2 + 3 + 4 + 5 = 15.
        Assert.Equal((15, 5), (_board.Stars, _board.Game.MatchNum));
        _board.Host.Step(30);
        // Thirty seconds later the clock still shows 90 and the combo 6, one more than the five
        // merges because it starts at 1. Victory stops both.
        Assert.Equal((90, 6), (_board.Seconds, _board.Combo.ComboCount.Value));
        Assert.DoesNotContain(_board.Game.Entities.Keys, node => node.ActiveSelf);
    }

    [Fact]
    public void Equal_items_stand_side_by_side_and_a_seventh_that_completes_a_set_saves_the_play()
    {
        var kinds = _board.Start(5).Kinds;
        var (a, b, c) = (kinds[0], kinds[1], kinds[2]);

        // The taps come as a, b, c, a, c, b, but the bar keeps equal items together and orders the
        // kinds by first arrival.
        _board.Tap(a[0], b[0], c[0], a[1], c[1], b[1]);
        Assert.Equal([a[0], a[1], b[0], b[1], c[0], c[1]], _board.Bar.CreateSnapshot());
        _board.Tap(b[2]);

        Assert.Equal([a[0], a[1], c[0], c[1]], _board.Bar.CreateSnapshot());
        // The message carries the bar as it was before the merge, with all seven items, while the
        // maximum below stays at 6 because a completing seventh is not counted.
        Assert.Equal(7, _board.Heard.OfType<Insert>().Last().Snapshot.Count);
        Assert.Equal((false, 6), (_board.Game.IsFailed, _board.Bar.MaxCollectedCount));
    }

    [Fact]
    public void A_full_bar_loses_once_and_the_revive_throws_all_seven_back_into_the_box()
    {
        _board.Start(5).TapSet();
        _board.FillBar();
        _board.Tap(_board.InBox[0]);
        // Neither the extra tap nor the time running on may announce a second loss.
        _board.Host.Step(100);
        Assert.Equal(GameOverForm.OutOfBox, Assert.Single(_board.Heard.OfType<GameOver>()).GameOverForm);
        Assert.Equal(1, _board.Combo.ComboCount.Value);

        _board.Revive();
        _board.Host.Step(3);

        // The three items merged at the start stay gone; the other 27 are all in the box again.
        Assert.Equal((0, 27), (_board.Bar.CollectedCount, _board.InBox.Length));
        var box = new Bounds(new(-4.1f, 0, -4.55f), new(4.1f, 2.5f, 4.55f));
        Assert.All(_board.InBox, item => Assert.True(box.Contains(item.Node.Position)));
        _board.PlayToVictory();
    }

    [Fact]
    public void Time_runs_out_after_ninety_seconds_of_play_and_the_revive_gives_sixty()
    {
        _board.Start(2).Host.Step(40);
        _board.Game.IsPaused = true;
        _board.Tap(_board.InBox[0]);
        _board.Host.Step(100);
        _board.Game.IsPaused = false;
        // Play time is 40 + 49.9 = 89.9 seconds, as the 100 spent paused do not count. Nothing has
        // been heard, so the tap during the pause was ignored as well.
        _board.Host.Step(49.9);
        Assert.Empty(_board.Heard);

        _board.Host.Step(5);
        Assert.Equal(GameOverForm.TimeOut, Assert.Single(_board.Heard.OfType<GameOver>()).GameOverForm);
        _board.Revive();
        Assert.Equal(60, _board.Seconds);
        _board.Host.Step(60);
        // The list was not cleared after the revive, so it holds both losses.
        Assert.Equal(2, _board.Heard.OfType<GameOver>().Count());
    }

    [Fact]
    public void The_combo_window_shrinks_with_each_merge_and_stands_during_a_pause()
    {
        _board.Start(5).TapSet();
        _board.Host.Step(9.9);
        _board.TapSet();
        _board.Game.IsPaused = true;
        _board.Host.Step(20);
        _board.Game.IsPaused = false;
        // The first window outlasts 9.9 seconds. The second still stands at 9.4 and is gone at
        // 9.6, and the 20 paused seconds use up none of it.
        _board.Host.Step(9.4);
        Assert.Equal(3, _board.Combo.ComboCount.Value);

        _board.Host.Step(0.2);
        _board.TapSet();
        // The lapse drops the combo to 1, so the third merge pays one star again, while the
        // maximum keeps the 3 reached before.
        Assert.Equal((1 + 2 + 1, 3), (_board.Stars, _board.Combo.MaxComboCount));
    }

    [Fact]
    public void The_combo_window_never_shrinks_below_one_and_a_half_seconds()
    {
        _board.Start(50);
        for (var set = 0; set < 25; set++)
            _board.TapSet();

        // After 25 merges the window holds at 1.4 seconds and has closed at 1.6.
        _board.Host.Step(1.4);
        Assert.Equal(26, _board.Combo.ComboCount.Value);
        _board.Host.Step(0.2);
        Assert.Equal(1, _board.Combo.ComboCount.Value);
    }

    [Fact]
    public void A_game_is_created_and_started_once_and_takes_no_tap_before_its_start()
    {
        var game = _board.Prepare(2);
        var creation = game.CreatAsync(CancellationToken.None);
        // The first creation is still pending here, so a second call is refused even before the
        // first has finished.
        Assert.Throws<InvalidOperationException>(() => _board.Finish(game.CreatAsync(CancellationToken.None)));
        Assert.Equal(15, _board.Finish(creation));
        _board.Tap(_board.InBox[0]);
        Assert.Empty(_board.Heard);

        game.Start();
        Assert.Throws<InvalidOperationException>(game.Start);
        _board.DisposeGame();
        Assert.Throws<ObjectDisposedException>(game.Reset);
    }

    /// <summary>
    /// The rows combine leaving at once or after one frame, with or without a tile, through
    /// disposal alone or through the token first.
    /// </summary>
    [Theory]
    [InlineData(null, 0, true)]
    [InlineData(null, 0, false)]
    [InlineData(MagicNames.Fire, 0, true)]
    [InlineData(MagicNames.Fire, 1, true)]
    [InlineData(MagicNames.Fire, 1, false)]
    public void Leaving_while_the_items_load_ends_as_cancelled_and_leaves_nothing_behind(string? tile, int frames, bool byDisposal)
    {
        using var leaving = new CancellationTokenSource();
        var creation = _board.Prepare(8, tile).CreatAsync(leaving.Token);
        for (var frame = 0; frame < frames; frame++)
            _board.Host.Step();

        if (!byDisposal)
            leaving.Cancel();
        _board.DisposeGame();
        // A late load gets a second to finish, so anything it still added to the container would
        // be seen.
        _board.Host.Step(1);

        Assert.True(creation.IsCanceled);
        Assert.Empty(_board.Container.Children);
    }

    [Fact]
    public void An_item_collected_on_its_way_back_stays_in_the_bar()
    {
        var item = _board.Start(2).InBox[0];
        _board.Tap(item);
        _board.Revive();
        _board.Host.Step(0.2);

        // The item is collected 0.2 seconds after the revive sent it back. The flight must be
        // dropped, or it would later pull the item out of its slot and switch its collisions on
        // again.
        _board.Game.Collect(item);
        _board.Host.Step(1);

        Assert.Equal(Vector3.Zero, item.Node.LocalPosition);
        Assert.False(item.Node.Require<Body>().Collisions);
    }

    [Fact]
    public void Strays_are_brought_back_into_the_box_but_the_bar_is_left_alone()
    {
        var items = _board.Start(2).InBox;
        _board.Tap(items[0]);
        _board.Host.Step(2);
        items[1].Node.Position = new Vector3(30, 1, 2);
        items[2].Node.Position = new Vector3(1, -7, 2);
        // The positions are copied now; a lazy query would read them after Confine and find no
        // difference.
        var before = items.Select(item => item.Node.Position).ToArray();

        new PlayBox(-4.9f, 4.9f, -5.35f, 5.35f, Floor: -0.8f).Confine(items);

        Assert.Equal([items[1], items[2]], items.Where((item, index) => item.Node.Position != before[index]));
        Assert.InRange(items[1].Node.Position.X, -4.9f, 4.9f);
        // An item below the floor keeps its X and Z and is set to height 0, not to the floor at
        // -0.8.
        Assert.Equal(0, Vector3.Distance(new Vector3(1, 0, 2), items[2].Node.Position), tolerance: 0.001);
    }

    [Fact]
    public void The_tutorial_takes_its_items_from_a_template_and_a_retry_puts_them_back()
    {
        Assets.RegisterTemplate("Guide", root =>
        {
            for (var i = 0; i < 6; i++)
                Board.Cube(new Node(i % 2 == 0 ? "Apple" : "Banana", root) { LocalPosition = new Vector3(i - 3, 0, 0) });
        });
        using var game = new GuideGame(LevelFactory.CreateMainLevel(1), _board.Stage, _board.Container, "Guide");
        // The board's helpers act on its current game, so the guide game has to be put there
        // before tapping or retrying.
        _board.Game = game;
        Assert.Equal(6, _board.Finish(game.CreatAsync(CancellationToken.None)));
        var layout = _board.InBox.Select(item => item.Node.Position).ToArray();
        game.Start();
        _board.TapSet();
        _board.Host.Step(0.1);

        _board.Retry();

        Assert.Equal(layout, _board.InBox.Where(item => item.Node.ActiveInHierarchy).Select(item => item.Node.Position));
        Assert.Equal(0, _board.Stars);
        _board.PlayToVictory();
    }
}
