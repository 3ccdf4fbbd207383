namespace Vantrel.Game.Core.Records;

/// <summary>One value inside a stored record.</summary>
public interface IStorableSlice<TValue>
{
    TValue Data { get; }

    void Commit(TValue data);
}

/// <summary>
/// Reads and commits one value of a record. It keeps its own copy of the record, apart from the storage's, but reads the file again
/// at the next use if that could not be read.
/// </summary>
public sealed class StorableSlice<TRecord, TValue>(
    IRecordStorage<TRecord> storage, Func<TRecord, TValue> getter, Action<TRecord, TValue> setter)
    : IStorableSlice<TValue> where TRecord : class
{
    private TRecord? _storageData;
    private bool _isStandIn;

    public TValue Data => getter(_storageData is null || _isStandIn ? Load() : _storageData);

    /// <summary>
    /// Reads the file again first, so that what others have saved in its other fields survives. A value that builds on a record
    /// which could not be read is dropped, or it would replace the stored one.
    /// </summary>
    public void Commit(TValue data)
    {
        if (_isStandIn)
        {
            Log.Warning($"A change to \"{storage.Key}\" is not saved, because the file could not be read before.");
            return;
        }
        var record = Load();
        setter(record, data);
        storage.Save(record);
    }

    private TRecord Load()
    {
        _storageData = storage.Load();
        _isStandIn = storage.LastLoadFailed;
        return _storageData;
    }
}

/// <summary>One value of a stored record as a settings asset.</summary>
public abstract class ScriptableStorageSlice<TRecord, TValue> : SettingsAsset, IStorableSlice<TValue> where TRecord : class
{
    public virtual TValue Data => Slice.Data;

    private StorableSlice<TRecord, TValue> Slice => field ??= new(GetStorage(), GetData, SetData);

    public void Commit(TValue data) => Slice.Commit(data);

    protected abstract IRecordStorage<TRecord> GetStorage();

    protected abstract TValue GetData(TRecord storageData);

    protected abstract void SetData(TRecord storageData, TValue data);
}
