using Vantrel.Game.Model.MagicTiles;
using static Vantrel.Game.Model.MagicTiles.MagicTileConfig;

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

/// <summary>One step in the draw of a tile. It may replace the result of the steps before it.</summary>
internal interface ISelectRule
{
    void OnSelect(IReadOnlyList<string> options, ref string? result);
}

/// <summary>A rule that draws anew from some of the options when its condition holds.</summary>
internal abstract class SelectRule : ISelectRule
{
    public void OnSelect(IReadOnlyList<string> options, ref string? result)
    {
        if (Choices(options, result)?.ToArray() is not { } choices)
            return;
        result = choices.Length > 0 ? Rng.Choice(choices) : NullTileName;
        Log.Info($"{GetType().Name} => {result}");
    }

    /// <summary>Null leaves the result as it is.</summary>
    protected abstract IEnumerable<string>? Choices(IReadOnlyList<string> options, string? result);

    protected static bool IsStreak(IReadOnlyList<string> record, int length, Func<string, bool> belongs) =>
        record.TakeWhile(belongs).Count() >= length;
}

internal sealed class RandomSelectRule : SelectRule
{
    protected override IEnumerable<string>? Choices(IReadOnlyList<string> options, string? result) => result is null ? options : null;
}

/// <summary>No tile comes three times in a row.</summary>
internal sealed class DuplicationFixRule(IReadOnlyList<string> record) : SelectRule
{
    protected override IEnumerable<string>? Choices(IReadOnlyList<string> options, string? result) =>
        result != NullTileName && options.Count != 1 && IsStreak(record, 2, name => name == result)
            ? options.Where(name => name != result)
            : null;
}

/// <summary>After three plays in a row without a tile, the next one gets a tile.</summary>
internal sealed class BadLuckFixRule(IReadOnlyList<string> record) : SelectRule
{
    protected override IEnumerable<string>? Choices(IReadOnlyList<string> options, string? result) =>
        result == NullTileName && options.Count != 1 && IsStreak(record, 3, name => name == NullTileName)
            ? options.Where(name => name != NullTileName)
            : null;
}

/// <summary>After three plays in a row with a tile, the next one gets none, if the level allows that.</summary>
internal sealed class GoodLuckFixRule(IReadOnlyList<string> record) : SelectRule
{
    protected override IEnumerable<string>? Choices(IReadOnlyList<string> options, string? result) =>
        result != NullTileName && options.Contains(NullTileName) && IsStreak(record, 3, name => name != NullTileName)
            ? [NullTileName]
            : null;
}
