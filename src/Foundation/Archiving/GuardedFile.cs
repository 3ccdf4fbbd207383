namespace Vantrel.Foundation.Archiving;

/// <summary>
/// An archive's file and the guard copy that holds its previous content during a write. Writes run on a worker, one at a
/// time, and only the newest of those that wait is made. They never need the main thread, so quitting can wait for them.
/// </summary>
internal sealed class GuardedFile
{
    private static readonly HostLocal<Dictionary<string, GuardedFile>> _files = new(() => []);
    private readonly Lock _gate = new();
    private readonly SavedFile _saves;
    private (bool IsThere, byte[]? Content) _waiting;

    private GuardedFile(string path, string guardPath)
    {
        MainPath = path;
        GuardPath = guardPath;
        _saves = SavedFile.At(path);
    }

    /// <summary>All archive objects of one path share it, so that a reopened archive waits for its predecessor's writes.</summary>
    public static GuardedFile At(string path, string guardPath) =>
        _files.Value.TryGetValue(path, out var file) ? file : _files.Value[path] = new(path, guardPath);

    public static void AwaitAllWrites()
    {
        foreach (var file in _files.Value.Values)
            file.Writing.Wait();
    }

    public string MainPath { get; }
    public string GuardPath { get; }

    /// <summary>Set when the file holds something that could be neither read nor set aside.</summary>
    public bool IsUntouchable { get; set; }

    /// <summary>The latest write has failed, and has not been made up for yet.</summary>
    public bool HasFailed => _saves.IsOverdue;

    /// <summary>Ends when everything asked for so far has been tried. It never fails.</summary>
    public Task Writing { get; private set; } = Task.CompletedTask;

    /// <param name="content">The whole file, or null to delete it.</param>
    public Task Write(byte[]? content)
    {
        bool isScheduled;
        lock (_gate)
        {
            isScheduled = _waiting.IsThere;
            _waiting = (true, content);
        }
        var earlier = Writing;
        return isScheduled ? earlier : Writing = Workers.Run(() => Write2Disk(earlier));
    }

    private void Write2Disk(Task earlier)
    {
        earlier.Wait();
        byte[]? content;
        lock (_gate)
        {
            content = _waiting.Content;
            _waiting = default;
        }
        _saves.Save(content is null ? Remove : () => Replace(content));
    }

    private void Replace(byte[] content)
    {
        if (IsUntouchable)
            throw new IOException($"\"{MainPath}\" is not saved: it could not be read, and saving would destroy what it holds.");
        // A guard copy left by a failed write is not replaced, because it is the last content known to be good.
        if (File.Exists(MainPath) && !File.Exists(GuardPath))
            Files.WriteWhole(GuardPath, File.ReadAllBytes(MainPath));
        Files.WriteWhole(MainPath, content);
        File.Delete(GuardPath);
    }

    public void Delete()
    {
        Writing.Wait();
        _saves.ForgetOverdue();
        Remove();
    }

    private void Remove()
    {
        // The guard copy is deleted first. If a crash left only the guard, the next load would bring the deleted content back.
        File.Delete(GuardPath);
        File.Delete(MainPath);
        IsUntouchable = false;
    }

    public void RestoreFromGuard() => File.Move(GuardPath, MainPath, overwrite: true);

    public void SetAside(string path) => IsUntouchable |= File.Exists(path) && !Files.SetAside(path);
}
