/*
 * Follows a level to its end and checks what remains of it: the route shown, the saved player and
 * the events sent. The profile is prepared before the level begins, so each test starts just short
 * of the change it looks for, and then Robot, Playthrough or a published message brings that
 * change about. SavedJson shows what was stored, whereas game.Player shows the state in memory.
 */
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
    public void A_win_is_reported_once_and_saved_with_one_star_for_every_started_twenty_seconds()
    {
        using var game = Playthrough.InLevel(4, new() { Profile = player => player.WinStreak = 3 });
        var play = game.Game!;
        game.Robot.TapUntil(() => play.Collectables().Length == 1);
        // Leaves 41 seconds on the clock with one item to go. That is two full spans of twenty and
        // a started third, hence the three stars added below.
        new ReduceTime(play.SecondsLeft - 41).Publish();

        game.Win();

        var stars = play.EarnedStars + 3;
        Assert.Equal(("/GameVictory", $"Stars={stars}&Level=4&NextLevel=5"), (game.Route, game.View!.Route.Query.ToString()));
        var saved = game.SavedJson;
        Assert.Equal(
            (5, 4, stars),
            (saved["mainGameLevel"].Whole, saved["winStreak"].Whole, saved["starChestProgress"]["totalValue"].Whole));
        var start = Assert.Single(game.Sent("level_pv"));
        var success = Assert.Single(game.Sent("level_success"));
        Assert.Equal(("first_start", 5), (start["from"].Text, start["current_life"].Whole));
        // The event adds the 41 seconds themselves to the earned stars, while the save adds the
        // three stars made from them.
        Assert.Equal((1, 4, play.EarnedStars + 41), (success["times"].Whole, success["win_streak"].Whole, success["star_num"].Whole));
        Assert.Single(game.Sent("app_daily_active"));
    }

    [Theory]
    [InlineData(GameOverForm.TimeOut, GameResults.TimeOut)]
    [InlineData(GameOverForm.OutOfBox, GameResults.OutOfBox)]
    public void A_refused_revive_saves_how_the_play_was_lost_and_the_retry_keeps_the_game(GameOverForm form, int result)
    {
        using var game = Playthrough.InLevel(5, new() { Profile = player => player.WinStreak = 3 });
        var play = game.Game!;
        if (form == GameOverForm.TimeOut)
            game.RunOutOfTime();
        else
            game.FillTheBar();

        // Refusing may lead through more than one dialog, so each is closed until the failure
        // screen stands.
        while (game.Route != "/GameFail")
            game.Tap("Close");

        Assert.Equal([result], game.SavedJson["lastFewGameResults"].Items.Select(code => (int)code.Whole!));
        Assert.Equal(0, game.SavedJson["winStreak"].Whole);

        game.Tap("Try again");
        // The variable was taken before the loss, so this also proves that the retry reuses the
        // same game object instead of building a new one.
        game.RunUntil(() => play is { IsStarted: true, IsFailed: false });
        Assert.Equal((0, play.Entities.Count), (play.CollectionSlot.CollectedCount, play.Collectables().Length));
        Assert.Equal(["first_start", "failed_retry"], game.Sent("level_pv").Select(start => start["from"].Text));
        game.Win();
    }

    [Fact]
    public void Each_revive_costs_more_and_the_items_thrown_back_can_be_taken_again()
    {
        using var game = Playthrough.InLevel(5, new() { Profile = player => player.AddItem(ItemNames.GoldCoins, 350) });
        // The gold left tells the price: from 400 to 250 the second revive costs 150, and from 250
        // to 50 the third costs 200. The 350 are added to what the player already owns.
        foreach (var goldLeft in (int[])[400, 250, 50])
        {
            game.FillTheBar();
            game.Tap("ReviveForGold");
            game.RunUntilRoute("/MainGame");
            game.Run(2);
            Assert.Equal((goldLeft, 0), (game.Player.QueryItemCount(ItemNames.GoldCoins), game.Game!.CollectionSlot.CollectedCount));
        }

        game.Win();
        // The three revives count as failures of the level although it is won in the end.
        Assert.Equal(3, Assert.Single(game.Sent("level_success"))["failed_streak"].Whole);
    }

    [Fact]
    public void A_chest_that_a_win_fills_is_drawn_and_saved_before_it_is_ever_shown()
    {
        using var game = Playthrough.InLevel(3, new()
        {
            Profile = player => player.AddStarProgress(ChestRules.Stars - 1, removeLastValue: false),
        });

        game.Win();

        // No screen has been opened for the chest yet, so the reward found here was drawn by the
        // win itself.
        var reward = Assert.Single(game.Player.StarChestRewardData!.ChestItems!);
        Assert.Equal(ItemNames.GoldCoins, reward.ItemName);
        Assert.Equal((reward.Count, 4), (game.SavedJson["unSavedGoldCount"].Whole, game.SavedJson["lastStarChestLevel"].Whole));

        // Doubling the stars of the same win comes after the draw and must neither draw again nor
        // change the gold that is owed.
        new PlayerUI.StarsMultiple(Multiplier: 2, Level: 3, AddStars: 10).Publish();
        Assert.Equal(reward.Count, game.Player.UnSavedGoldCount);
    }

    [Fact]
    public void A_chest_that_multiplied_stars_fill_is_not_filled_again_after_a_restart()
    {
        using var game = Playthrough.InLevel(41);
        new NextLevel().Publish();
        game.Win();
        // The bonus is as large as a whole chest before it is multiplied, so it is sure to fill
        // one.
        new PlayerUI.StarsMultiple(Multiplier: 5, Level: 41, AddStars: ChestRules.Stars).Publish();

        game.Restart();

        // An overflow still present after loading would fill the chest a second time; it has to be
        // spent before the save.
        Assert.Equal((0, 1500), (game.Player.StarChestProgress.OverflowValue, game.Player.StarChestProgress.UnlockRequired));
    }

    /// <summary>
    /// The two cases lie on either side of the threshold: winning 28 leaves the hat at 0, winning
    /// 29 makes it 1.
    /// </summary>
    [Theory]
    [InlineData(28, 0)]
    [InlineData(29, 1)]
    public void The_hat_grows_from_the_win_of_level_29(int level, int hat)
    {
        using var game = Playthrough.InLevel(level);

        new NextLevel().Publish();
        game.Win();

        Assert.Equal(hat, game.SavedJson["wizardHatLevel"].Whole);
    }

    [Fact]
    public void The_times_of_levels_two_to_nine_choose_the_layer_at_level_ten()
    {
        using var game = Playthrough.Start();
        game.Tap("Accept");
        game.RunUntilScene("GuideGame");
        // Level ten must be entered as well as reached, so the loop enters the next level after
        // each win and ends inside the tenth.
        while (game.Player.MainGameLevel < 10)
        {
            game.Win();
            game.EnterLevel();
        }

        var group = JsonTree.Parse(File.ReadAllText(game.PathOf("Storage_LevelLayerGroup")));
        // Levels 2 to 9 make eight times. Counting only those above one second keeps unfilled
        // entries out.
        Assert.Equal(8, group["levelsAveragePassTime"]["times"].Items.Count(time => time.Real > 1));
        Assert.Equal((LevelLayer.Top, true), (group["groupName"].Text, group["isActivated"].Flag));
        Assert.Equal(LevelLayer.Top, Database.Resolve<LevelData>().CurrentLevelTable.TableName);
    }
}
