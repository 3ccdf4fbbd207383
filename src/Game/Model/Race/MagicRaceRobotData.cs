using System.Globalization;
using Vantrel.Game.Core;

namespace Vantrel.Game.Model.Race;

/// <summary>The table of robots. A race takes consecutive ids, which start one higher after a win and one lower after a loss.</summary>
[AddressablePath("Data/MagicRaceRobotData")]
public sealed class MagicRaceRobotData
{
    [Stored("robotConfigs")] public List<RobotConfig> RobotConfigs { get; init; } = [];

    public IReadOnlyDictionary<int, RobotConfig> RobotConfigDict => field ??= RobotConfigs.ToDictionary(config => config.Id);

    public int GetMaxRobotId() => RobotConfigDict.Keys.Max();

    /// <summary>An unknown id gives the first row.</summary>
    public RobotConfig QueryRobot(int id) => RobotConfigDict.GetValueOrDefault(id, RobotConfigs[0]);

    /// <summary>The rows of consecutive ids; the start is moved so that they all fit into the table.</summary>
    public IEnumerable<RobotConfig> QueryRobots(int startId, int window)
    {
        var start = Math.Max(1, Math.Min(startId, GetMaxRobotId() - window + 1));
        for (var id = start; id < start + window; id++)
            yield return QueryRobot(id);
    }
}

/// <summary>A row of the robot table.</summary>
/// <param name="Id">Higher ids are faster.</param>
/// <param name="LevelsPerDay">Levels won in a whole daily window.</param>
/// <param name="TimeToDist">The daily window, such as "8:00,23:00".</param>
/// <param name="JitterOnLast">The most levels a day that this robot loses when it is a race's slowest.</param>
public readonly record struct RobotConfig(
    [property: Stored("id")] int Id,
    [property: Stored("levelsPerDay")] int LevelsPerDay,
    [property: Stored("timeToDist")] string? TimeToDist,
    [property: Stored("jitterOnLast")] int JitterOnLast)
{
    public static bool TryParseTimeToDist(string? text, out TimeSpan onlineTime, out TimeSpan offlineTime)
    {
        onlineTime = offlineTime = default;
        if (text?.Split(',') is [var online, var offline, ..]
            && TimeSpan.TryParse(online, CultureInfo.InvariantCulture, out onlineTime)
            && TimeSpan.TryParse(offline, CultureInfo.InvariantCulture, out offlineTime))
            return true;

        Logger.LogWarning("Parse RobotConfig timeToDist Error! " + text);
        return false;
    }

    /// <summary>The robot's daily window. If the text cannot be parsed, it logs a warning and returns null.</summary>
    public OnlineTimeSpan? ReadWindow() => TryParseTimeToDist(TimeToDist, out var online, out var offline) ? new(online, offline) : null;

    public override string ToString() => $"id: {Id}, levelsPerDay: {LevelsPerDay}, timeToDist: {TimeToDist}, jitterOnLast: {JitterOnLast}";
}

/// <summary>The times of day between which a robot plays.</summary>
public readonly record struct OnlineTimeSpan(TimeSpan OnlineTime, TimeSpan OfflineTime)
{
    public static OnlineTimeSpan Default { get; } = new(TimeSpan.FromHours(8), TimeSpan.FromHours(23));

    public TimeSpan TotalOnlineTime => OfflineTime - OnlineTime;

    public static TimeSpan Multiply(TimeSpan span, int times) => TimeSpan.FromSeconds(span.TotalSeconds * times);

    /// <summary>
    /// The time played between two moments. If the start lies after that day's <see cref="OfflineTime"/>, the time between the two
    /// is subtracted, so the result may be negative.
    /// </summary>
    public TimeSpan CalculateOnlineTime(DateTime start, DateTime end)
    {
        if (start >= end)
            return TimeSpan.Zero;

        var from = start.TimeOfDay > OnlineTime ? start.TimeOfDay : OnlineTime;
        var to = end.TimeOfDay < OnlineTime ? OnlineTime : end.TimeOfDay > OfflineTime ? OfflineTime : end.TimeOfDay;
        return to - from + Multiply(TotalOnlineTime, (end.Date - start.Date).Days);
    }

    public override string ToString() => $"[{OnlineTime} : {OfflineTime}]";
}
