using Vantrel.Game.Core.Records;
using Vantrel.Game.Model.Layers;

namespace Vantrel.Game.Logic.Difficulty;

/// <summary>The name of the player's group, inside the group record.</summary>
public sealed class GroupSlice(LevelLayerGroupStorage storage) : ScriptableStorageSlice<LevelLayerGroup, string?>
{
    protected override IRecordStorage<LevelLayerGroup> GetStorage() => storage;

    protected override string? GetData(LevelLayerGroup storageData) => storageData.Group;

    protected override void SetData(LevelLayerGroup storageData, string? data) => storageData.Group = data;
}

/// <summary>The recorded times, inside the group record.</summary>
public sealed class AveragePassTimeSlice(LevelLayerGroupStorage storage) : ScriptableStorageSlice<LevelLayerGroup, LevelsAveragePassTime>
{
    protected override IRecordStorage<LevelLayerGroup> GetStorage() => storage;

    protected override LevelsAveragePassTime GetData(LevelLayerGroup storageData) => storageData.AveragePassTime;

    protected override void SetData(LevelLayerGroup storageData, LevelsAveragePassTime data) => storageData.AveragePassTime = data;
}

/// <summary>The times in a file of their own. The game keeps them in the group record instead.</summary>
public sealed class LevelsAveragePassTimeStorage : ScriptableStorage<LevelsAveragePassTime>;

/// <summary>The group's name in a file of its own. The game keeps it in the group record instead.</summary>
public sealed class DynamicDifficultyGroupStorage : ScriptableStorage<DynamicDifficultyGroup>;
