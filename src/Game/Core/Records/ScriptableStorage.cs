/*
 * Lets a settings asset act as a record storage by forwarding to one made from its key.
 */
namespace Vantrel.Game.Core.Records;

/// <summary>A record storage as a settings asset that names its key.</summary>
public abstract class ScriptableStorage<T> : SettingsAsset, IRecordStorage<T>
{
    public string StorageKey { get; set => field = value.Trim(); } = "";

    public string Key => Storage.Key;

    public bool LastLoadFailed => Storage.LastLoadFailed;

    /// <summary>
    /// Made at the first use and then kept, so StorageKey must be set before that.
    /// </summary>
    private IRecordStorage<T> Storage => field ??= Create(StorageKey);

    public T Load() => Storage.Load();

    public void Clear() => Storage.Clear();

    public void Save(T data) => Storage.Save(data);

    protected virtual IRecordStorage<T> Create(string storageKey) => new RecordStorage<T>(storageKey);
}
