using System.Globalization;
using Vantrel.Game.Core;

namespace Vantrel.Game.Model.Race;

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
