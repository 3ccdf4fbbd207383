namespace Vantrel.Game.Core.Records;

/// <summary>One record under one key.</summary>
public interface IRecordStorage<T>
{
    string Key { get; }

    /// <summary>Reads the record anew; one that is missing, damaged or unreadable gives a fresh record.</summary>
    T Load();

    /// <summary>The latest load got no record from a file that is there, so what it gave only stands in and is not to be saved.</summary>
    bool LastLoadFailed { get; }

    void Clear();

    void Save(T data);
}

/// <summary>A record in a JSON file.</summary>
public class RecordStorage<T>(string key, Func<T>? create = null) : JsonFile<T>(key, create), IRecordStorage<T>;

/// <summary>A record storage as a settings asset that names its key.</summary>
public abstract class ScriptableStorage<T> : SettingsAsset, IRecordStorage<T>
{
    public string StorageKey { get; set => field = value.Trim(); } = "";

    public string Key => Storage.Key;

    public bool LastLoadFailed => Storage.LastLoadFailed;

    private IRecordStorage<T> Storage => field ??= Create(StorageKey);

    public T Load() => Storage.Load();

    public void Clear() => Storage.Clear();

    public void Save(T data) => Storage.Save(data);

    protected virtual IRecordStorage<T> Create(string storageKey) => new RecordStorage<T>(storageKey);
}
