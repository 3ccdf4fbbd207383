/*
 * Fills the box with items, stirs it and checks that the physics leaves each item inside the tray.
 * Shuffle and AssertAllLieInTheTray serve both tests, one with the fullest pile and a revive, the
 * other with a restart after matches.
 */
using Vantrel.Framework.Experiments;
using Vantrel.Game.Core;
using Vantrel.Game.Core.State;
using Vantrel.Game.Model.Functions;
using Vantrel.Game.Model.Levels;
using Vantrel.Playtest;

namespace Vantrel.Play.Tests.Presentation;

public sealed class PlayBoxTests
{
    [Theory]
    [InlineData(1.1f)]
    [InlineData(1.3f)]
    public void The_fullest_pile_stays_in_the_tray_through_shuffles_and_a_revive(float scale)
    {
        // The gold pays for the revive further down.
        using var game = Playthrough.AtHome(6, new() { Profile = player => player.AddItem(ItemNames.GoldCoins, 500) });
        var group = scale > 1.2f ? ExperimentGroup.C : ExperimentGroup.A;
        // Group C gives the scale 1.3 and group A 1.1. Group and level data are both set at home,
        // because the level reads them on entry.
        ExperimentClient.SwitchExperimentIntoGroupForce("modelEnlarge_exp_15", group, serialized: false);
        // Passes as level 6, with 60 sets of three, which makes 180 items.
        var fullest = LevelFactory.QueryRefactorLevelConfig(480) with { LevelId = 6, PairCount = 60 };
        Database.Register(new LevelDataRefactor { LevelConfigRefactors = [fullest] });
        game.EnterLevel();
        var items = game.Game!.Entities.Values.ToArray();
        Assert.Equal((180, scale), (items.Length, items[0].Node.LocalScale.X));

        Shuffle(game, times: 3);
        // Seven unmatched items fill the bar and bring up the revive.
        game.CollectWithoutMerging(7);
        game.Tap("ReviveForGold");
        game.Run(3);

        AssertAllLieInTheTray(game);
        var checks = game.LogLines.Where(line => line.StartsWith("LimitedCount")).ToArray();
        // Needed because Assert.All passes on an empty list.
        Assert.NotEmpty(checks);
        Assert.All(checks, line => Assert.StartsWith("LimitedCount = 0,", line));
    }

    private static void Shuffle(Playthrough game, int times)
    {
        using var shuffle = new Agitator(() => [.. game.Game!.Entities.Values]);
        for (var round = 0; round < times; round++)
        {
            // The next shuffle may start only once the booster can be used again.
            shuffle.Execute();
            game.RunUntil(() => shuffle.CanExecute.Value);
        }
    }

    private static void AssertAllLieInTheTray(Playthrough game)
    {
        var tray = new Bounds(new(-4.1f, 0, -0.95f), new(4.1f, 7, 8.15f));
        Assert.All(game.Game!.Entities.Keys, item => Assert.True(tray.Contains(item.Position), $"{item.Name} lies at {item.Position}."));
    }

    [Fact]
    public void Items_that_were_matched_before_many_shuffles_fall_with_the_others_when_the_level_begins_again()
    {
        using var game = Playthrough.InLevel(40);
        for (var set = 0; set < 12; set++)
            game.Collect(game.Sets[0]);
        Shuffle(game, times: 6);

        game.PlayAgain();

        AssertAllLieInTheTray(game);
    }
}
