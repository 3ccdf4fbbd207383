/*
 * Checks the data tables that decide what a level contains, and the factory that turns them into
 * items. Some tests load the shipped level tables and verify rules between their rows, such as
 * enough time and only opened packs. Others register a small table and look at the borrowed row or
 * the error. The factory tests ask for as many kinds as exist, or one more, to show the order in
 * which packs are used. A registered table must be in the database before the board starts a
 * level.
 */
using Vantrel.Game.Core;
using Vantrel.Game.Model.Catalogue;
using Vantrel.Game.Model.Entities;
using Vantrel.Game.Model.Factories;
using Vantrel.Game.Model.Layers;
using Vantrel.Game.Model.Levels;
using Vantrel.Game.Model.Profile;

namespace Vantrel.Game.Tests.Model;

public sealed class TableTests : IDisposable
{
    private readonly Board _board = new();

    public void Dispose() => _board.Dispose();

    [Theory]
    [InlineData("Data/LevelDataRefactor", 22, 13)]
    [InlineData("Data/LevelDataRefactorB", 20, 12)]
    public void The_registered_table_decides_the_level_and_its_last_row_repeats(string address, int groups, int kinds)
    {
        var table = Assets.Require<LevelDataRefactor>(address);
        var last = table.MaxMainLevel;
        // The two rows expect different counts for the same level 20, so the loaded table must be
        // in place before the start. 22 groups of three give 66 items.
        Database.Register(table);

        _board.Start(20);

        Assert.Equal((3 * groups, kinds), (_board.InBox.Length, _board.Kinds.Length));
        // A level past the end gets the last row with only the id changed.
        Assert.Equal(table.QueryMainLevel(last) with { LevelId = last + 1 }, table.QueryMainLevel(last + 1));
        // Rows run without a gap from level 2, so level 1 has none here.
        Assert.Equal(Enumerable.Sequence(2, last, 1), table.LevelConfigRefactors.Select(row => row.LevelId));
        // Each kind needs at least one group of its own, so there can be no more kinds than
        // groups.
        Assert.All(table.LevelConfigRefactors, row => Assert.True(row.ModelCount <= row.PairCount));
    }

    /// <summary>Three seconds for a toy are nine for a set, on hard levels too. Below level 32 there is a little more.</summary>
    [Theory]
    [InlineData("Data/LevelDataRefactor", 0)]
    [InlineData("Data/LevelDataRefactorB", 0.6)]
    public void Each_level_lasts_long_enough_for_an_unhurried_player(string address, double lead)
    {
        Assert.All(Assets.Require<LevelDataRefactor>(address).LevelConfigRefactors, row =>
        {
            // The allowance falls from 10.5 seconds at level 10 by 0.07 per level: 9.8 at level
            // 20, 9.03 at level 31, and 9 from level 32 on. The lead is added after the clamp, so
            // it also raises the floor.
            var secondsPerSet = Math.Clamp(10.5m - 0.07m * (row.LevelId - 10), 9, 10.5m) + (decimal)lead;
            // Once magic tiles are unlocked, time for one more set is required.
            var needed = secondsPerSet * (row.PairCount + (row.LevelId >= UnlockLevels.MagicTiles ? 1 : 0));
            Assert.True(row.TimeLimit >= needed, $"Level {row.LevelId} needs {needed} s and has {row.TimeLimit}.");
        });
    }

    /// <summary>The last row has no list: the levels past the table mix all toys.</summary>
    [Theory]
    [InlineData("Data/LevelDataRefactor")]
    [InlineData("Data/LevelDataRefactorB")]
    public void Each_level_lists_enough_whole_packs_that_are_open_by_then(string address)
    {
        // Maps each pack to the level that opens it; ToDictionary throws if two rows name the same
        // pack.
        var unlocks = Database.Resolve<LevelData>().LevelConfigs.ToDictionary(row => row.UnpackId, row => row.LevelId);
        var catalogue = Database.Resolve<EntityData>();

        Assert.All(Assets.Require<LevelDataRefactor>(address).LevelConfigRefactors.SkipLast(1), row =>
        {
            var listed = row.PrioritizedModelIDList!;
            int[] packs = [.. catalogue.QueryIncludeTargetItemIds(listed).Select(kind => kind.PackId).Distinct()];
            // A pack that no level opens gets 0 and so counts as open from the start. The
            // comparison is strict: a pack opened by level 20 may be listed from level 21.
            Assert.All(packs, pack => Assert.True(unlocks.GetValueOrDefault(pack) < row.LevelId, $"Pack {pack} is still closed."));
            // Sorting both sides ignores the order but still catches a missing kind, a stray one
            // or a duplicate.
            Assert.Equal(packs.SelectMany(catalogue.QueryByPack).Select(kind => kind.ItemId).Order(), listed.Order());
            Assert.True(listed.Count >= row.ModelCount, $"{row.ModelCount} kinds are more than the list has.");
        });
    }

    [Fact]
    public void Both_level_tables_end_at_the_same_level() => Assert.Equal(
        Assets.Require<LevelDataRefactor>("Data/LevelDataRefactor").MaxMainLevel,
        Assets.Require<LevelDataRefactor>("Data/LevelDataRefactorB").MaxMainLevel);

