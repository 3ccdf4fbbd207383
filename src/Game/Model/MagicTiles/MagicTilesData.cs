using Vantrel.Game.Core;

namespace Vantrel.Game.Model.MagicTiles;

/// <summary>How each magic tile changes a level's groups and time, and which tiles the first levels may draw.</summary>
[AddressablePath("Data/MagicTilesData")]
public sealed class MagicTilesData : SettingsAsset
{
    [Stored("magicTileConfigs")] public List<MagicTileConfig> MagicTileConfigs { get; init; } = [];
    [Stored("levelConfigs")] public List<MagicTilesLevelConfig> LevelConfigs { get; init; } = [];
    [Stored("_fullTileSet")] private string[]? AllTiles { get; set; }

    /// <summary>What a level without a list of its own draws from; "no tile" is one of the choices.</summary>
    public IReadOnlyList<string> FullTileSet => AllTiles ??= [.. MagicTileConfigs.Select(tile => tile.Name), MagicTileConfig.NullTileName];

    public IReadOnlyDictionary<string, MagicTileConfig> MagicTileConfigDict => field ??= MagicTileConfigs.ToDictionary(tile => tile.Name);
    public IReadOnlyDictionary<int, MagicTilesLevelConfig> LevelConfigDict => field ??= LevelConfigs.ToDictionary(level => level.LevelId);

    public (MagicTileConfig Config, bool Found) QueryMagicTileConfig(string magicTileName) => MagicTileConfigDict.Query(magicTileName);

    public (MagicTilesLevelConfig Config, bool Found) QueryLevelConfig(int levelId) => LevelConfigDict.Query(levelId);
}

/// <summary>How many groups of normal items and how many seconds a magic tile adds to a level. Either may be negative.</summary>
public readonly record struct MagicTileConfig(
    [property: Stored("name")] string Name,
    [property: Stored("tileChange")] int TileChange,
    [property: Stored("timeChange")] int TimeChange)
{
    /// <summary>The name that stands for no tile.</summary>
    public const string NullTileName = "null";

    public override string ToString() => $"Name: {Name}, TileChange: {TileChange}, TimeChange: {TimeChange}";
}

/// <summary>The tiles that one level may draw.</summary>
public readonly record struct MagicTilesLevelConfig([property: Stored("levelId")] int LevelId, [property: Stored("tiles")] string[] Tiles)
{
    public override string ToString() => $"levelId: {LevelId}, tiles: [{string.Join(',', Tiles ?? [])}]";
}
