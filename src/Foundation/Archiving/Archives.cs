namespace Vantrel.Foundation.Archiving;

/// <summary>Hands out one shared, loaded archive for each kind and name. Main thread only.</summary>
public static class Archives
{
    private static readonly HostLocal<Dictionary<(string Kind, string Name), Loader>> _open = new(() => []);

    /// <summary>Blocks until the archive is loaded.</summary>
    public static T GetArchive<T>(string archive) where T : IArchive =>
        (T)Open<T>(archive, static made => Task.FromResult(made.LoadingOnBackground())).Finish();

    public static async Task<T> GetArchiveAsync<T>(string archive) where T : IArchive
    {
        var loader = Open<T>(archive, static made => Workers.Run(made.LoadingOnBackground));
        if (!loader.IsFinished)
            await loader.Loading.InLaterFrame();
        return (T)loader.Finish();
    }

    private static Loader Open<T>(string archive, Func<Archive, Task<object?>> load)
    {
        var key = KeyOf<T>(archive);
        if (_open.Value.TryGetValue(key, out var loader))
            return loader;
        var made = ArchiveCreator.Create(typeof(T), key.Name);
        return _open.Value[key] = new Loader(made, load(made));
    }

    /// <summary>Deletes the file and its guard copy, and forgets the archive.</summary>
    public static void DeleteArchive<T>(string archive) where T : IArchive
    {
        var key = KeyOf<T>(archive);
        (_open.Value.Remove(key, out var loader) ? loader.Archive : ArchiveCreator.Create(typeof(T), key.Name)).DeleteFile();
    }

    /// <summary>Forgets the archive, so that the next request reads its file anew.</summary>
    public static void ReleaseArchive<T>(string archive) where T : IArchive => _open.Value.Remove(KeyOf<T>(archive));

    internal static void Forget(Archive archive)
    {
        RuntimeChecker.CheckMainThread();
        foreach (var (key, _) in _open.Value.Where(entry => entry.Value.Archive == archive).ToArray())
            _open.Value.Remove(key);
    }

    private static (string Kind, string Name) KeyOf<T>(string archive)
    {
        RuntimeChecker.CheckMainThread();
        var name = Path.GetFileNameWithoutExtension(archive);
        return string.IsNullOrWhiteSpace(name) ? throw new ArgumentException("Invalidated archive name :" + archive) : (typeof(T).Name, name);
    }

    /// <summary>Carries an archive through its load; however many ask for it, the result is taken in once.</summary>
    private sealed class Loader(Archive archive, Task<object?> loading)
    {
        public bool IsFinished { get; private set; }
        public Archive Archive => archive;
        public Task Loading => loading;

        public IArchive Finish()
        {
            if (!IsFinished)
            {
                IsFinished = true;
                archive.PostLoading(loading.GetAwaiter().GetResult());
            }
            return archive;
        }
    }
}
