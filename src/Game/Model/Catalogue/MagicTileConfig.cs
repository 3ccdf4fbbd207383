namespace Vantrel.Game.Model.Catalogue;

/// <summary>The normal groups and the seconds that a tile adds to a level; either may be negative.</summary>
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
