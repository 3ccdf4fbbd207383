/*
 * Wraps a level and adds what its magic tiles bring, computing the totals on each read.
 * ApplyConfig is to be called once for each tile drawn; Reset drops the tiles again but keeps
 * PairMatchTime.
 */
using Vantrel.Game.Core;
using Vantrel.Game.Model.Levels;

namespace Vantrel.Game.Model.MagicTiles;

/// <summary>A level together with the groups and the time that its magic tiles bring.</summary>
public sealed class MagicTilesLevel(ILevel level) : ILevel, IPairMatchTimeLimit, IResettable
{
    private int _tileNumber;

    public int Identifier => level.Identifier;
    public int Length => level.Length;
    public int Width => level.Width;
    public int MatchRequiredNum => level.MatchRequiredNum;
    public int PairMatchNum => level.PairMatchNum + _tileNumber;
    /// <summary>
    /// The fraction is cut once, on the whole product: a base of 120, two tiles, a PairMatchTime of
    /// 2.75 and a TimeChange of -10 give 120 + 5 - 10 = 115.
    /// </summary>
    public int Duration => level.Duration + (int)MathF.Floor(PairMatchTime * _tileNumber) + TimeChange;

    /// <summary>The normal groups that the tiles add; negative when they take some away.</summary>
    public int TileNumberChange { get; private set; }

    public int TimeChange { get; private set; }

    public float PairMatchTime { get; set => field = Level.ClampPairMatchTime(value); } =
        Level.ClampPairMatchTime((level as IPairMatchTimeLimit)?.PairMatchTime ?? Level.PairMatchMinTime);

    public void ApplyConfig(MagicTileConfig magicTileConfig)
    {
        // Each tile brings one group of its own, counted apart from the normal groups in
        // TileChange.
        _tileNumber++;
        TileNumberChange += magicTileConfig.TileChange;
        TimeChange += magicTileConfig.TimeChange;
    }

    public void Reset() => _tileNumber = TileNumberChange = TimeChange = 0;

    public override string ToString() =>
        $"Identifier: {Identifier}, Length: {Length}, Width: {Width}, PairMatchNum: {PairMatchNum}, " +
        $"MatchRequiredNum: {MatchRequiredNum}, Duration: {Duration}, PairMatchTime: {PairMatchTime}, TileNumberChange: {TileNumberChange}";
}
