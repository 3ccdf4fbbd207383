using Vantrel.Game.Model.Profile;
using Vantrel.Game.Session;

namespace Vantrel.Game.Launch.Tasks;

/// <summary>
/// Runs at every start, on a profile whose full chests <see cref="ChestRules"/> has closed as it was read. So no chest of today's
/// is paid here. What can still reach it:
/// <list type="bullet">
/// <item>the star chests of a profile from before their progress was counted apart: those that wait become goods, once;</item>
/// <item>the one point with which a new profile's level chest starts: it is spent;</item>
/// <item>gold from a chest whose opening the player never saw: it is booked.</item>
/// </list>
/// </summary>
public static class ChestMigration
{
    private const string Tag = "GameDataLogicLog";
    private const int GoldPerChest = 12;

    public static void MigrateChestData(Store store)
    {
        var player = store.Player;
        var waiting = MigrateStarChest(player);
        player.LevelChest.MigrateState = true;
        SaveMigrateData(waiting, store);
    }

    private static int MigrateStarChest(Player player)
    {
        var chest = player.StarChest;
        if (chest.MigrateState)
            return 0;
        var waiting = Math.Max(0, chest.CanUnlockCount);
        Log.Info($"{Tag} 星星剩余宝箱个数为{waiting}");
        Log.Info($"{Tag} 星星进度剩余{chest.OverflowValue}");
        player.StarChestProgress.AddTotalValue(chest.OverflowValue, removeLastValue: false);
        chest.MigrateState = true;
        return waiting;
    }

    private static void SaveMigrateData(int totalChestCounts, Store store)
    {
        var player = store.Player;
        if (totalChestCounts > 0)
            PayForChests(player, totalChestCounts);

        // The stars just taken over may fill a chest, which no win has drawn.
        SpendFullChests(player.StarChestProgress);
        SpendFullChests(player.LevelChest);
        if (player.BookChestGold() is > 0 and var gold)
            Log.Info($"{Tag}保存未保存的金币个数为{gold}");
        store.CommitPlayer();
    }

    private static void PayForChests(Player player, int chests)
    {
        var kinds = Items.GetAvailableChestCount(player.MainGameLevel);
        var itemCount = kinds == 0 ? 0 : (int)MathF.Round((float)chests / kinds, MidpointRounding.AwayFromZero);
        Log.Info($"{Tag}宝箱数据迁移总宝箱数为{chests} 转换各个道具数为{itemCount}");
        var gold = Items.Reward.CreateGold(chests * GoldPerChest);
        foreach (var (name, count) in Items.CreateAllReward(itemCount, player.MainGameLevel).Append(gold))
            player.AddItem(name, count);
    }

    private static void SpendFullChests(Chest chest) => chest.UnlockedValue += Math.Max(0, chest.CanUnlockCount) * chest.UnlockRequired;
}
