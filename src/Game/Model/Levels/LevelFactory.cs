/*
 * Builds level 1 from fixed values and every other level from its row in LevelDataRefactor, on an
 * area of fixed size.
 */
using Vantrel.Game.Core;

namespace Vantrel.Game.Model.Levels;

/// <summary>Turns a level number into the level that is played.</summary>
public static class LevelFactory
{
    private const int TutorialId = 1;

    public static Level CreateMainLevel(int levelId)
    {
        // Returns before the table is asked: 9 items make 3 groups, and the time limit stays 0 and
        // the pack -1.
        if (levelId == TutorialId)
            return new Level(length: 5, width: 5, TutorialId, entityCount: 9);

        var level = CreateLevelForRefactorLevelConfig(QueryRefactorLevelConfig(levelId), levelId);
        Logger.Log(level.ToString());
        return level;
    }

    public static LevelConfigRefactor QueryRefactorLevelConfig(int levelId) =>
        Database.Resolve<LevelDataRefactor>().QueryMainLevel(levelId);

    /// <summary>
    /// Level divides the item count by SetSize again, so 20 groups pass as 60 items. A count of 0
    /// makes Level fill the area instead: 150 items, 50 groups.
    /// </summary>
    public static Level CreateLevelForRefactorLevelConfig(LevelConfigRefactor config, int levelId) =>
        new(length: 10, width: 15, levelId, config.PairCount * Level.SetSize)
        {
            PackId = config.PackId,
            ModelCount = config.ModelCount,
            PairCount = config.PairCount,
            LevelLimitDuration = config.TimeLimit,
        };
}
