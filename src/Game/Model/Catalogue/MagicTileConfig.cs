namespace Vantrel.Game.Model.Catalogue;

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
