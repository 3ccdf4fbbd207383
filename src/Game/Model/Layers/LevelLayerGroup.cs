using R3;
using Vantrel.Game.Core.Records;

namespace Vantrel.Game.Model.Layers;

/// <summary>The saved record of which difficulty group the player was put in, and of the times that decided it.</summary>
public sealed class LevelLayerGroup
{
    [Stored("groupName")] public string? Group { get; set; }
    [Stored("levelsAveragePassTime")] public LevelsAveragePassTime AveragePassTime { get; set; } = new();
    [Stored("isActivated")] public bool IsActivated { get; private set; }

    public void Active() => IsActivated = true;
}

public sealed class LevelsAveragePassTime
{
    [Stored("times")] private List<float> Times { get; set; } = [];

    /// <summary>The mean of the recorded seconds; 0 without any.</summary>
    public float Value => Times.DefaultIfEmpty().Average();

    public void Record(float time) => Times.Add(time);
}

/// <summary>The loading scene and the level scene share one.</summary>
public sealed class LevelLayerGroupStorage : ScriptableStorage<LevelLayerGroup>
{
    public const string Address = "Storages/LevelLayerGroup";

    public static LevelLayerGroupStorage Shared => Assets.Require<LevelLayerGroupStorage>(Address);

    public void ClearStorage() => Clear();
}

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

public readonly record struct DynamicDifficultyGroup([property: Stored("name")] string Name);

/// <summary>The group's name in a file of its own. Nothing in the game uses it: the group record holds the name.</summary>
public sealed class DynamicDifficultyGroupStorage : ScriptableStorage<DynamicDifficultyGroup>;

/// <summary>The times in a file of their own. Nothing in the game uses it: the group record holds them.</summary>
public sealed class LevelsAveragePassTimeStorage : ScriptableStorage<LevelsAveragePassTime>;
