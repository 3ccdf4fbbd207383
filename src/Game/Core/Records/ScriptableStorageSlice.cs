/*
 * Lets subclasses expose one value of a record by supplying its storage, getter and setter.
 */
namespace Vantrel.Game.Core.Records;

/// <summary>One value of a stored record as a settings asset.</summary>
public abstract class ScriptableStorageSlice<TRecord, TValue> : SettingsAsset, IStorableSlice<TValue> where TRecord : class
{
    public virtual TValue Data => Slice.Data;

    /// <summary>
    /// Built on first use and kept, so that its copy of the record lasts between reads.
    /// </summary>
    private StorableSlice<TRecord, TValue> Slice => field ??= new(GetStorage(), GetData, SetData);

    public void Commit(TValue data) => Slice.Commit(data);

    protected abstract IRecordStorage<TRecord> GetStorage();

    protected abstract TValue GetData(TRecord storageData);

    protected abstract void SetData(TRecord storageData, TValue data);
}
