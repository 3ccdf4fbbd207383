namespace Vantrel.Foundation.Archiving.Objects;

/// <summary>One record in one file.</summary>
public interface IObjectArchive<T> : IArchive
{
    /// <summary>Reads as a copy of the record last saved or loaded. Setting it changes <see cref="MemoryValue"/> only.</summary>
    T? Value { get; set; }

    /// <summary>The working record itself; null until one was loaded or set.</summary>
    T? MemoryValue { get; }

    /// <summary>Commits the working record and writes it. A failure is logged, and the task still completes.</summary>
    Task Save();

    /// <summary>Blocks until what was saved so far has been tried, and answers whether it is on the disk.</summary>
    bool Flush();

    /// <summary>Forgets the record and removes the file.</summary>
    void Clear();
}

/// <summary>
/// What all object archives share; a subclass adds the file format. It falls back to the guard copy when the file is missing or damaged.
/// </summary>
public abstract class BasicObjectArchive<T> : Archive, IObjectArchive<T>, ILoadable
{
    private readonly GuardedFile _file;
    private T? _committed;

    protected BasicObjectArchive(string fileName) : base("ObjectFiles", fileName) => _file = GuardedFile.At(FilePath, FilePath + ".tmp");

    public T? MemoryValue { get; private set; }

    public T? Value
    {
        get => _committed switch
        {
            null or ValueType => _committed,
            ICloneable cloneable => (T)cloneable.Clone(),
            _ => Clone(_committed),
        };
        set => MemoryValue = value;
    }

    protected abstract byte[] ObjectSerialize(T record);

    protected abstract T? DeserializeObject(string path);

    protected virtual T? Clone(T record) => Json.Read<T>(Json.Write(record));

    protected virtual void ReportDamage(Exception error) => Log.Error("Deserialize failed:" + error.Message);

    public object? LoadingOnBackground()
    {
        _file.Writing.Wait();
        if (Read(FilePath) is { } record)
        {
            Files.Attempt(() => File.Delete(_file.GuardPath));
            return record;
        }
        var guarded = Read(_file.GuardPath);
        if (guarded is not null && !_file.IsUntouchable)
            Files.Attempt(_file.RestoreFromGuard);
        return guarded;
    }

    private object? Read(string path)
    {
        if (!File.Exists(path))
            return null;
        // A file that the disk refuses to read may still be sound, so it is protected from being overwritten and is not set aside.
        if (!Files.Attempt(() => File.ReadAllBytes(path)))
        {
            _file.IsUntouchable = true;
            return null;
        }
        var record = Parse(path);
        if (record is null)
            _file.SetAside(path);
        return record;
    }

    private object? Parse(string path)
    {
        try
        {
            return DeserializeObject(path);
        }
        catch (Exception error)
        {
            ReportDamage(error);
            return null;
        }
    }

    public void PostLoading(object? result) => MemoryValue = _committed = result is T record ? record : default;

    public async Task Save()
    {
        CheckNotDisposed();
        _committed = MemoryValue;
        try
        {
            // Turned into bytes here, because the game goes on changing the record while a worker writes.
            await _file.Write(_committed is null ? null : ObjectSerialize(_committed)).InLaterFrame();
        }
        catch (Exception error)
        {
            Log.Exception(error);
        }
    }

    public bool Flush()
    {
        _file.Writing.Wait();
        return !_file.HasFailed;
    }

    public void Clear()
    {
        MemoryValue = _committed = default;
        if (_file.Writing.IsCompleted)
            DeleteFile();
        else
            _file.Write(null).Detach();
    }

    internal override void DeleteFile() => _file.Delete();
}
