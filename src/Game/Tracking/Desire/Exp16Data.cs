/*
 * Holds the chest figures and two ledgers of per-level counts, and converts the ledgers to and
 * from arrays for storage. Changes to a ledger's records pass through Set, which keeps the running
 * totals equal to the sum of the records.
 */
namespace Vantrel.Game.Tracking.Desire;

/// <summary>The stored state of <see cref="Exp16DataTool"/>.</summary>
internal sealed class Exp16Data : IStoredRecord
{
    /// <summary>
    /// Filled just before a write and read just after a load; in between, the ledgers hold the
    /// current state.
    /// </summary>
    [Stored("goldRecordDataList")] private RecordData[] _goldRecords = [];
    [Stored("propRecordDataList")] private RecordData[] _propRecords = [];

    public DesireLedger Gold { get; } = new();
    public DesireLedger Props { get; } = new();

    [Stored("cycleCoinUse")] public int CycleCoinUse { get; set; }
    [Stored("cyclePropUse")] public int CyclePropUse { get; set; }
    [Stored("coinsToBeIssued")] public float CoinsToBeIssued { get; set; }
    [Stored("propsToBeIssued")] public float PropsToBeIssued { get; set; }

    public void ClearCycleData() => CycleCoinUse = CyclePropUse = 0;

    void IStoredRecord.BeforeWrite()
    {
        _goldRecords = Gold.ToArray();
        _propRecords = Props.ToArray();
    }

    void IStoredRecord.AfterRead()
    {
        // Replaying the records through Set also rebuilds the totals, which are not stored.
        Array.ForEach(_goldRecords, Gold.Set);
        Array.ForEach(_propRecords, Props.Set);
    }
}

/// <summary>
/// Counts, for each recent level, how often the player ran short of a resource and how often they went and got some. The ratio of
/// the two is the player's "desire" for it.
/// </summary>
internal sealed class DesireLedger
{
    private readonly OrderedDictionary<int, RecordData> _records = [];

    public int Count => _records.Count;
    public IEnumerable<int> Levels => _records.Keys;
    public int Shortages { get; private set; }
    public int Gains { get; private set; }
    /// <summary>
    /// With 4 shortages and 3 gains this is 0.75. It can exceed 1, and is 0 without shortages,
    /// which avoids dividing by zero.
    /// </summary>
    public float Desire => Shortages == 0 ? 0 : (float)Gains / Shortages;

    public RecordData[] ToArray() => [.. _records.Values];

    public bool Has(int level) => _records.ContainsKey(level);

    public bool TryAdd(int level) => _records.TryAdd(level, new(level, 0, 0));

    /// <summary>
    /// Adds to an existing record only; for an unknown level it changes nothing and returns false.
    /// </summary>
    public bool TryCount(int level, int shortages = 0, int gains = 0)
    {
        if (!_records.TryGetValue(level, out var record))
            return false;
        Set(new(level, record.NotEnoughCount + shortages, record.ActivelyObtainCount + gains));
        return true;
    }

    public void Set(RecordData record)
    {
        // An unknown level yields a zeroed record, so its full counts are added. Raising a level
        // from 2 shortages to 3 adds just 1.
        var old = _records.GetValueOrDefault(record.LevelId);
        Shortages += record.NotEnoughCount - old.NotEnoughCount;
        Gains += record.ActivelyObtainCount - old.ActivelyObtainCount;
        _records[record.LevelId] = record;
    }

    public void Remove(int level)
    {
        // Zeroing the record first takes its counts out of the totals.
        Set(new(level, 0, 0));
        _records.Remove(level);
    }
}

internal readonly record struct RecordData(
    [property: Stored("levelId")] int LevelId,
    [property: Stored("notEnoughCount")] int NotEnoughCount,
    [property: Stored("activelyObtainCount")] int ActivelyObtainCount);
