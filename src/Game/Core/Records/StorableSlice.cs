namespace Vantrel.Game.Core.Records;

/// <summary>Reads and commits one value of a record. It keeps its own copy of the record, apart from the storage's.</summary>
public sealed class StorableSlice<TRecord, TValue>(
    IRecordStorage<TRecord> storage, Func<TRecord, TValue> getter, Action<TRecord, TValue> setter)
    : IStorableSlice<TValue> where TRecord : class
{
    private TRecord? _storageData;

    public TValue Data => getter(_storageData ??= storage.Load());

    /// <summary>Reads the file again first, so that what others have saved in its other fields survives.</summary>
    public void Commit(TValue data)
    {
        _storageData = storage.Load();
        setter(_storageData, data);
        storage.Save(_storageData);
    }
}
