using System.Diagnostics.CodeAnalysis;

namespace Vantrel.Foundation.Archiving.KeyValues;

/// <summary>Keeps a <see cref="RecordLog"/> in memory and its file in step with it.</summary>
public sealed class PreferenceArchive : Archive, IPreferenceArchive, ILoadable
{
    private const char Separator = ';';

    private readonly GuardedFile _file;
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
        // If a guard copy exists, the last write did not finish. Only the guard is then known to be whole, so it replaces the file.
        var isLoaded = Files.Attempt(() =>
        {
            if (File.Exists(_file.GuardPath) && !_file.IsUntouchable)
                _file.RestoreFromGuard();
            log = File.Exists(FilePath) ? Read() : null;
        });
        if (!isLoaded)
            _file.SetAside(FilePath);
        else if (log is { OccurError: true })
            Files.SetCopyAside(FilePath);
        _file.IsUntouchable |= File.Exists(_file.GuardPath);
        return log;
    }

    private RecordLog Read()
    {
        var length = new FileInfo(FilePath).Length;
        if (length == 0)
            Log.Warning($"\"{FilePath}\" is empty: whatever it held starts afresh.");
        if (length > RecordLog.MaxLength)
            throw new IOException($"file is too large!=>{length}");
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

    private T Get<T>(string key, T defaultValue) => _log[key] switch
    {
        null => defaultValue,
        T value => value,
        _ => throw new FormatException($"The value type of the key [{key}] is not matched."),
    };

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
        var stored = _log[key];
        if (stored is not (null or T))
            throw new ArgumentException($"The different type of Key {key} already exist.");
        if (stored is not T old || !DataClient.GetDataCoder<T>().ValueEquals(old, value))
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
