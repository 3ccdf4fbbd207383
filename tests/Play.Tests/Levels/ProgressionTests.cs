/*
 * Checks what a player earns by progressing: the gold of a chest, the prize of the race, and the
 * layer that selects the table of levels. The first two tests win a real level and compare the
 * player, the save and the sent events. The two about layers start without a scene and call the
 * logic directly, which isolates the rule from play. Director, Database and Exp16DataTool are
 * reached statically, so each test creates its playthrough before it touches them.
 */
using Vantrel.Game.Core;
using Vantrel.Game.Core.Channels;
using Vantrel.Game.Core.State;
using Vantrel.Game.Logic.Difficulty;
using Vantrel.Game.Logic.Results;
using Vantrel.Game.Model.Layers;
using Vantrel.Game.Model.Profile;
using Vantrel.Game.Model.Rules;
using Vantrel.Game.Session;
using Vantrel.Game.Tracking.Desire;
using Vantrel.Playtest;

namespace Vantrel.Play.Tests.Levels;

public sealed class ProgressionTests
{
    [Fact]
    public void In_the_resource_experiment_a_chest_pays_out_of_what_is_owed()
    {
        // The whole weight lies on the second entry, so the draw of a group does not depend on
        // chance.
        const string groupB =
            """{"localExperiments":[{"id":16,"experimentName":"dynamicResourceIssue_exp_16","weights":[0,100,0],"strategy":1}]}""";
        using var game = Playthrough.InLevel(3, new()
        {
            Prepare = () => Assets.Register("ExperimentSettings", () => groupB),
            Profile = player => player.AddStarProgress(ChestRules.Stars - 1, removeLastValue: false),
        });
        Exp16DataTool.Instance.AddCycleCoinUse(1000);

        game.Win();

        var report = Exp16DataTool.Instance.TrackData;
        Assert.Equal((1000, 4), (report.CycleCoinUse, report.LevelId));
        Assert.InRange(report.CoinAmount, 11, 1000);
        Assert.Equal(report.CoinAmount, game.SavedJson["unSavedGoldCount"].Whole);
    }

    [Fact]
    public void The_win_that_finishes_the_race_is_paid_at_once()
    {
        using var game = Playthrough.InLevel(3);
        var race = Director.Instance.Store.MagicRaceConductor;
        race.IsActivated = true;
        race.StartNewRace();
        // Counting from 1 stops one short of the target: for a target of 5 it adds four levels,
        // and the real win below is the fifth.
        for (var win = 1; win < race.MagicRace!.CompletedTarget; win++)
            race.AddPlayerCompletedLevel();

        game.Win();
        Assert.Equal(1, Assert.Single(game.Sent("mr_win"))["rank"].Whole);
        game.Restart();

        // The conductor is fetched again, since the one in the local variable was taken before the
        // restart and would not show what was loaded.
        Assert.True(Director.Instance.Store.MagicRaceConductor.IsPlayerCompleted());
        Assert.Equal((165, 1), (game.Player.QueryItemCount(ItemNames.GoldCoins), game.Player.QueryItemCount(ItemNames.Magnet)));
    }

    /// <summary>
    /// At level 20 one loss still lifts Base to Normal and a second one prevents it; level 21
    /// leaves Base even without a loss.
    /// </summary>
    [Theory]
    [InlineData(20, 1, LevelLayer.Normal)]
    [InlineData(20, 2, LevelLayer.Base)]
    [InlineData(21, 0, LevelLayer.Base)]
    public void Only_a_check_level_won_with_few_losses_raises_the_layer(int level, int losses, string layer)
    {
        using var game = Playthrough.Start(new() { FirstScene = null });
        Database.Resolve<LevelData>().EnableLevelLayer();
        game.Player.AddLevelLayer();
        for (var loss = 0; loss < losses; loss++)
            game.Player.RecordGameResult(GameResults.TimeOut);

        GameDataLogic.HandleLevelLayer(level, game.Player);

        Assert.Equal(layer, game.Player.MainLevelLayer);
    }

    [Fact]
    public void A_layer_waits_while_its_logic_is_off_and_is_dropped_at_the_level_after_switching_off()
    {
        using var game = Playthrough.Start(new() { FirstScene = null });
        var level = new IntReactiveChannel();
        var tables = Database.Resolve<LevelData>();
        var rule = new GroupByAveragePassTime
        {
            LevelTime = new(),
            RecordableChannel = new(),
            CheckLevel = 10,
            AveragePassTimeGroups = [new(LevelLayer.Top, 25, 30), new(" high ", 20, 25), new(LevelLayer.Base, 0, UnlimitedMaximum: true)],
        };
        // An average of 25 is the edge of both Top and the padded " high ". The test expects High,
        // so the shared edge belongs to the lower group and the blanks around its name do not
        // matter.
        rule.LevelsAveragePassTime.Record(25);
        var logic = new LevelLayerLogic(rule, level);
        using var registration = logic.OnRegister();

        level.Value = 10;
        Assert.Equal(LevelLayer.Default, tables.CurrentLevelTable.TableName);
        logic.Enable = true;
        // Switching off alone must not drop the table. Only the change of the level to 11 does
        // that, so the order of these steps is the test.
        logic.Enable = false;
        Assert.Equal(LevelLayer.High, tables.CurrentLevelTable.TableName);
        level.Value = 11;
        Assert.Equal(LevelLayer.Default, tables.CurrentLevelTable.TableName);
    }
}
