/*
 * Tests the rules that hold in group B of two experiments, and the conversion of stars from old
 * installations. InGroupB starts the whole game at home and forces the group before any level is
 * built, then hands back a Board on that game's host. The theme tests register their own row for
 * level 2, which has to happen before Start reads it. The conversion test works on saved JSON and
 * needs no board.
 */
using Vantrel.Framework.Experiments;
using Vantrel.Game.Core;
using Vantrel.Game.Model.Catalogue;
using Vantrel.Game.Model.Entities;
using Vantrel.Game.Model.Levels;
using Vantrel.Game.Model.MagicTiles;
using Vantrel.Game.Model.Messages;
using Vantrel.Game.Model.Modes;
using Vantrel.Game.Model.Profile;
using Vantrel.Game.Session;
using Vantrel.Playtest;

namespace Vantrel.Game.Tests.Model;

public sealed class ExperimentTests
{
    private static Board InGroupB(string experiment)
    {
        var board = new Board(wholeGame: Playthrough.AtHome());
        ExperimentClient.SwitchExperimentIntoGroupForce(experiment, ExperimentGroup.B, serialized: false);
        return board;
    }

    [Fact]
    public void In_the_streak_experiment_levels_have_no_tile_and_a_single_ball_of_the_hat_fires_its_skill()
    {
        using var board = InGroupB("winStreak_exp_11");
        // The Fire tile is asked for, yet no magic item may appear in the box.
        Assert.Empty(board.Start(8, MagicNames.Fire).InBox.OfType<MagicEntity>());
        // The balls are made by hand, as the level brings none, and added to the running game.
        MagicEntity[] balls = [Ball(MagicNames.BoxAdder), Ball(MagicNames.Lightning)];
        ((MagicTilesGame)board.Game).AddMagicEntities(balls);

        board.Tap(balls);

        // One ball of each is enough, where a tile needs three. The box adder's ball keeps its
        // place in the bar, while the lightning ball leaves it and strikes one set of three.
        Assert.Equal([balls[0]], board.Bar.CreateSnapshot());
        Assert.Equal(3, board.Heard.OfType<LightingMessage>().Single().Targets.Length);

        MagicEntity Ball(string name) =>
            new(StableHash.Of(name), Assets.Instantiate("MagicItems/" + name, board.Container)) { MagicName = name };
    }

    /// <summary>
    /// The level wants 13 kinds. With 16 listed, all 13 come from the list; with 8 listed, those 8
    /// are used and 5 others fill the gap.
    /// </summary>
    [Theory]
    [InlineData(16, 13, 0)]
    [InlineData(8, 8, 5)]
    public void In_the_theme_experiment_a_level_uses_its_preferred_kinds_and_fills_up_with_others(
        int listed, int preferredKinds, int otherKinds)
    {
        using var board = InGroupB("levelTheme_exp_18");
        List<int> preferred = [.. Database.Resolve<EntityData>().EntityReferences.Take(listed).Select(kind => kind.ItemId)];
        Database.Register(new LevelDataRefactor { LevelConfigRefactors = [new(2, PairCount: 13, ModelCount: 13, 90, 1, preferred)] });

        var kinds = board.Start(2).Kinds.ToLookup(kind => preferred.Contains(kind[0].Identifier));

        Assert.Equal((preferredKinds, otherKinds), (kinds[true].Count(), kinds[false].Count()));
    }

    [Fact]
    public void A_winning_streak_fills_a_level_with_its_preferred_kinds_and_none_comes_more_than_three_times()
    {
        using var board = InGroupB("levelTheme_exp_18");
        List<int> preferred = [.. Database.Resolve<EntityData>().EntityReferences.Take(16).Select(kind => kind.ItemId)];
        // Twelve kinds are asked for and 16 are preferred. After six wins all 16 must appear, each
        // with one to three groups, which gives the 3 to 9 items checked below.
        Database.Register(new LevelDataRefactor { LevelConfigRefactors = [new(2, PairCount: 28, ModelCount: 12, 90, 1, preferred)] });
        for (var win = 0; win < 6; win++)
            Director.Instance.Store.Player.AddWizardHatLevel();

        var kinds = board.Start(2, MagicNames.Lightning).Kinds.Where(kind => kind[0] is not MagicEntity).ToArray();

        Assert.Equal(preferred.Order(), kinds.Select(kind => kind[0].Identifier).Order());
        Assert.All(kinds, kind => Assert.InRange(kind.Length, 3, 9));
    }

    [Theory]
    [InlineData(40, 10, 500)]
    [InlineData(40, 45, 750)]
    [InlineData(48, 10, 50)]
    public void Only_the_stars_of_an_old_installation_are_converted_and_only_once(int firstVersion, int lastChestLevel, int stars)
    {
        // The platform's version code has to be installed in Prepare, before the game starts and
        // the profile is read.
        using var game = Playthrough.AtHome(options: new()
        {
            Prepare = () => Devices.Install<IPlatform>(new HeadlessPlatform { VersionCode = firstVersion }),
        });

        // Reading converts 50 stars to 500 when the last chest was at level 10 and to 750 when it
        // was at 45. With first version 48 they stay at 50.
        var loaded = Json.Read<Player>($$"""
            {"mainGameLevel":50,"starChestProgress":{"totalValue":50},"lastStarChestLevel":{{lastChestLevel}}}
            """)!;
        // The written profile has to carry the mark of its conversion, or a second read would
        // multiply the stars again.
        var reloaded = Json.Read<Player>(Json.Write(loaded))!;

        Assert.Equal((stars, stars), (loaded.StarChestProgress.TotalValue, reloaded.StarChestProgress.TotalValue));
    }
}
