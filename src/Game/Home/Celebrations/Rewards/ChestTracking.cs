using Vantrel.Game.Core.State;
using Vantrel.Game.Session;
using Vantrel.Game.Tracking;
using Vantrel.Game.Tracking.Desire;

namespace Vantrel.Game.Home.Celebrations.Rewards;

/// <summary>The analytics events of opening one chest.</summary>
internal sealed class ChestTracking(string chestName)
{
    public string AdScene => EventName("open", "chest_open");

    private SceneForGetPropsAndGold BonusScene =>
        chestName == StarsChestOpenRewardView.ChestName
            ? SceneForGetPropsAndGold.chestStarDouble
            : SceneForGetPropsAndGold.chestLevelDouble;

    private string EventName(string action, string? ofOtherChests = null) => chestName switch
    {
        StarsChestOpenRewardView.ChestName => $"star_chest_{action}",
        LevelChestOpenRewardView.ChestName => $"level_chest_{action}",
        _ => $"{chestName}_{ofOtherChests ?? action}",
    };

    public void Opened()
    {
        var data = Exp16DataTool.Instance.TrackData;
        Tracker.SendEvent(
            AdScene,
            ("cycleCoinUse", data.CycleCoinUse), ("CycleToolUse", data.CycleToolUse),
            ("coinConvertRate", data.CoinConvertRate), ("toolConvertRate", data.ToolConvertRate),
            ("toolsToBeIssued", data.ToolsToBeIssued), ("coinsToBeIssued", data.CoinsToBeIssued),
            ("coinAmount", data.CoinAmount), ("toolAmount", data.ToolAmount), ("level_id", data.LevelId));
    }

    public void Tapped() => Tracker.SendEvent(EventName("tapclick", "chest_tapclick"), Tracker.CurrentLevelId);

    public void BonusClicked() => Tracker.SendEvent(EventName("bonus_click"), Tracker.CurrentLevelId);

    public void Claimed() => Tracker.SendEvent(EventName("claim"), Tracker.CurrentLevelId);

    /// <summary>
    /// Reports a bonus with the player's new total. For a prop the shown count already is that total.
    /// The shown gold still lacks both the chest's gold and the bonus, so the amount is added twice.
    /// </summary>
    public void BonusGranted(string name, int count)
    {
        var shown = ReactStore.Store.Instance.Player;
        var wonLevel = Tracker.CurrentLevel() - 1;
        if (name == ItemNames.GoldCoins)
        {
            Exp16DataTool.Instance.RecordCoinActivelyObtain(wonLevel, BonusScene);
            var total = shown.Gold.Count.Value + 2 * count;
            Tracker.SendEvent("coin_get", Tracker.CurrentLevelId, ("scene", BonusScene), ("amount", count), ("current", total));
        }
        else if (TrackerMixin.ToolNameOf(name) is not null)
        {
            Exp16DataTool.Instance.RecordPropActivelyObtain(wonLevel, BonusScene);
            TrackerMixin.SendToolGetEvent(count, name, BonusScene, shown.MatchProps(name).Count.Value);
        }

        UnlimitedLives(name, count, SceneForPower.chestLevelDouble);
    }

    /// <summary>Reports a grant of unlimited lives. For any other item it does nothing.</summary>
    public static void UnlimitedLives(string name, int minutes, SceneForPower scene)
    {
        if (name == ItemNames.Power)
            Tracker.SendEvent("life_unlimited", Tracker.CurrentLevelId, ("scene", scene), ("time", minutes));
    }
}
