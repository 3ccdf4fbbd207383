using Vantrel.Game.Core;
using Vantrel.Game.Model.Profile;

namespace Vantrel.Game.Model.Race;

/// <summary>Makes the robots of a race from the table.</summary>
public static class RobotFactory
{
    private const float NamelessShare = 0.2f;
    private const int NameDigits = 8;

    /// <summary>The robots in order of id. Each enumeration draws names and speeds anew, so copy the result to keep them.</summary>
    public static IEnumerable<MagicRaceRobot> CreateMagicRaceRobots(int startId, int window) =>
        Database.Resolve<MagicRaceRobotData>()
            .QueryRobots(startId, window)
            .Select((config, position) => CreateRobot(config, isSlowest: position == 0));

    private static MagicRaceRobot CreateRobot(RobotConfig config, bool isSlowest)
    {
        if (config.ReadWindow() is not { } window)
            return CreateMagicFakerRaceRobot(config.Id);

        var speed = Math.Max(0, config.LevelsPerDay - (isSlowest ? Rng.Int(0, config.JitterOnLast) : 0));
        return new MagicRaceRobot(config.Id, CreateRobotName(), speed) { OnlineTimeSpan = window };
    }

    public static string CreateRobotName() => (Faker.RandomBool(NamelessShare) ? null : Faker.RandomName()) ?? NumberedName();

    /// <summary>Stands in for a row whose window cannot be read.</summary>
    public static MagicRaceRobot CreateMagicFakerRaceRobot(int id) => new(id, NumberedName(), speed: Rng.Int(3, 7));

    private static string NumberedName() => "Player" + Faker.RandomNumbers(NameDigits);
}
