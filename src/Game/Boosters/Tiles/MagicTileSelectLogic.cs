using Vantrel.Game.Model.Catalogue;
using Vantrel.Game.Model.MagicTiles;

namespace Vantrel.Game.Boosters.Tiles;

/// <summary>Draws a tile from those that a level offers. The results of the last plays keep streaks of luck short.</summary>
public sealed class MagicTileSelectLogic(MagicTilesData data)
{
    private const int RecordLength = 3;

    private static readonly HostLocal<List<string>> _record = new(() => []);

    private readonly ISelectRule[] _selectRules =
    [
        new RandomSelectRule(),
        new BadLuckFixRule(_record.Value),
        new GoodLuckFixRule(_record.Value),
        new DuplicationFixRule(_record.Value),
    ];

    /// <summary>The latest results of this run of the game, newest first.</summary>
    public static IReadOnlyList<string> SelectedMagicTileRecord => _record.Value;

    /// <summary>The name of a tile, or "null" for a play without one.</summary>
    public string SelectMagicTile(int levelId)
    {
        var options = data.QueryLevelConfig(levelId) is (var level, true) ? level.Tiles ?? [] : data.FullTileSet;
        string? result = null;
        foreach (var rule in _selectRules)
            rule.OnSelect(options, ref result);
        result ??= MagicTileConfig.NullTileName;
        RecordSelectResult(result);
        return result;
    }

    public static void RecordSelectResult(string result)
    {
        var record = _record.Value;
        record.Insert(0, result);
        if (record.Count > RecordLength)
            record.RemoveAt(RecordLength);
    }
}
