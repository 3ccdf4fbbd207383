using Vantrel.Framework.Sdks;
using Vantrel.Game.Core.State;
using Vantrel.Game.Model.Profile;
using Vantrel.Game.Tracking;
using Vantrel.Game.Tracking.Desire;

namespace Vantrel.Game.Session;

/// <summary>The events for rewards, props and gold that many screens send.</summary>
public static class TrackerMixin
{
    public static void TrackItemReward(string itemName, int count, string? chestName) => TrackGetRewards([new(itemName, count)], chestName);

    /// <summary>
    /// Gold and the five props are always reported, with 0 if there is none. Of two rewards of one kind, the later counts.
    /// </summary>
    public static void TrackGetRewards(IEnumerable<Items.Reward> rewards, string? chestName)
    {
        var counts = new OrderedDictionary<string, int>
        {
            ["coin"] = 0,
            ["ufo"] = 0,
            ["extra_time"] = 0,
            ["hint"] = 0,
            ["shuffle"] = 0,
            ["box_adder"] = 0,
        };
        foreach (var (itemName, count) in rewards)
            counts[Tracker.ConvertProps(itemName)] = count;
        var amounts = counts.Select(entry => new EventParameter(entry.Key, entry.Value));
        Tracker.SendEvent("on_get_rewards", [.. amounts, ("which", Tracker.ConvertChestName(chestName))]);
    }

    /// <summary>Reports a prop that the player got by their own effort. Call it before the shown count includes the prop.</summary>
    public static void SendToolGetEvent(int amount, string name, SceneForGetPropsAndGold scene)
    {
        if (ToolNameOf(name) is null)
            return;
        Exp16DataTool.Instance.RecordPropActivelyObtain(Tracker.CurrentLevel(), scene);
        SendToolGetEvent(amount, name, scene, amount + ReactStore.Store.Instance.Player.MatchProps(name).Count.Value);
    }

    public static void SendToolGetEvent(int amount, string? name, SceneForGetPropsAndGold scene, int currentCount)
    {
        if (ToolNameOf(name) is { } tool)
            Tracker.SendEvent(
                "tool_get", Tracker.CurrentLevelId, ("scene", scene), ("current", currentCount), ("tool_name", tool), ("amount", amount));
    }

    /// <summary>Null for an item that is no prop.</summary>
    public static NameForProps? ToolNameOf(string? itemName) => itemName switch
    {
        ItemNames.Magnet => NameForProps.BoosterUFO,
        ItemNames.Magnifier => NameForProps.Hint,
        ItemNames.Agitator => NameForProps.Shuffle,
        ItemNames.Stopwatch => NameForProps.BoosterExtraTime,
        ItemNames.BoxAdder => NameForProps.BoxAdder,
        _ => null,
    };

    public static void SendCoinGetEvent(int amount, SceneForGetPropsAndGold scene, int currentCount)
    {
        Exp16DataTool.Instance.RecordCoinActivelyObtain(Tracker.CurrentLevel(), scene);
        Tracker.SendEvent("coin_get", Tracker.CurrentLevelId, ("scene", scene), ("amount", amount), ("current", currentCount));
    }
}
