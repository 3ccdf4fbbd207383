/*
 * Exercises the helpers a player can trigger or buy (finding a group, removing sets, shuffling,
 * reviving for gold, paid offers) by building each one directly and running it. The selection
 * tests use plain pieces whose letters serve as identifiers, so expected results can be read as
 * strings. Only the shuffle and the gold revive need the shared board: its host is stepped to let
 * time pass and watched values refresh. xUnit creates a new instance for each case, so each gets
 * its own board, and Dispose releases it.
 */
using R3;
using Vantrel.Game.Core;
using Vantrel.Game.Core.Channels;
using Vantrel.Game.Core.State;
using Vantrel.Game.Model;
using Vantrel.Game.Model.Entities;
using Vantrel.Game.Model.Functions;
using Vantrel.Game.Model.Inventory;
using Vantrel.Game.Model.Profile;
using Vantrel.Game.Session;

namespace Vantrel.Game.Tests.Model;

public sealed class PropTests : IDisposable
{
    private readonly Board _board = new();

    public void Dispose() => _board.Dispose();

    /// <summary>
    /// A char converts implicitly to the int identifier, and Text casts it back, so "AAB" makes two
    /// pieces of one kind and one of another.
    /// </summary>
    private static Piece[] Pieces(string kinds) => [.. kinds.Select(kind => new Piece(kind))];

    private static string Text(IEnumerable<IIdentifiable> pieces) => string.Concat(pieces.Select(piece => (char)piece.Identifier));

    [Theory]
    [InlineData("AAB", "CACCBB", "A", true)]
    [InlineData("AB", "BBAAA", "AA", true)]
    [InlineData("", "CACCC", "CCC", true)]
    [InlineData("", "", "", false)]
    [InlineData("ABCDEE", "AE", "E", true)]
    [InlineData("ABCDEF", "AA", "AA", false)]
    public void The_magnifier_completes_the_largest_group_if_the_bar_has_room(string bar, string board, string found, bool isUsable)
    {
        var room = new CollectionCondition<Piece>(new Latest<IReadOnlyCollection<Piece>>(Pieces(bar)), mergeRequire: 3);
        var hasPieces = new NotEmptyCondition<Piece>(() => Pieces(board));
        using var magnifier = new ConditionalFunction(new LinkedObservableCondition(hasPieces, room));

        Assert.Equal(isUsable, magnifier.CanExecute.Value);
        // The executor runs whatever the condition says. That is why the last row still finds AA
        // while a bar of six different pieces blocks the command, and why ABCDEE, equally long,
        // stays usable: one more E completes its set.
        Assert.Equal(found, Text(new FindExecutor<Piece>(() => []) { PriorityCollection = Pieces(bar) }.Execute(Pieces(board))));
    }

    [Fact]
    public void A_cached_find_is_used_once_even_when_it_is_empty()
    {
        var found = new List<string>();
        var executor = new CacheableFindExecutor<Piece>(new(() => Pieces("AAA")) { ExecuteAction = pieces => found.Add(Text(pieces)) });
        // An empty result has to count as cached. The first Execute reports it as "", and only the
        // second falls back to the supplier and gets AAA.
        executor.Cache([]);
        executor.Execute();
        executor.Execute();
        Assert.Equal(["", "AAA"], found);
    }

    /// <summary>
    /// The first row yields five sets: two of A, one of B and two of D. The pair of C makes none,
    /// and the third D set and E stay. In the second row only three sets come out although DDD is
    /// complete, so the limit of five does not promise five whole sets.
    /// </summary>
    [Theory]
    [InlineData("AAAAAABBBCCDDDDDDDDDEEE", "AAAAAABBBDDDDDD")]
    [InlineData("ABCABCABCABCDDD", "AAABBBCCC")]
    [InlineData("AABB", "")]
    public void The_magnet_takes_whole_sets_among_the_first_five(string board, string taken) =>
        Assert.Equal(taken, Text(RemovePairs.FilterRemovable(Pieces(board), 5, 3)));

