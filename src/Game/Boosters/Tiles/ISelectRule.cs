namespace Vantrel.Game.Boosters.Tiles;

/// <summary>One step in the draw of a tile. It may replace the result of the steps before it.</summary>
internal interface ISelectRule
{
    void OnSelect(IReadOnlyList<string> options, ref string? result);
}
