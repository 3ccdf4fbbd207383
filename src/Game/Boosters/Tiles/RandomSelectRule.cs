namespace Vantrel.Game.Boosters.Tiles;

internal sealed class RandomSelectRule : SelectRule
{
    protected override IEnumerable<string>? Choices(IReadOnlyList<string> options, string? result) => result == null ? options : null;
}
