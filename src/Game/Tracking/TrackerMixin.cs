/*
 * Builds the parameter lists of the reward, prop and coin events and sends them through Tracker.
 * Item and chest names are first turned into the names that events use. The class holds no state,
 * but the coin event also records the gain in Exp16DataTool.
 */
namespace Vantrel.Game.Tracking;

/// <summary>The events for rewards, props and gold that many screens send.</summary>
public static class TrackerMixin
{
    public static void TrackItemReward(string itemName, int count, string? chestName) => TrackGetRewards([(itemName, count)], chestName);

    /// <summary>The six usual kinds are always named; a later reward of a kind replaces an earlier one.</summary>
    public static void TrackGetRewards(IEnumerable<(string ItemName, int Count)> rewards, string? chestName)
    {
        // The dictionary keeps insertion order, so the parameters go out in this order, with 0 for
        // kinds that were not won.
        var counts = new OrderedDictionary<string, int> { ["coin"] = 0, ["ufo"] = 0, ["extra_time"] = 0, ["hint"] = 0, ["shuffle"] = 0, ["box_adder"] = 0 };
        // Counts are not summed: Magnet 1 followed by Magnet 2 sends ufo = 2. A name that
        // ConvertProps does not know is appended after the six under its own spelling.
        foreach (var (itemName, count) in rewards)
            counts[Tracker.ConvertProps(itemName)] = count;
        Tracker.SendEvent("on_get_rewards", [.. counts.Select(entry => new EventParameter(entry.Key, entry.Value)), ("which", Tracker.ConvertChestName(chestName))]);
    }

    public static void SendToolGetEvent(int amount, string? name, SceneForGetPropsAndGold scene, int currentCount)
    {
        // A null name, or one that ToolNameOf does not list, sends no event.
        if (ToolNameOf(name) is { } tool)
            Tracker.SendEvent("tool_get", Tracker.CurrentLevelId, ("scene", scene), ("current", currentCount), ("tool_name", tool), ("amount", amount));
    }

    /// <summary>Null for an item that is no prop.</summary>
    public static NameForProps? ToolNameOf(string? itemName) => itemName switch
    {
        "Magnet" => NameForProps.BoosterUFO,
        "Magnifier" => NameForProps.Hint,
        "Agitator" => NameForProps.Shuffle,
        "Stopwatch" => NameForProps.BoosterExtraTime,
        "BoxAdder" => NameForProps.BoxAdder,
        _ => null,
    };

    public static void SendCoinGetEvent(int amount, SceneForGetPropsAndGold scene, int currentCount)
    {
        // Until SetPlayerMainLevel has run, this passes -1 as the level, while level_id in the
        // event below is null.
        Exp16DataTool.Instance.RecordCoinActivelyObtain(Tracker.CurrentLevel(), scene);
        Tracker.SendEvent("coin_get", Tracker.CurrentLevelId, ("scene", scene), ("amount", amount), ("current", currentCount));
    }
}
