/*
 * Plays one level with seeded rough input while boosters and skills run, and checks at intervals
 * that the items have ended where they belong. Before each check the play gets time to settle;
 * then the items are divided into bar and box, and their place, layer, physics and scale are
 * compared with fixed values. Both groups are also checked together, to find items that belong to
 * neither and sets that are no longer whole.
 */
using Vantrel.Framework.Experiments;
using Vantrel.Game.Core.State;
using Vantrel.Game.Lives;
using Vantrel.Game.Model.Entities;
using Vantrel.Game.Model.Profile;
using Vantrel.Game.Model.Rules;
using Vantrel.Play.Tests.Levels;
using Vantrel.Playtest;

namespace Vantrel.Play.Tests.Boosters;

public sealed class RoughPlayTests
{
    private const int Level = 33;
    private const int Deeds = 70;
    private const int DeedsBetweenChecks = 14;

    [Theory]
    [InlineData(4, ExperimentGroup.A)]
    [InlineData(7, ExperimentGroup.B)]
    public void Whatever_is_done_amid_the_effects_every_item_ends_in_its_place(int seed, ExperimentGroup hatGroup)
    {
        // Game and rascal share the seed, so that a failing run can be repeated.
        using var game = Playthrough.AtHome(Level, new PlaytestOptions { Seed = seed, Profile = Endow }.WithAllBoosters(Level));
        ExperimentClient.SwitchExperimentIntoGroupForce("winStreak_exp_11", hatGroup, serialized: false);
        PowerManager.Instance.AddUnlimitedDuration(3600);
        game.EnterLevel();
        var rascal = new Rascal(game, seed);

        for (var deed = 1; deed <= Deeds && !game.Game!.IsVictory; deed++)
        {
            rascal.Act();
            // The deed itself may have won the level, so victory is asked again before the check.
            // Seventy deeds give at most five checks.
            if (deed % DeedsBetweenChecks == 0 && !game.Game.IsVictory)
                AssertAllIsInPlace(game, rascal);
        }
    }

    private static void Endow(Player player)
    {
        player.AddItem(ItemNames.GoldCoins, 9000);
        foreach (var prop in ReactStore.Props.Names)
            player.AddItem(prop, 50);
    }

    private static void AssertAllIsInPlace(Playthrough game, Rascal rascal)
    {
        // Lets running effects end. A lost play is revived before the items are read.
        game.Run(6);
        rascal.ReviveIfLost();

        // A tap beside the tray takes the hint back.
        game.TapWorld(new(4.4f, 0, 4));
        game.Run(1.5);

        var play = game.Game!;
        var bar = play.CollectionSlot.CreateSnapshot().Cast<NormalEntity>().ToArray();
        var box = play.Collectables().Cast<NormalEntity>().ToArray();
        Assert.All(box, AssertLiesInTheBox);
        Assert.All(bar, (item, well) => AssertSitsInTheBar(item, well));
        Assert.Empty(game.Ghosts);
        // Matchable items must be in the box or in the bar.
        Assert.Empty(play.Entities.Values.OfType<NormalEntity>().Where(item => item.IsMatchable).Except(box).Except(bar));
        // Ordinary items leave play in threes, so two in the bar need one, four or more in the box
        // to match.
        Assert.All(box.Concat(bar).Where(item => item is not MagicEntity).ByKind(), kind => Assert.Equal(0, kind.Count() % 3));
    }

    private static void AssertLiesInTheBox(NormalEntity item)
    {
        var node = item.Node;
        var body = item.Node.Require<Body>();
        Assert.True(new Bounds(new(-4.1f, 0, -0.95f), new(4.1f, 7, 8.15f)).Contains(node.Position), $"It lies at {node.Position}.");
        Assert.Equal((true, Layer.Default, 1u), (node.ActiveInHierarchy, node.Layer, node.Require<MeshRenderer>().RenderMask));
        Assert.Equal((false, true, true), (body.Kinematic, body.Gravity, body.Collisions));
        Assert.Equal(ModelOptimizationData.GetModelScale(), node.LocalScale.X, 0.01);
    }

    private static void AssertSitsInTheBar(NormalEntity item, int well)
    {
        var node = item.Node;
        Assert.Equal((true, Layer.Default, true), (node.ActiveInHierarchy, node.Layer, node.Require<Body>().Kinematic));
        // The wells are 1.058 apart: well 0 is at -3.704 and well 3 at -0.53.
        Assert.Equal(-3.704 + 1.058 * well, node.Parent!.Position.X, 0.02);
        Assert.InRange(Vector3.Distance(item.CenterOffset, node.LocalPosition), 0, 0.01);
        Assert.Equal(item.CollectScale.X, node.LocalScale.X, 0.01);
    }
}
