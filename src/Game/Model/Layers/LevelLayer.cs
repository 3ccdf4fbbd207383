using Vantrel.Game.Core.Records;

namespace Vantrel.Game.Model.Layers;

/// <summary>The names of the five difficulty layers, numbered from 1.</summary>
public static class LevelLayer
{
    public const string Default = "default";
    public const string Base = "base";
    public const string Normal = "normal";
    public const string Middle = "middle";
    public const string High = "high";
    public const string Top = "top";

    private static string[] Layers { get; } = [Base, Normal, Middle, High, Top];

    public static int ToLayerInt(string? name) => Array.IndexOf(Layers, name) + 1;

    public static string ToLayerName(int number) => Layers.ElementAtOrDefault(number - 1) ?? Default;

    public static string NextLayer(string? name) => name == Top ? Top : ToLayerName(ToLayerInt(name) + 1);
}

/// <summary>The saved record of which difficulty group the player was put in, and of the times that decided it.</summary>
public sealed class LevelLayerGroup
{
    [Stored("groupName")] public string? Group { get; set; }
    [Stored("levelsAveragePassTime")] public LevelsAveragePassTime AveragePassTime { get; set; } = new();
    [Stored("isActivated")] public bool IsActivated { get; private set; }

    public void Active() => IsActivated = true;
}

public readonly record struct DynamicDifficultyGroup([property: Stored("name")] string Name);

/// <summary>Stores which difficulty group the player is in. The loading scene and the level scene share one.</summary>
public sealed class LevelLayerGroupStorage : ScriptableStorage<LevelLayerGroup>
{
    public const string Address = "Storages/LevelLayerGroup";

    public static LevelLayerGroupStorage Shared => Assets.Require<LevelLayerGroupStorage>(Address);

    public void ClearStorage() => Clear();
}
