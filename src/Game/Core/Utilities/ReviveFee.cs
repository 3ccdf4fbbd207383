namespace Vantrel.Game.Core.Utilities;

/// <summary>What going on after a loss costs: more with each revive of a play, up to a limit.</summary>
public static class ReviveFee
{
    private const int FirstFee = 100;
    private const int FeeStep = 50;
    private const int HighestFee = 200;

    public static int GetGoldFromReviveCount(int reviveCount) => Math.Min(FirstFee + FeeStep * reviveCount, HighestFee);
}
