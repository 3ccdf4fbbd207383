/*
 * Registers each data table under "Data/" plus its name, with a function that reads and parses the
 * JSON file when it is called.
 */
using Vantrel.Game.Model.Catalogue;
using Vantrel.Game.Model.Layers;
using Vantrel.Game.Model.Levels;
using Vantrel.Game.Model.MagicTiles;
using Vantrel.Game.Model.Profile;
using Vantrel.Game.Model.Race;

namespace Vantrel.Content.Tables;

/// <summary>The game's data tables: each JSON file of this folder under "Data/" and its name.</summary>
public static class DataTables
{
    public static void Register()
    {
        Add<LevelDataRefactor>("LevelDataRefactor");
        Add<LevelDataRefactor>("LevelDataRefactorB");
        Add<LevelData>("LevelData");
        Add<LevelConfigTable>("Levels/PackUnlocks");
        Add<LevelGenerationSourceTable>("Levels/GenerationSources");
        Add<MagicTilesData>("MagicTilesData");
        Add<EntityData>("EntityData");
        // Both names read EntityData.json, but each has its own function and so parses the file
        // for itself.
        Add<EntityData>("EntityDataEasterEggs", file: "EntityData");
        Add<MagicEntityData>("MagicEntityData");
        Add<ItemData>("ItemData");
        Add<StarChestLevelData>("StarChestLevelData");
        Add<MagicRaceRobotData>("MagicRaceRobotData");
    }

    /// <summary>
    /// The file name defaults to the table's name. A read that yields null throws here, naming the
    /// table, so no caller receives a null table. Register itself does not notice a bad file.
    /// </summary>
    private static void Add<T>(string name, string? file = null) where T : class => Assets.Register($"Data/{name}", () =>
        Json.Read<T>(ContentFiles.Text($"Tables/{file ?? name}.json"))
            ?? throw new InvalidDataException($"The table \"{name}\" is empty."));
}
