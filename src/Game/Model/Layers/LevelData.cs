using Vantrel.Game.Core;
using Vantrel.Game.Core.Utilities;

namespace Vantrel.Game.Model.Layers;

/// <summary>
/// One table of levels for each difficulty layer. The game takes from it which level unlocks which pack. The level that is
/// played always comes from <see cref="Levels.LevelDataRefactor"/>, which has no layers.
/// </summary>
[AddressablePath("Data/LevelData")]
public sealed class LevelData : SettingsAsset
{
    public const string DefaultTableName = LevelLayer.Default;

    private LevelTable? _currentLevelTable;
    private Dictionary<int, LevelConfig>? _levelConfigDict;

    [Stored("levelTables")] public List<LevelTable> LevelTables { get; init; } = [];
    [Stored("levelLayerFilterTable")] public LevelLayerFilterTable LevelLayerFilterTable { get; init; } = new();

    /// <summary>The levels after which the layer may be raised.</summary>
    [Stored("levelLayerCheckLevelIds")] public List<int> LevelLayerCheckLevelIds { get; init; } = [];

    public bool LevelLayerEnable { get; set; }

    public LevelTable CurrentLevelTable => _currentLevelTable ?? ChooseLevelTable(DefaultTableName);
    public IReadOnlyList<LevelConfig> LevelConfigs => CurrentLevelTable.LevelConfigTable.Configs;
    public IReadOnlyList<LevelGenerationSource> LevelGenerationSources => CurrentLevelTable.LevelGenerationSourceTable.GenerationSources;
    public IReadOnlyDictionary<int, LevelConfig> LevelConfigDict => _levelConfigDict ??= LevelConfigs.ToDictionary(row => row.LevelId);
    public int MaxMainLevel => LevelConfigDict.Keys.Max();

    public void ChooseLevelLayer(string? layerName)
    {
        if (!string.IsNullOrWhiteSpace(layerName) && !IsSameLayer(layerName, _currentLevelTable))
            ChooseLevelTable(layerName);
    }

    public static bool IsSameLayer(string? layerName, LevelTable? levelTable) =>
        levelTable is not null && levelTable.TableName == layerName;

    /// <summary>Activates the table of that name, or else the first one.</summary>
    public LevelTable ChooseLevelTable(string tableName)
    {
        var chosen = LevelTables.Find(table => table.TableName == tableName) ?? LevelTables[0];
        _currentLevelTable?.Dispose();
        ResetOnLevelTableChange();
        return _currentLevelTable = chosen;
    }

    public void ResetOnLevelTableChange() => _levelConfigDict = null;

    public (LevelConfig Config, bool Found) QueryMainLevel(int levelId) => LevelConfigDict.Query(levelId);

    /// <summary>The levels whose win unlocks a pack.</summary>
    public IEnumerable<int> QueryAllUnpackLevels() => LevelConfigs.Where(row => row.UnpackId > 0).Select(row => row.LevelId);

    public (int LevelId, bool Found) QueryNextUnpackLevel(int levelId) => First(QueryAllUnpackLevels().Where(id => id >= levelId).Order());

    public (int LevelId, bool Found) QueryPreviousUnpackLevel(int levelId) =>
        First(QueryAllUnpackLevels().Where(id => id < levelId).OrderDescending());

    private static (int, bool) First(IEnumerable<int> levelIds) => levelIds.Select(id => (id, true)).FirstOrDefault();

    /// <summary>Levels beyond the table cycle through the generation sources.</summary>
    public LevelGenerationSource QueryLevelGenerationSource(int levelId) =>
        levelId <= MaxMainLevel ? default : LevelGenerationSources[(levelId - MaxMainLevel - 1) % LevelGenerationSources.Count];

    /// <summary>Switches the check levels on. Nothing in the game uses it.</summary>
    public void EnableLevelLayer() => LevelLayerEnable = true;

    public bool IsLayerCheckLevel(int levelId) => LevelLayerEnable && LevelLayerCheckLevelIds.Contains(levelId);

    public (LevelLayerFilter Filter, bool Valid) QueryLevelFilter(string? filterId)
    {
        var found = LevelLayerFilterTable.Filters.Find(filter => filter.FilterId == filterId);
        return (found, found.IsValid);
    }

    public LevelConfig RandomLevel() => LevelConfigs.Random();

    public void ChooseVariant() => Logger.Log("LevelData ChooseVariant");
}

public sealed class LevelLayerFilterTable
{
    [Stored("filters")] public List<LevelLayerFilter> Filters { get; init; } = [];
}

/// <summary>The test that a player of a layer must pass to rise to the next one. Nothing in the game uses it.</summary>
public readonly record struct LevelLayerFilter(
    [property: Stored("filterId")] string FilterId,
    [property: Stored("testNumber")] int TestNumber,
    [property: Stored("timesToRestore")] int TimesToRestore)
{
    public bool IsValid => !string.IsNullOrEmpty(FilterId) && TestNumber > 0;

    public override string ToString() => $"FilterId: {FilterId}, TestNumber: {TestNumber}, TimesToRestore: {TimesToRestore}";
}
