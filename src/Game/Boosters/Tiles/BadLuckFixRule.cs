using static Vantrel.Game.Model.Catalogue.MagicTileConfig;

namespace Vantrel.Game.Boosters.Tiles;

/// <summary>After three plays without a tile there is one.</summary>
internal sealed class BadLuckFixRule(IReadOnlyList<string> record) : SelectRule
{
    protected override IEnumerable<string>? Choices(IReadOnlyList<string> options, string? result) =>
        result == NullTileName && options.Count != 1 && IsStreak(record, 3, name => name == NullTileName) ? options.Where(name => name != NullTileName) : null;
}
