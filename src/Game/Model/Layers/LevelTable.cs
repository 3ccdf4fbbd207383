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
