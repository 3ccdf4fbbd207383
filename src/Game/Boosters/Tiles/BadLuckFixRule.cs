using static Vantrel.Game.Model.Catalogue.MagicTileConfig;

namespace Vantrel.Game.Boosters.Tiles;

/// <summary>After three plays in a row without a tile, the next one gets a tile.</summary>
internal sealed class BadLuckFixRule(IReadOnlyList<string> record) : SelectRule
{
    protected override IEnumerable<string>? Choices(IReadOnlyList<string> options, string? result) =>
        result == NullTileName && options.Count != 1 && IsStreak(record, 3, name => name == NullTileName)
            ? options.Where(name => name != NullTileName)
            : null;
}
