using System.Globalization;
using R3;
using Vantrel.Framework.Analytics;
using Vantrel.Framework.Kernel;
using Vantrel.Framework.Sdks;
using Vantrel.Game.Core.State;

namespace Vantrel.Game.Tracking;

/// <summary>Sends all of the game's analytics events, and turns the game's names into those that the events use.</summary>
public static class Tracker
{
    /// <summary>Single inserts and matches are reported only up to this level.</summary>
    public const int LastDetailedLevel = 20;

    private static readonly HostLocal<IAnalysis?> _analysis = new(D.Resolve<IAnalysis>);
    private static readonly HostLocal<ReadOnlyValue<int>?> _mainLevel = new(() => null);

    public static EventParameter CurrentLevelId => ("level_id", _mainLevel.Value?.Value);
    public static EventParameter CurrentTime => ("time", Clock.LocalNow.ToString("HH:mm", CultureInfo.InvariantCulture));

    public static EventParameter CurrentWeek => ("week", DayOfWeekToInt(Clock.LocalNow.DayOfWeek));

    /// <summary>From 1 for Monday to 7 for Sunday.</summary>
    public static int DayOfWeekToInt(DayOfWeek dayOfWeek) => dayOfWeek switch
    {
        DayOfWeek.Sunday => 7,
        >= DayOfWeek.Monday and <= DayOfWeek.Saturday => (int)dayOfWeek,
        _ => throw new ArgumentOutOfRangeException(nameof(dayOfWeek)),
    };

    public static void SetPlayerMainLevel(ReadOnlyValue<int> mainLevel) => _mainLevel.Value = mainLevel;

    /// <summary>-1 until the player's profile is loaded.</summary>
    public static int CurrentLevel() => _mainLevel.Value?.Value ?? -1;

    public static EventParameter GetSceneParams(object? scene) => ("scene", scene);

    public static void SendEvent(string eventName, params EventParameter[] parameters) =>
        _analysis.Value?.SendEvent(eventName, false, parameters);

    /// <summary>For button handlers. The watch key "Level" adds the player's level to the event; without a key nothing is added.</summary>
    public static void SendEvent(string eventName, bool isSensitivity, string? watchKey) =>
        _analysis.Value?.SendEvent(eventName, isSensitivity, MatchWatchKey(watchKey));

    public static EventParameter[] MatchWatchKey(string? watchKey) => watchKey switch
    {
        null or "" => [],
        "Level" => [CurrentLevelId],
        _ => throw new ArgumentOutOfRangeException(nameof(watchKey), watchKey, null),
    };

    public static void SendMatchSuccessEvent(int levelId, int removePairNum)
    {
        if (levelId <= LastDetailedLevel)
            SendEvent("match_success", ("level_id", levelId), ("remove_pair_num", removePairNum));
    }

    public static void SetUserProperty(string key, string value) => _analysis.Value?.SetUserProperty(key, value);

    /// <summary>Sets the property to each value of the stream, for the rest of the run.</summary>
    public static void WatchUserProperty<T>(Observable<T> stream, string propertyName) =>
        stream.Subscribe(value => SetUserProperty(propertyName, Convert.ToString(value, CultureInfo.InvariantCulture) ?? ""));

    /// <summary>An item's name in events. Like the conversions below, it leaves a name that it does not know as it is.</summary>
    public static string ConvertProps(string name) => name switch
    {
        ItemNames.GoldCoins => "coin",
        ItemNames.Magnifier => "hint",
        ItemNames.Agitator => "shuffle",
        ItemNames.Magnet => "ufo",
        ItemNames.Stopwatch => "extra_time",
        ItemNames.BoxAdder => "box_adder",
        _ => name,
    };

    public static string ReplacePropUnderLine(string name) => ConvertProps(name).Replace("_", "");

    public static string? ConvertChestName(string? name) => name switch
    {
        "LevelChest" => "level_chest",
        "StarChest" => "star_chest",
        "MagicRaceChest" => "magic_race",
        _ => name,
    };

    public static string? ConvertGameOver(string? form) => form switch
    {
        "OutOfBox" => "box_out",
        "TimeOut" => "time_out",
        _ => form,
    };
}
