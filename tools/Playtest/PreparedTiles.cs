using Vantrel.Game.Core;
using Vantrel.Game.Model.MagicTiles;

namespace Vantrel.Playtest;

/// <summary>Takes the luck out of the draw of a magic tile.</summary>
public static class PreparedTiles
{
    /// <summary>Leaves a level only these tiles to draw from. Call it before the first level is built.</summary>
    public static void Force(int level, params string[] tiles)
    {
        var levels = Database.Resolve<MagicTilesData>().LevelConfigs;
        levels.RemoveAll(config => config.LevelId == level);
        levels.Add(new(level, tiles));
    }
}
