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
