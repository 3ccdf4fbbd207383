using System.Globalization;

namespace Vantrel.Game.Tracking.Desire;

/// <summary>How the last chest came about. Shares and debts are given as texts of at most three decimals.</summary>
public sealed class Exp16TrackData
{
    public int CycleCoinUse { get; internal set; }
    public int CycleToolUse { get; internal set; }
    public int CoinAmount { get; internal set; }
    public int ToolAmount { get; internal set; }
    public float LevelId { get; internal set; }
    public string CoinConvertRate => Text(CoinShare);
    public string ToolConvertRate => Text(ToolShare);
    public string CoinsToBeIssued => Text(CoinsOwed);
    public string ToolsToBeIssued => Text(ToolsOwed);

    internal float CoinShare { get; set; }
    internal float ToolShare { get; set; }
    internal float CoinsOwed { get; set; }
    internal float ToolsOwed { get; set; }

    private static string Text(double value) => Math.Round(value, 3).ToString(CultureInfo.InvariantCulture);
}
