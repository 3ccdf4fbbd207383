/*
 * Reports granted coins, tools and unlimited-life minutes to the tracker. Coin and tool events
 * carry the balance after the grant, computed as amount plus the current count, so they must be
 * sent before that count is raised.
 */
using Vantrel.Game.Core.State;
using Vantrel.Game.Session;
using Vantrel.Game.Tracking;

namespace Vantrel.Game.Launch.Tasks;

/// <summary>The analytics events for the goods of a bundle. They are sent before the shown counts include the grant.</summary>
public static class TrackEventTask
{
    public static void SendCoinGetEvent(string bundleId, bool single, int amount)
    {
        // These three ids win over the single flag: "2" with single set reports shopFree, not
        // iapCoin.
        var scene = bundleId switch
        {
            "58" => SceneForGetPropsAndGold.piggyBank,
            "2" => SceneForGetPropsAndGold.shopFree,
            "3" => SceneForGetPropsAndGold.ad,
            _ => SceneOf(single),
        };
        // With 100 gold and a grant of 50 this reports 150; sent after the grant was added, it
        // would report 200.
        TrackerMixin.SendCoinGetEvent(amount, scene, amount + ReactStore.Store.Instance.Player.Gold.Count.Value);
    }

    public static void SendToolGetEvent(bool single, int amount, ICountable countable, NameForProps nameForProps) => Tracker.SendEvent(
        "tool_get", Tracker.CurrentLevelId, ("scene", SceneOf(single).ToString()), ("current", amount + countable.Count.Value),
        ("tool_name", nameForProps.ToString()), ("amount", amount));

    public static void SendLifeUnlimitedEvent(int minutes) =>
        Tracker.SendEvent("life_unlimited", Tracker.CurrentLevelId, ("scene", nameof(SceneForPower.iapBundle)), ("time", minutes));

    private static SceneForGetPropsAndGold SceneOf(bool single) =>
        single ? SceneForGetPropsAndGold.iapCoin : SceneForGetPropsAndGold.iapBundle;
}
