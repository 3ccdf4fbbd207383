namespace Vantrel.Game.Home.Records.Entities;

/// <summary>The progress toward a chest that has not been opened yet, and how much of it came last.</summary>
public sealed record Chest(int Progress, int UnlockRequired, int AddedProgress)
{
    /// <summary>The chests that are ready.</summary>
    public int Count => CountAt(Progress);

    /// <summary>The chests that the last <paramref name="value"/> of the progress has filled.</summary>
    public int CalculateNewChestCountByReduceProgress(int value) => Count - CountAt(Progress - value);

    /// <summary>How far the next chest was before the last <paramref name="value"/> came.</summary>
    public int CalculateOverflowValueByReduceProgress(int value) =>
        UnlockRequired == 0 ? Progress - value : (Progress - value) % UnlockRequired;

    private int CountAt(int progress) => UnlockRequired == 0 ? 0 : progress / UnlockRequired;
}