    [Fact]
    public void A_level_without_a_row_takes_the_last_stored_one_below_it()
    {
        // The rows are out of order on purpose. Stopping at the first row above 4 would give row
        // 1, but row 3 is expected, with its 30 pairs and the id 4.
        var table = new LevelDataRefactor { LevelConfigRefactors = [Row(1), Row(5), Row(3)] };
        Assert.Equal(Row(3) with { LevelId = 4 }, table.QueryMainLevel(4));

        static LevelConfigRefactor Row(int id) => new(id, PairCount: 10 * id, 1, 60, -1, null);
    }

    [Fact]
    public void A_level_without_any_kind_is_an_error_that_names_it()
    {
        Database.Register(new LevelDataRefactor { LevelConfigRefactors = [new(2, 5, ModelCount: 0, 60, 1, null)] });
        // Level 77 borrows the row of level 2, and the message must name the level asked for, not
        // the row's.
        Assert.Contains("level 77", Assert.Throws<InvalidOperationException>(() => _board.Start(77)).Message);
    }

    [Fact]
    public void Further_groups_never_repeat_a_kind_and_use_up_the_open_packs_first()
    {
        var factory = new EntityFactory(10);
        var kinds = Database.Resolve<EntityData>().Count;

        // The second call asks for more kinds than the first left unused. It returns only the
        // rest, so both together give each kind once.
        Entity[] made = [.. factory.Create(_board.Container, kinds / 2, 1), .. factory.Create(_board.Container, kinds, 1)];
        NormalEntity[] items = [.. made.Cast<NormalEntity>()];

        Assert.Equal((kinds, kinds), (items.Length, items.ByKind().Count()));
        Assert.All(items.Take(24), item => Assert.InRange(item.Identifier, 101, 308));
    }

    [Fact]
    public void A_debug_level_takes_its_pack_first_and_then_its_categories()
    {
        var catalogue = Database.Resolve<EntityData>();
        int[] pack = [.. catalogue.QueryByPack(2).Select(kind => kind.ItemId)];
        // Except drops kinds already in the pack and also duplicates, leaving each kind once for
        // the count below.
        int[] categories = [.. catalogue.QueryByCategory(5).Concat(catalogue.QueryByCategory(6)).Select(kind => kind.ItemId).Except(pack)];
        var oneMoreThanAll = pack.Length + categories.Length + 1;

        var loading = new EntityFactory(packId: 2, 5, 6).CreateAsync(_board.Container, oneMoreThanAll, 1, CancellationToken.None);
        int[] made = [.. _board.Finish(loading).Cast<NormalEntity>().Select(item => item.Identifier)];

        Assert.Equal(pack.Order(), made[..pack.Length].Order());
        Assert.Equal(categories.Order(), made[pack.Length..^1].Order());
        // With one item more than there are kinds, the factory begins again at the front, so the
        // last equals the first.
        Assert.Equal(made[0], made[^1]);
    }

    [Fact]
    public void Every_layer_unlocks_a_pack_each_tenth_level()
    {
        var data = Database.Resolve<LevelData>();
        // A blank or unknown layer falls back to the default table, and asking for the unknown one
        // twice must end the same way.
        foreach (var layer in new[] { " ", LevelLayer.High, "unknown", "unknown" })
        {
            data.ChooseLevelLayer(layer);
            Assert.Equal(layer == LevelLayer.High ? layer : LevelLayer.Default, data.CurrentLevelTable.TableName);
            Assert.Equal((5, false), (data.QueryMainLevel(20).Config.UnpackId, data.QueryMainLevel(21).Found));
        }

        // The search for the next unlock includes the level itself, so 20 gives 20. The search
        // backwards leaves it out and gives 10.
        Assert.Equal((20, true), data.QueryNextUnpackLevel(20));
        Assert.Equal((10, true), data.QueryPreviousUnpackLevel(20));
        Assert.Equal((0, false), data.QueryNextUnpackLevel(1000));
        var last = data.MaxMainLevel;
        Assert.Equal((0, 150), (data.QueryLevelGenerationSource(last).Number, data.QueryLevelGenerationSource(last + 5).Number));
        Assert.Contains(data.RandomLevel(), data.LevelConfigs);
        Assert.Equal((true, false), (data.QueryLevelFilter(LevelLayer.High).Valid, data.QueryLevelFilter(LevelLayer.Top).Valid));
        Assert.False(data.IsLayerCheckLevel(20));
        data.EnableLevelLayer();
        data.ChooseVariant();
        // Level 20 becomes a check level only after the two calls above.
        Assert.True(data.IsLayerCheckLevel(20));
    }

    [Fact]
    public void The_records_that_play_never_reaches_are_readable()
    {
        Assert.Equal(new StarChestUnlock(1, true), Assert.Single(Database.Resolve<StarChestLevelData>().StarChestUnlocks));
        Assert.Equal("high", Json.Read<DynamicDifficultyGroup>("""{"name":"high"}""").Name);
    }
}
