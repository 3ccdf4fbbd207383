using Vantrel.Game.Core.State;
using Vantrel.Game.Model.Profile;
using Vantrel.Game.Session;

namespace Vantrel.Game.Launch.Tasks;

/// <summary>
/// Runs at every start. It turns the waiting chests of an older profile into goods, and closes chests whose opening the player
/// never saw.
/// </summary>
public static class ChestMigration
{
    private const string Tag = "GameDataLogicLog";
    private const int GoldPerChest = 12;

    public static void MigrateChestData(Store store)
    {
        var player = store.Player;
        player.LevelChestRewardData = null;
        player.StarChestRewardData = null;
        SaveMigrateData(MigrateStarChest(player) + MigrateLevelChest(player.LevelChest), store);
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

    private static int MigrateLevelChest(Chest chest)
    {
        // A new profile starts with one point, which must not be paid out as a chest.
        var waiting = !chest.MigrateState && chest.TotalValue > 1 ? CloseWaitingChests(chest) : 0;
        chest.MigrateState = true;
        if (waiting > 0)
        {
            Log.Info($"{Tag} 关卡剩余宝箱个数为{chest.CanUnlockCount}");
            Log.Info($"{Tag} 关卡剩余进度为{chest.TotalValue - chest.UnlockedValue}");
        }

        return waiting;
    }

    private static void SaveMigrateData(int totalChestCounts, Store store)
    {
        var player = store.Player;
        if (totalChestCounts > 0)
            PayForChests(player, totalChestCounts);

        // Chests that still wait are closed without a reward, because their goods were granted at the victory. On a new profile
        // this also spends the level chest's starting point.
        CloseWaitingChests(player.StarChestProgress);
        CloseWaitingChests(player.LevelChest);
        if (player.UnSavedGoldCount > 0)
        {
            Log.Info($"{Tag}保存未保存的金币个数为{player.UnSavedGoldCount}");
            player.AddItem(ItemNames.GoldCoins, player.UnSavedGoldCount);
            player.UnSavedGoldCount = 0;
        }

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

    private static int CloseWaitingChests(Chest chest)
    {
        var waiting = Math.Max(0, chest.CanUnlockCount);
        chest.UnlockedValue += waiting * chest.UnlockRequired;
        return waiting;
    }
}
