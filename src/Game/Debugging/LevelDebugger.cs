/*
 * Swaps a level or entity factory waiting in DebugModels into the caller's variables. The two
 * methods work independently, and when nothing is waiting the ref arguments keep their values.
 */
using Vantrel.Game.Core;
using Vantrel.Game.Model.Factories;
using Vantrel.Game.Model.Levels;
using Vantrel.Game.Session;

namespace Vantrel.Game.Debugging;

/// <summary>Puts what the debug tools have prepared into the game that is being made, and uses it up.</summary>
public static class LevelDebugger
{
    public static void InsteadLevel(DebugModels debugModels, ref ILevel level, ref int levelId)
    {
        if (debugModels.Level is not { } prepared)
            return;
        level = prepared;
        levelId = prepared.Identifier;
        // Clearing the slot limits the swap to one game; otherwise each later game would get the
        // same debug level.
        debugModels.Level = null;
        Logger.Log($"CreateGame Instead With DebugLevel{levelId}");
    }

    public static void InsteadEntityFactory(DebugModels debugModels, ref EntityFactory entityFactory)
    {
        if (debugModels.EntityFactory is not { } prepared)
            return;
        entityFactory = prepared;
        debugModels.EntityFactory = null;
        Logger.Log($"CreateGame Instead With DebugEntityFactory {entityFactory}");
    }
}
