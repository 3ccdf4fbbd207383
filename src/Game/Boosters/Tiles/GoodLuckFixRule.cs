using static Vantrel.Game.Model.Catalogue.MagicTileConfig;

namespace Vantrel.Game.Boosters.Tiles;

/// <summary>After three plays in a row with a tile, the next one gets none, if the level allows that.</summary>
internal sealed class GoodLuckFixRule(IReadOnlyList<string> record) : SelectRule
{
    protected override IEnumerable<string>? Choices(IReadOnlyList<string> options, string? result) =>
        result != NullTileName && options.Contains(NullTileName) && IsStreak(record, 3, name => name != NullTileName)
            ? [NullTileName]
            : null;
}
