namespace Vantrel.Engine.Storage;

/// <summary>
/// One record in one JSON file of the data directory. A missing or empty file gives a fresh record. A damaged one is set aside
/// as ".bad". One that the disk refuses to read is left alone: the game goes on with a fresh record that is never saved over it.
/// </summary>
/// <param name="key">The file's name, relative to the data directory.</param>
/// <param name="create">Makes the fresh record; without it the record's parameterless constructor does.</param>
public class JsonFile<T>(string key, Func<T>? create = null)
{
    private readonly SavedFile _saves = SavedFile.At(Files.PathOf(key));
    private (bool IsLoaded, T Record) _data;
    private bool _dataIsStandIn;

    public string Key => key;

    /// <summary>Fixed when the object is made, so that a late save cannot land in the directory of another host.</summary>
    public string StoragePath { get; } = Files.PathOf(key);

    public bool Exists => File.Exists(StoragePath);

    /// <summary>The latest load found a file but got no record from it, so the record that it gave only stands in.</summary>
    public bool LastLoadFailed { get; private set; }

    /// <summary>The record, loaded at the first read and kept.</summary>
    public T Data
    {
        get
        {
            if (!_data.IsLoaded)
            {
                _data = (true, Load());
                _dataIsStandIn = LastLoadFailed;
            }
            return _data.Record;
        }
    }

    /// <summary>Reads the file anew, without touching <see cref="Data"/>. A save that is overdue counts as made.</summary>
    public T Load()
    {
        if (_saves.OverdueText is { } overdue)
            return Parse(overdue)!;
        var exists = Exists;
        var text = exists ? ReadText() : null;
        LastLoadFailed = exists && text is null;
        if (text is null)
            return CreateFresh();
        if (TryParse(text, out var record))
            return record;
        LastLoadFailed = !(string.IsNullOrWhiteSpace(text) ? Files.Attempt(DeleteEmpty) : Files.SetAside(StoragePath));
        return CreateFresh();
    }

    private void DeleteEmpty()
    {
        File.Delete(StoragePath);
        Log.Warning($"\"{key}\" is empty and is replaced by a fresh record.");
    }

    /// <summary>The file's text; null, with a line in the log, when the disk refuses.</summary>
    private string? ReadText()
    {
        string? text = null;
        Files.Attempt(() => text = File.ReadAllText(StoragePath));
        return text;
    }

    private bool TryParse(string text, out T record)
    {
        try
        {
            record = Parse(text)!;
            return record is not null;
        }
        catch (Exception error)
        {
            // The record's own after-read hook may fail on nonsense too, in any way.
            Log.Exception(new InvalidDataException($"\"{key}\" is damaged and is set aside as \"{key}{Files.DamagedEnding}\".", error));
            record = default!;
            return false;
        }
    }

    protected virtual T? Parse(string text) => Json.Read<T>(text);

    protected virtual T CreateFresh() => create is null ? (T)RecordShape.Create(typeof(T)) : create();

    protected virtual string Format(T record) => Json.Write(record);

    public void Save() => Save(Data);

    /// <summary>Replaces the file. An error of the disk is logged, and the same text is tried again later.</summary>
    public void Save(T data)
    {
        var text = Format(data);
        if (MayBeReplaced())
            _saves.Save(() => Files.WriteWhole(StoragePath, text), text);
    }

    /// <summary>Saves now or not at all, and answers whether the record is on the disk.</summary>
    public bool TrySave(T data)
    {
        var text = Format(data);
        return MayBeReplaced() && _saves.TrySave(() => Files.WriteWhole(StoragePath, text));
    }

    private bool MayBeReplaced()
    {
        if (!LastLoadFailed && !_dataIsStandIn)
            return true;
        Log.Error($"\"{key}\" is not saved: the file could not be read, and saving would destroy what it holds.");
        return false;
    }

    /// <summary>Deletes the file and forgets the record.</summary>
    public void Clear()
    {
        _saves.ForgetOverdue();
        if (Exists)
            File.Delete(StoragePath);
        _data = default;
        LastLoadFailed = false;
        _dataIsStandIn = false;
    }
}
