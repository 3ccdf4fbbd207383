using Vantrel.Foundation.Archiving.KeyValues;
using Vantrel.Foundation.Archiving.Objects;

namespace Vantrel.Foundation.Archiving;

/// <summary>Hands out one shared, loaded archive for each kind and name. Main thread only.</summary>
public static class Archives
{
    private static readonly HostLocal<Dictionary<(string Kind, string Name), ILoader>> _cached = new(() => []);

    private static Dictionary<Type, IArchiveCreator> Creators { get; } = new()
    {
        [typeof(IBinaryArchive<>)] = new BinaryArchiveCreator(),
        [typeof(IDataContractArchive<>)] = new DataContractArchiveCreator(),
        [typeof(IDataContractJsonArchive<>)] = new DcjArchiveCreator(),
        [typeof(IFileArchive)] = new FileArchiveCreator(),
        [typeof(IJsonArchive<>)] = new JsonArchiveCreator(),
        [typeof(IPreferenceArchive)] = new PreferenceArchiveCreator(),
        [typeof(ISqliteArchive)] = new SqliteArchiveCreator(),
        [typeof(IXmlArchive<>)] = new XmlArchiveCreator(),
    };

    private static Dictionary<(string Kind, string Name), ILoader> CachedArchives => _cached.Value;

    /// <summary>Blocks until the archive is loaded.</summary>
    public static T GetArchive<T>(string archive) where T : IArchive =>
        (T)Open<T>(KeyOf<T>(archive), static made => new SyncLoader(made)).Value;

    public static async Task<T> GetArchiveAsync<T>(string archive) where T : IArchive
    {
        var key = KeyOf<T>(archive);
        var loader = Open<T>(key, static made => new AsyncLoader(made));
        if (loader is AsyncLoader running)
        {
            await running.LoadingTask.InLaterFrame();
            // The archive may have been released or deleted in the meantime, and must then stay forgotten.
            if (CachedArchives.GetValueOrDefault(key) == running)
                CachedArchives[key] = running.WhenCompleted();
        }

        return (T)loader.Value;
    }

    private static ILoader Open<T>((string Kind, string Name) key, Func<Archive, ILoader> load) where T : IArchive =>
        CachedArchives.TryGetValue(key, out var loader) ? loader : CachedArchives[key] = load(CreateArchive<T>(key.Name));

    private static Archive CreateArchive<T>(string fileName) where T : IArchive
    {
        var kind = typeof(T).IsGenericType ? typeof(T).GetGenericTypeDefinition() : typeof(T);
        if (!Creators.TryGetValue(kind, out var creator))
            throw new KeyNotFoundException($"{typeof(T).FullName}'s creator not found.");
        return creator.CreateInstance<T>(fileName) as Archive
            ?? throw new InvalidOperationException($"Create instance for {fileName} failed.");
    }

    /// <summary>Deletes the file and its guard copy, and forgets the archive.</summary>
    public static void DeleteArchive<T>(string archive) where T : IArchive
    {
        var key = KeyOf<T>(archive);
        (CachedArchives.Remove(key, out var loader) ? loader.Archive : CreateArchive<T>(key.Name)).DeleteFile();
    }

    /// <summary>Forgets the archive, so that the next request reads its file anew.</summary>
    public static void ReleaseArchive<T>(string archive) where T : IArchive => CachedArchives.Remove(KeyOf<T>(archive));

    /// <summary>Blocks until all that the archives were to save so far has been tried.</summary>
    public static void Flush() => GuardedFile.AwaitAllWrites();

    internal static void Forget(Archive archive)
    {
        RuntimeChecker.CheckMainThread();
        foreach (var (key, _) in CachedArchives.Where(entry => entry.Value.Archive == archive).ToArray())
            CachedArchives.Remove(key);
    }

    private static (string Kind, string Name) KeyOf<T>(string archive)
    {
        RuntimeChecker.CheckMainThread();
        var name = Path.GetFileNameWithoutExtension(archive);
        if (string.IsNullOrWhiteSpace(name))
            throw new ArgumentException("Invalidated archive name :" + archive);
        return (typeof(T).Name, name);
    }
}
