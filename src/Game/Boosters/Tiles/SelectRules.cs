using static Vantrel.Game.Model.Catalogue.MagicTileConfig;

namespace Vantrel.Game.Boosters.Tiles;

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

    protected static bool IsStreak(IReadOnlyList<string> record, int length, Func<string, bool> belongs) => record.TakeWhile(belongs).Count() >= length;
}

internal sealed class RandomSelectRule : SelectRule
{
    protected override IEnumerable<string>? Choices(IReadOnlyList<string> options, string? result) => result == null ? options : null;
}

/// <summary>After three plays without a tile there is one.</summary>
internal sealed class BadLuckFixRule(IReadOnlyList<string> record) : SelectRule
{
    protected override IEnumerable<string>? Choices(IReadOnlyList<string> options, string? result) =>
        result == NullTileName && options.Count != 1 && IsStreak(record, 3, name => name == NullTileName) ? options.Where(name => name != NullTileName) : null;
}

/// <summary>After three plays with a tile there is none, where the level allows that.</summary>
internal sealed class GoodLuckFixRule(IReadOnlyList<string> record) : SelectRule
{
    protected override IEnumerable<string>? Choices(IReadOnlyList<string> options, string? result) =>
        result != NullTileName && options.Contains(NullTileName) && IsStreak(record, 3, name => name != NullTileName) ? [NullTileName] : null;
}

/// <summary>No tile comes three times in a row.</summary>
internal sealed class DuplicationFixRule(IReadOnlyList<string> record) : SelectRule
{
    protected override IEnumerable<string>? Choices(IReadOnlyList<string> options, string? result) =>
        result != NullTileName && options.Count != 1 && IsStreak(record, 2, name => name == result) ? options.Where(name => name != result) : null;
}
