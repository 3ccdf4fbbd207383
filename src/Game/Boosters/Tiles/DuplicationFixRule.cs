using static Vantrel.Game.Model.Catalogue.MagicTileConfig;

namespace Vantrel.Game.Boosters.Tiles;

/// <summary>No tile comes three times in a row.</summary>
internal sealed class DuplicationFixRule(IReadOnlyList<string> record) : SelectRule
{
    protected override IEnumerable<string>? Choices(IReadOnlyList<string> options, string? result) =>
        result != NullTileName && options.Count != 1 && IsStreak(record, 2, name => name == result)
            ? options.Where(name => name != result)
            : null;
}
