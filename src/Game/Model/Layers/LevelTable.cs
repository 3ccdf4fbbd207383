namespace Vantrel.Game.Model.Layers;

/// <summary>The tables of one difficulty layer. They are loaded at first use, and again after a disposal.</summary>
public sealed class LevelTable : IDisposable
{
    private LevelConfigTable? _configs;
    private LevelGenerationSourceTable? _sources;

    [Stored("tableName")] public string TableName { get; init; } = "";
    [Stored("levelConfigTableAsset")] public string LevelConfigTableAsset { get; init; } = "";
    [Stored("levelGenerationSourceTableAsset")] public string LevelGenerationSourceTableAsset { get; init; } = "";

    public bool IsValid => TableName.Length > 0;
    public LevelConfigTable LevelConfigTable => _configs ??= Assets.Require<LevelConfigTable>(LevelConfigTableAsset);
    public LevelGenerationSourceTable LevelGenerationSourceTable =>
        _sources ??= Assets.Require<LevelGenerationSourceTable>(LevelGenerationSourceTableAsset);

    public void Release()
    {
        _configs = null;
        _sources = null;
    }

    public void Dispose() => Release();

    public override string ToString() => $"TableName: {TableName}";
}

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

public sealed class LevelGenerationSourceTable : SettingsAsset
{
    [Stored("generationSources")] public List<LevelGenerationSource> GenerationSources { get; init; } = [];
}

/// <summary>The size of a level that lies beyond a layer's table. Nothing in the game uses it.</summary>
public readonly record struct LevelGenerationSource(
    [property: Stored("levelId")] int LevelId,
    [property: Stored("length")] int Length,
    [property: Stored("width")] int Width,
    [property: Stored("number")] int Number)
{
    public override string ToString() => $"levelId: {LevelId}, length: {Length}, width: {Width}, number: {Number}";
}
