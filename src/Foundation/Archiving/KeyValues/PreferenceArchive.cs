using System.Diagnostics.CodeAnalysis;

namespace Vantrel.Foundation.Archiving.KeyValues;

/// <summary>Keeps a <see cref="RecordLog"/> in memory and its file in step with it.</summary>
public sealed class PreferenceArchive : Archive, IPreferenceArchive, ILoadable
{
    private const char Separator = ';';

    private readonly GuardedFile _file;
    private readonly HashSet<string> _misfits = [];
    private RecordLog _log = new();

    public PreferenceArchive(string name) : base("Preferences", name + ".prefs") =>
        _file = GuardedFile.At(FilePath, Path.Combine(RootDir, name + ".tmp"));

    /// <summary>Makes and loads an archive that the registry does not know.</summary>
    public static async Task<PreferenceArchive> CreatePreferenceAsync(string name)
    {
        var archive = new PreferenceArchive(name);
        archive.PostLoading(await Workers.Run(archive.LoadingOnBackground));
        return archive;
    }

    public object? LoadingOnBackground()
    {
        _file.Writing.Wait();
        if (new FileInfo(_file.GuardPath) is { Exists: true, Length: > RecordLog.MaxLength })
            _file.SetAside(_file.GuardPath);
        RecordLog? log = null;
        // A file that the disk refuses to read may still be sound, so it stays in its place and is not saved over.
        // If a guard copy exists, the last write did not finish. Only the guard is then known to be whole, so it replaces the file.
        var isRead = Files.Attempt(() =>
        {
            if (File.Exists(_file.GuardPath) && !_file.IsUntouchable)
                _file.RestoreFromGuard();
            log = File.Exists(FilePath) ? Read() : null;
        });
        if (log is { OccurError: true })
            Files.SetCopyAside(FilePath);
        _file.IsUntouchable |= !isRead || File.Exists(_file.GuardPath);
        return log;
    }

    private RecordLog? Read()
    {
        var length = new FileInfo(FilePath).Length;
        if (length == 0)
            Log.Warning($"\"{FilePath}\" is empty: whatever it held starts afresh.");
        if (length > RecordLog.MaxLength)
        {
            Log.Error($"file is too large!=>{length}");
            _file.SetAside(FilePath);
            return null;
        }
        return RecordLog.Parse(File.ReadAllBytes(FilePath));
    }

    public void PostLoading(object? result)
    {
        if (result is not RecordLog log)
            return;
        _log = log;
        if (log.OccurError || log.IsDueForCompaction)
            Compact();
    }

    public int GetInt(string key, int defaultValue = 0) => Get(key, defaultValue);

    public long GetLong(string key, long defaultValue = 0) => Get(key, defaultValue);

    public bool GetBool(string key, bool defaultValue = false) => Get(key, defaultValue);

    public float GetFloat(string key, float defaultValue = 0) => Get(key, defaultValue);

    [return: NotNullIfNotNull(nameof(defaultValue))]
    public string? GetText(string key, string? defaultValue = null) => Get(key, defaultValue);

    [return: NotNullIfNotNull(nameof(defaultValue))]
    public string[]? GetTextArray(string key, string[]? defaultValue = null) => GetText(key)?.Split(Separator) ?? defaultValue;

    private T Get<T>(string key, T defaultValue) => Find<T>(key) is T value ? value : defaultValue;

    /// <summary>
    /// The stored value, or null. One of another type counts as absent: a damaged bit can turn the type into another one that
    /// exists, and whoever uses the key must be able to go on.
    /// </summary>
    private object? Find<T>(string key)
    {
        var stored = _log[key];
        if (stored is null or T)
            return stored;
        if (_misfits.Add(key))
            Log.Warning($"The value type of the key [{key}] in \"{ArchiveName}\" is not matched. It counts as absent.");
        return null;
    }

    public void SetInt(string key, int value) => SetValue(key, value);

    public void SetLong(string key, long value) => SetValue(key, value);

    public void SetBool(string key, bool value) => SetValue(key, value);

    public void SetText(string key, string value) => SetValue(key, value);

    public void SetFloat(string key, float value) => SetValue(key, value);

    public void SetTextArray(string key, string[] value) => SetValue(key, string.Join(Separator, value));

    private void SetValue<T>(string key, T value) where T : notnull
    {
        CheckWritable();
        ArgumentNullException.ThrowIfNull(value);
        if (Find<T>(key) is not T old || !DataClient.GetDataCoder<T>().ValueEquals(old, value))
            _log.Set(key, value);
        else if (!_file.HasFailed)
            return;

        if (_log.IsDueForCompaction || _file.HasFailed)
        {
            _log.GarbageCount = 0;
            Compact();
        }
        else
            Write();
    }

    /// <summary>Replaces the whole content by that of a file image.</summary>
    public async Task WriteAllAsync(byte[] data)
    {
        CheckWritable();
        _log = await Workers.Run(() => RecordLog.Parse(data));
        Compact();
    }

    public async Task WaitForCompletion()
    {
        RuntimeChecker.CheckMainThread();
        await _file.Writing;
    }

    private void CheckWritable()
    {
        RuntimeChecker.CheckMainThread();
        CheckNotDisposed();
    }

    private void Compact()
    {
        _log.Compact();
        Write();
    }

    private void Write() => _file.Write(_log.ToArray()).Detach();

    internal override void DeleteFile() => _file.Delete();
}
