using System.Globalization;

namespace Vantrel.Game.Tracking.Desire;

/// <summary>
/// The figures from which the last chest's content was worked out, for analytics. The rates and the amounts still owed are texts
/// with at most three decimals.
/// </summary>
public sealed class Exp16TrackData
{
    public int CycleCoinUse { get; private set; }
    public int CycleToolUse { get; private set; }
    public int CoinAmount { get; private set; }
    public int ToolAmount { get; private set; }
    public float LevelId { get; private set; }
    public string CoinConvertRate { get; private set; } = Text(0);
    public string ToolConvertRate { get; private set; } = Text(0);
    public string CoinsToBeIssued { get; private set; } = Text(0);
    public string ToolsToBeIssued { get; private set; } = Text(0);

    internal void SetCoinToBeIssued(float owed) => CoinsToBeIssued = Text(owed);

    internal void SetToolToBeIssued(float owed) => ToolsToBeIssued = Text(owed);

    internal void SetAmount(int coin, int tool)
    {
        CoinAmount = coin;
        ToolAmount = tool;
    }

    internal void SetConvertRate(float coin, float tool)
    {
        CoinConvertRate = Text(coin);
        ToolConvertRate = Text(tool);
    }

    internal void SetCycleUse(int coin, int tool)
    {
        CycleCoinUse = coin;
        CycleToolUse = tool;
    }

    internal void SetLevelId(float levelId) => LevelId = levelId;

    private static string Text(double value) => Math.Round(value, 3).ToString(CultureInfo.InvariantCulture);
}