    [Fact]
    public void The_shuffle_button_needs_an_item_mixes_the_pile_and_rests_for_two_seconds()
    {
        _board.Start(2).Host.Step(3);
        var owned = new Value<int>();
        var ends = 0;
        using var agitator = new Agitator(() => _board.InBox);
        using var button = new AsyncProps(new Value<bool>(true), [owned]);
        agitator.Subscribe(() => ends++);
        Assert.False(button.CanExecute.Value);
        button.Bind(agitator);
        // With none owned the press returns true, yet the agitator stays ready and has not run;
        // the single end counted below confirms it.
        Assert.True(button.Execute() && agitator.CanExecute.Value);

        owned.Value = 2;
        Vector3[] places = [.. _board.InBox.Select(item => item.Node.Position)];
        button.Execute();
        _board.Host.Step(0.3);
        Assert.True(_board.InBox.Average(item => item.Node.Position.Y) > 1.5, "The pile does not hop.");
        Assert.False(button.Execute());
        // Together with the 0.3 above this makes 2.1 seconds, just past the rest of two.
        _board.Host.Step(1.8);
        Assert.Equal((1, true), (ends, button.CanExecute.Value));
        // Height is zeroed so that only sideways movement counts, not the hop.
        var moved = _board.InBox.Zip(places, (item, place) => ((item.Node.Position - place) with { Y = 0 }).Length());
        Assert.True(moved.Average() > 1.2, "Most items lie where they lay.");
    }

    [Fact]
    public void The_gold_revive_follows_the_purse_and_is_paid_once()
    {
        var player = Director.Instance.Store.Player;
        player.ConsumeItem(ItemNames.GoldCoins, Store.WelcomeGold);
        var button = new ScriptableCommand();
        var revives = 0;
        var heard = 0;
        var gold = Frames.Watch(() => player.QueryItemCount(ItemNames.GoldCoins));
        using var revive = new GoldInterception(new IncreaseTime(() => revives++), button, gold, 100);
        button.Subscribe(() => heard++);
        Assert.False(button.Execute());

        player.AddItem(ItemNames.GoldCoins, 100);
        // The watched purse is read frame by frame, so a step must follow each change before the
        // button can reflect it.
        _board.Host.Step();
        Assert.True(button.CanExecute.Value);

        player.AddItem(ItemNames.GoldCoins, 150);
        _board.Host.Step();
        button.Execute();
        _board.Host.Step();
        // After the first payment 150 remain, enough for another 100, so this press fails because
        // the revive is used up and not for lack of gold.
        button.Execute();

        Assert.Equal((1, 1), (revives, heard));
        // A second storage object under the same key shows that the payment was saved: 100 + 150 -
        // 100 = 150.
        Assert.Equal(150, new JsonStorage<Player>("Storage_Player").Data.QueryItemCount(ItemNames.GoldCoins));
    }

    /// <summary>
    /// An override of 0 means the catalogue price, 90 for three. The override of 70 is the total
    /// for all three, since 70 gold is enough.
    /// </summary>
    [Theory]
    [InlineData(0, 89, false)]
    [InlineData(0, 90, true)]
    [InlineData(70, 70, true)]
    public void An_offer_is_enabled_while_the_player_can_pay(int overridePrice, int gold, bool isEnabled)
    {
        var shuffle = Database.Resolve<ItemData>().QueryItem(ItemNames.Agitator)!;
        Assert.Equal(isEnabled, new GoldPurchase(shuffle, new Value<int>(gold), 3, overridePrice).Execute());
    }

    [Fact]
    public void A_counted_command_numbers_its_runs_and_then_refuses()
    {
        using var bonus = new FrequencyInterception(2);
        using var runs = bonus.Runs.ToLiveList();
        Assert.Equal([true, true, false], [bonus.Execute(), bonus.Execute(), bonus.Execute()]);
        Assert.Equal([1, 2], runs);
    }

    private sealed record Piece(int Identifier) : IRemovable
    {
        public bool IsRemovable => true;

        public void OnRemove() { }
    }
}
