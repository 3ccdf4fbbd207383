namespace Vantrel.Game.Model.Layers;

public sealed class LevelConfigTable : SettingsAsset
{
    [Stored("configs")] public List<LevelConfig> Configs { get; init; } = [];
}

/// <summary>A row of a layer's table. The game reads only the level and the pack that its win unlocks (none below 1).</summary>
public readonly record struct LevelConfig(
    [property: Stored("levelId")] int LevelId,
    [property: Stored("length")] int Length,
    [property: Stored("width")] int Width,
    [property: Stored("number")] int Number,
    [property: Stored("pairMatchTime")] float PairMatchTime,
    [property: Stored("primaryCategoryId")] int PrimaryCategoryId,
    [property: Stored("secondaryCategoryId")] int SecondaryCategoryId,
    [property: Stored("unpackId")] int UnpackId,
    [property: Stored("packId")] int PackId);
