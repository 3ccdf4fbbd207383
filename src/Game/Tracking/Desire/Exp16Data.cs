namespace Vantrel.Game.Tracking.Desire;

/// <summary>The stored state of <see cref="Exp16DataTool"/>.</summary>
internal sealed class Exp16Data : IStoredRecord
{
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
        Array.ForEach(_goldRecords, Gold.Set);
        Array.ForEach(_propRecords, Props.Set);
    }
}
