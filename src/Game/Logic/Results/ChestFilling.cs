using Vantrel.Game.Core.State;
using Vantrel.Game.Lives;
using Vantrel.Game.Model.Profile;
using Vantrel.Game.Session;
using Vantrel.Game.Tracking;
using Vantrel.Game.Tracking.Desire;

namespace Vantrel.Game.Logic.Results;

/// <summary>
/// Draws what a chest holds when a win has filled it. A chest, of levels or of stars, pays once:
/// <list type="number">
/// <item>The reward is granted here, at the win, and saved with it. The home screen only shows it.</item>
/// <item>The player keeps what was drawn until the chest is closed, and until then nothing is drawn for it again.</item>
/// <item><see cref="ChestRules"/> closes it, which spends its points: after its opening, or else when the profile is next read.</item>
/// </list>
/// Gold is saved apart, so that it arrives as the chest opens. <see cref="Player.BookChestGold"/> counts it among the items then, or
/// else at the next start.
/// </summary>
public sealed class ChestFilling(Store store)
{
    public const string LogTag = "GameDataLogicLog";

    private static readonly Kind _starChest = new(IsLevelChest: false, "StarChest", "星星", SceneForGetPropsAndGold.chestStar);
    private static readonly Kind _levelChest = new(IsLevelChest: true, "LevelChest", "关卡", SceneForGetPropsAndGold.chestLevel);

    private Player Player => store.Player;

    public void UpdateChestRewardData(int currentLevel)
    {
        FillStarChest(currentLevel);
        FillLevelChest(currentLevel);
    }

    public void FillStarChest(int currentLevel)
    {
        if (!Player.StarChestProgress.CanUnlock || Player.StarChestRewardData is not null)
            return;
        Player.LastStarChestLevel = currentLevel;
        Player.FilledStarChestSize = Player.StarChestProgress.UnlockRequired;
        Player.StarChestRewardData = CreateChestRewardData(_starChest, isFirst: Player.StarChestProgress.UnlockedValue < 1, currentLevel);
    }

    private void FillLevelChest(int currentLevel)
    {
        if (Player.LevelChest.CanUnlock && Player.LevelChestRewardData is null)
            Player.LevelChestRewardData = CreateChestRewardData(_levelChest, ChestRules.IsFirstLevelChest(Player.LevelChest), currentLevel);
    }

    private ChestRewardData CreateChestRewardData(Kind chest, bool isFirst, int currentLevel)
    {
        Log.Info($"{LogTag} 开始生成{chest.LogName}宝箱数据");
        var rewards = LocalGroupUtils.IsExp16GroupBC() ? DrawWhatIsOwed(currentLevel) : Draw(chest, isFirst, currentLevel);
        TrackerMixin.TrackGetRewards(rewards, chest.Name);
        foreach (var (name, count) in rewards)
        {
            Grant(name, count, chest.Scene);
            Log.Info($"保存宝箱奖品:{name}-{count}");
        }

        Log.Info($"{LogTag} {chest.LogName}宝箱数据生成结束");
        return new ChestRewardData { ChestItems = rewards };
    }

    private static List<Items.Reward> Draw(Kind chest, bool isFirst, int currentLevel)
    {
        var (reward, _) = Items.RandomReward(chest.IsLevelChest, currentLevel, isFirst, count: -1);
        Log.Info($"{LogTag} 宝箱激励数据为 {reward.ItemName}");
        return [reward];
    }

    private static List<Items.Reward> DrawWhatIsOwed(int currentLevel)
    {
        var ledger = Exp16DataTool.Instance;
        ledger.ComputeRewardData();
        var rewards = Items.RandomRewardForExp16BC(currentLevel).ConvertAll(drawn => drawn.Reward);
        foreach (var (name, count) in rewards)
            Exp16DataTool.LogInfo($" 最终的宝箱激励数据为 {name}---> {count}");
        var gold = rewards.FindLast(reward => reward.ItemName == ItemNames.GoldCoins);
        var prop = rewards.FindLast(reward => reward.ItemName != ItemNames.GoldCoins);
        ledger.InitTrackData(gold.Count, prop.Count, currentLevel);
        ledger.ClearCycleData();
        return rewards;
    }

    private void Grant(string name, int count, SceneForGetPropsAndGold scene)
    {
        switch (name)
        {
            case ItemNames.Power:
                PowerManager.Instance.AddUnReleaseDuration(count * PowerManager.SecondsPerMinute);
                break;
            case ItemNames.GoldCoins:
                Player.UnSavedGoldCount += count;
                Log.Info($"{LogTag} 生成的金币暂未保存，个数为{Player.UnSavedGoldCount}");
                TrackerMixin.SendCoinGetEvent(count, scene, count + Player.QueryItemCount(name));
                break;
            default:
                Player.AddItem(name, count);
                TrackerMixin.SendToolGetEvent(count, name, scene, Player.QueryItemCount(name));
                Exp16DataTool.Instance.RecordPropActivelyObtain(Tracker.CurrentLevel(), scene);
                break;
        }
    }

    private sealed record Kind(bool IsLevelChest, string Name, string LogName, SceneForGetPropsAndGold Scene);
}
