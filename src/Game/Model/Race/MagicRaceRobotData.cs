using System.Globalization;
using Vantrel.Game.Core;
using Vantrel.Game.Model.Profile;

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

/// <summary>Makes the robots of a race from the table.</summary>
public static class RobotFactory
{
    private const float NamelessShare = 0.2f;

    /// <summary>
    /// The robots in order of id, no two of them with the same name. Each enumeration draws names and speeds anew, so copy the result to
    /// keep them.
    /// </summary>
    public static IEnumerable<MagicRaceRobot> CreateMagicRaceRobots(int startId, int window)
    {
        List<string> takenNames = [];
        foreach (var (position, config) in Database.Resolve<MagicRaceRobotData>().QueryRobots(startId, window).Index())
        {
            var robot = CreateRobot(config, isSlowest: position == 0, takenNames);
            takenNames.Add(robot.Name);
            yield return robot;
        }
    }

    private static MagicRaceRobot CreateRobot(RobotConfig config, bool isSlowest, IReadOnlyCollection<string> takenNames)
    {
        if (config.ReadWindow() is not { } window)
            return CreateMagicFakerRaceRobot(config.Id);

        var speed = Math.Max(0, config.LevelsPerDay - (isSlowest ? Rng.Int(0, config.JitterOnLast) : 0));
        return new MagicRaceRobot(config.Id, CreateRobotName(takenNames), speed) { OnlineTimeSpan = window };
    }

    public static string CreateRobotName(IReadOnlyCollection<string> takenNames) =>
        (Faker.RandomBool(NamelessShare) ? null : Faker.RandomName(takenNames)) ?? Faker.NumberedName();

    /// <summary>Stands in for a row whose window cannot be read.</summary>
    public static MagicRaceRobot CreateMagicFakerRaceRobot(int id) => new(id, Faker.NumberedName(), speed: Rng.Int(3, 7));
}
