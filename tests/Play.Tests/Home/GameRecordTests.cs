/*
 * Checks how wins and chests are booked, with the player and the gateways called directly instead
 * of through play. The first test records a loss and a win through the interactors and reads the
 * last record back; the others set the player's counts and then call the resets and the payout of
 * GameVictoryGateway.
 */
using Vantrel.Game.Core.State;
using Vantrel.Game.Home.Records;
using Vantrel.Playtest;

namespace Vantrel.Play.Tests.Home;

public sealed class GameRecordTests
{
    private static Playthrough StartAt(int level) => Playthrough.Start(new() { Level = level, FirstScene = null });

    /// <summary>
    /// Each win brings 40 stars: 970 become 1010 and fill a star chest at 1000, while 1940 become
    /// 1980 and fill none. Level 10 fills the level chest and brings the pack.
    /// </summary>
    [Theory]
    [InlineData(7, 1940, 0, 0, false, 1)]
    [InlineData(7, 970, 1, 0, false, 1)]
    [InlineData(10, 0, 0, 1, true, 1)]
    [InlineData(1005, 0, 0, 0, false, 0)]
    public void A_win_records_only_the_chests_and_the_pack_that_it_has_filled(
        int level, int starsBefore, int starChests, int levelChests, bool bringsPack, int packProgress)
    {
        using var game = StartAt(level);
        game.Player.AddStarProgress(starsBefore, removeLastValue: false);
        game.Player.AddStarProgress(40, removeLastValue: false);
        game.Player.AddMainGameLevel();
        var records = new GameRecordGateway();
        // The loss is recorded first and takes the first Id, so the win is expected under Id 2.
        new GameFailInteractor(records).RecordGameFail(new GameFailInfo(3));

        new GameVictoryInteractor(records, new GameVictoryGateway()).RecordGameVictory(new GameVictoryInfo(40, level));

        var expected = new GameRecord
        {
            Id = 2,
            LevelId = level,
            IsWin = true,
            StarsAmount = 40,
            StarsChestCount = starChests,
            LevelChestCount = levelChests,
            IsPackUnlocked = bringsPack,
            PackProgress = packProgress,
        };
        // A new gateway reads the record, so it cannot come from a field of the instance that
        // wrote it.
        Assert.Equal(expected, new GameRecordGateway().GetLastGameRecord());
    }

    /// <summary>
    /// 999 stars fall short of 1000 and stay as they are. 1030 are ready and drop to 0, not to 30;
    /// the next chest then asks for 1000 if the last one came at level 39, and for 1500 if it came
    /// at 40.
    /// </summary>
    [Theory]
    [InlineData(999, 40, 999, 1000)]
    [InlineData(1030, 39, 0, 1000)]
    [InlineData(1030, 40, 0, 1500)]
    public void Only_a_ready_star_chest_is_closed_and_late_ones_ask_for_more(int stars, int lastChestLevel, int starsLeft, int required)
    {
        using var game = StartAt(41);
        game.Player.AddStarProgress(stars, removeLastValue: false);
        game.Player.LastStarChestLevel = lastChestLevel;
        var gateway = new GameVictoryGateway();

        gateway.ResetStarChestData();

        Assert.Equal((starsLeft, required), (gateway.GetStarsChest().Progress, gateway.GetStarsChest().UnlockRequired));
        Assert.Null(gateway.GetStarChestRewards());
    }

    [Fact]
    public void The_next_level_chest_comes_ten_levels_on_and_held_back_gold_is_paid_once()
    {
        using var game = StartAt(10);
        game.Player.AddMainGameLevel();
        game.Player.UnSavedGoldCount = 8;
        var gateway = new GameVictoryGateway();

        gateway.ResetLevelChestData();
        gateway.UpdateGoldCount();
        // The second call must find nothing left to pay: 150 and 8 make 158, where a double
        // payment would make 166.
        gateway.UpdateGoldCount();

        Assert.Equal((0, 10), (gateway.GetLevelChest().Progress, gateway.GetLevelChest().UnlockRequired));
        game.Restart();
        Assert.Equal((158, 0), (game.Player.QueryItemCount(ItemNames.GoldCoins), game.Player.UnSavedGoldCount));
    }
}
