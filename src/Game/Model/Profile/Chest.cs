namespace Vantrel.Game.Model.Profile;

/// <summary>A counter of points. Every <see cref="UnlockRequired"/> points that are not yet spent open one chest.</summary>
public sealed class Chest : IStoredRecord
{
    [Stored("totalValue")] public int TotalValue { get; private set; }

    /// <summary>The points spent on chests already opened.</summary>
    [Stored("unlockedValue")] public int UnlockedValue { get; set; }

    /// <summary>Chests granted in advance, which open without spending points.</summary>
    [Stored("extraCount")] public int ExtraCount { get; set; }

    [Stored("migrated")] public bool MigrateState { get; set; }
    [Stored("lastAddedValue")] public int LastAddedProgress { get; private set; }

    public int UnlockRequired { get; set => field = Math.Max(1, value); } = 1;

    public int CanUnlockCount => Pending / UnlockRequired;
    public bool CanUnlock => CanUnlockCount > 0;
    public int OverflowValue => Pending % UnlockRequired;
    public float Progress => (float)OverflowValue / UnlockRequired;

    private int Pending => TotalValue - UnlockedValue;

    public bool Unlock()
    {
        if (!CanUnlock)
            return false;

        if (ExtraCount > 0)
            ExtraCount--;
        else
            UnlockedValue += UnlockRequired;
        return true;
    }

    /// <summary>
    /// Adds points. With <paramref name="removeLastValue"/> they replace the points added last, as when an ad has multiplied a
    /// reward.
    /// </summary>
    public void AddTotalValue(int value, bool removeLastValue)
    {
        if (removeLastValue)
            TotalValue -= LastAddedProgress;
        LastAddedProgress = 0;
        MergeTotalValue(value);
    }

    /// <summary>Adds points as part of the last addition.</summary>
    public void MergeTotalValue(int value)
    {
        var added = Math.Max(0, value);
        LastAddedProgress += added;
        TotalValue += added;
    }

    /// <summary>Gives up the points not yet spent.</summary>
    public void ThrowOverFlowValue() => TotalValue = Math.Min(TotalValue, UnlockedValue);

    public void MigrateTotalValue(int value) => TotalValue = value;

    // Earlier versions could store a negative count of extra chests, for chests that the player owed. Each of them is settled by
    // spending one point.
    void IStoredRecord.AfterRead()
    {
        if (ExtraCount >= 0)
            return;

        UnlockedValue -= ExtraCount;
        ExtraCount = 0;
    }
}
