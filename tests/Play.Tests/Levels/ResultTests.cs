using Vantrel.Game.Core;
using Vantrel.Game.Core.Messages;
using Vantrel.Game.Core.State;
using Vantrel.Game.Model.Components;
using Vantrel.Game.Model.Layers;
using Vantrel.Game.Model.Messages;
using Vantrel.Game.Model.Profile;
using Vantrel.Game.Model.Rules;
using Vantrel.Playtest;

namespace Vantrel.Play.Tests.Levels;

public sealed class ResultTests
{
    [Fact]
    public void AWinIsReportedOnceAndSavedWithOneStarForEveryStartedTwentySeconds()
    {
        using var game = Playthrough.InLevel(4, new() { Profile = player => player.WinStreak = 3 });
        var play = game.Game!;
        game.Robot.TapUntil(() => play.Collectables().Length == 1);
        new ReduceTime(play.SecondsLeft - 41).Publish();

        game.Win();

        var stars = play.EarnedStars + 3;
        Assert.Equal(("/GameVictory", $"Stars={stars}&Level=4&NextLevel=5"), (game.Route, game.View!.Route.Query.ToString()));
        var saved = game.Saved;
        Assert.Equal(
            (5, 4, stars),
            (saved["mainGameLevel"].Whole, saved["winStreak"].Whole, saved["starChestProgress"]["totalValue"].Whole));
        var start = Assert.Single(game.Sent("level_pv"));
        var success = Assert.Single(game.Sent("level_success"));
        Assert.Equal(("first_start", 5), (start["from"].Text, start["current_life"].Whole));
        Assert.Equal((1, 4, play.EarnedStars + 41), (success["times"].Whole, success["win_streak"].Whole, success["star_num"].Whole));
        Assert.Single(game.Sent("app_daily_active"));
    }

    [Theory]
    [InlineData(GameOverForm.TimeOut, GameResults.TimeOut)]
    [InlineData(GameOverForm.OutOfBox, GameResults.OutOfBox)]
    public void ARefusedReviveSavesHowThePlayWasLostAndTheRetryKeepsTheGame(GameOverForm form, int result)
    {
        using var game = Playthrough.InLevel(5, new() { Profile = player => player.WinStreak = 3 });
        var play = game.Game!;
        if (form == GameOverForm.TimeOut)
            game.RunOutOfTime();
        else
            game.FillTheBar();

        while (game.Route != "/GameFail")
            game.Tap("Close");

        Assert.Equal([result], game.Saved["lastFewGameResults"].Items.Select(code => (int)code.Whole!));
        Assert.Equal(0, game.Saved["winStreak"].Whole);

        game.Tap("Try again");
        game.RunUntil(() => play is { IsStarted: true, IsFailed: false });
        Assert.Equal((0, play.Entities.Count), (play.CollectionSlot.CollectedCount, play.Collectables().Length));
        Assert.Equal(["first_start", "failed_retry"], game.Sent("level_pv").Select(start => start["from"].Text));
        game.Win();
    }

    [Fact]
    public void EachReviveCostsMoreAndTheItemsThrownBackCanBeTakenAgain()
    {
        using var game = Playthrough.InLevel(5, new() { Profile = player => player.AddItem(ItemNames.GoldCoins, 350) });
        foreach (var goldLeft in (int[])[400, 250, 50])
        {
            game.FillTheBar();
            game.Tap("ReviveForGold");
            game.RunUntilRoute("/MainGame");
            game.Run(2);
            Assert.Equal((goldLeft, 0), (game.Player.QueryItemCount(ItemNames.GoldCoins), game.Game!.CollectionSlot.CollectedCount));
        }

        game.Win();
        Assert.Equal(3, Assert.Single(game.Sent("level_success"))["failed_streak"].Whole);
    }

    [Fact]
    public void AChestThatAWinFillsIsDrawnAndSavedBeforeItIsEverShown()
    {
        using var game = Playthrough.InLevel(3, new()
        {
            Profile = player => player.AddStarProgress(ChestRules.Stars - 1, removeLastValue: false),
        });

        game.Win();

        var reward = Assert.Single(game.Player.StarChestRewardData!.ChestItems!);
        Assert.Equal(ItemNames.GoldCoins, reward.ItemName);
        Assert.Equal((reward.Count, 4), (game.Saved["unSavedGoldCount"].Whole, game.Saved["lastStarChestLevel"].Whole));

        new PlayerUI.StarsMultiple(Multiplier: 2, Level: 3, AddStars: 10).Publish();
        Assert.Equal(reward.Count, game.Player.UnSavedGoldCount);
    }

    [Fact]
    public void AChestThatMultipliedStarsFillIsNotFilledAgainAfterARestart()
    {
        using var game = Playthrough.InLevel(41);
        new NextLevel().Publish();
        game.Win();
        new PlayerUI.StarsMultiple(Multiplier: 5, Level: 41, AddStars: ChestRules.Stars).Publish();

        game.Restart();

        Assert.Equal((0, 1500), (game.Player.StarChestProgress.OverflowValue, game.Player.StarChestProgress.UnlockRequired));
    }

    [Theory]
    [InlineData(28, 0)]
    [InlineData(29, 1)]
    public void TheHatGrowsFromTheWinOfLevel29(int level, int hat)
    {
        using var game = Playthrough.InLevel(level);

        new NextLevel().Publish();
        game.Win();

        Assert.Equal(hat, game.Saved["wizardHatLevel"].Whole);
    }

    [Fact]
    public void TheTimesOfLevelsTwoToNineChooseTheLayerAtLevelTen()
    {
        using var game = Playthrough.Start();
        game.Tap("Accept");
        game.RunUntilScene("GuideGame");
        while (game.Player.MainGameLevel < 10)
        {
            game.Win();
            game.EnterLevel();
        }

        var group = JsonTree.Parse(File.ReadAllText(game.PathOf("Storage_LevelLayerGroup")));
        Assert.Equal(8, group["levelsAveragePassTime"]["times"].Items.Count(time => time.Real > 1));
        Assert.Equal((LevelLayer.Top, true), (group["groupName"].Text, group["isActivated"].Flag));
        Assert.Equal(LevelLayer.Top, Database.Resolve<LevelData>().CurrentLevelTable.TableName);
    }
}
