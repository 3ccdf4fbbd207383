using Vantrel.Game.Boosters.Tiles;

namespace Vantrel.Game.Tests.Boosters;

public sealed class TileDrawTests
{
    /// <summary>The record lists the earlier draws, oldest first; "null" stands for a level without a tile.</summary>
    [Theory]
    [InlineData("a b null", "", "a b null")]
    [InlineData("a b null", "null null null", "a b")]
    [InlineData("a b null", "a null null", "a b null")]
    [InlineData("a b null", "a b a", "null")]
    [InlineData("a b", "a b a", "a b")]
    [InlineData("a b null", "a a", "b null")]
    [InlineData("a", "a a a", "a")]
    [InlineData("null null", "null null null", "null")]
    [InlineData("", "", "null")]
    public void The_latest_results_decide_what_can_be_drawn(string options, string record, string possible)
    {
        using var host = Host.Headless();
        var logic = new MagicTileSelectLogic(new() { LevelConfigs = [new(7, Words(options))] });

        var drawn = Enumerable.Range(0, 60).Select(_ =>
        {
            // All rounds share one history, so a few other draws come first and end any streak of the round before.
            foreach (var result in Words($"z null {(record.StartsWith("null", StringComparison.Ordinal) ? "z" : "")} {record}"))
                MagicTileSelectLogic.RecordSelectResult(result);
            return logic.SelectMagicTile(7);
        });

        Assert.Equal(Words(possible), drawn.Distinct().Order(StringComparer.Ordinal));
    }

    private static string[] Words(string text) => text.Split(' ', StringSplitOptions.RemoveEmptyEntries);
}
