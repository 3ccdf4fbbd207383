namespace Vantrel.Foundation.Archiving;

/// <summary>A named file of the data directory, opened through <see cref="Archives"/>. Disposing makes the registry forget it.</summary>
public interface IArchive : IDisposable
{
    string FilePath { get; }
    string RootDir { get; }

    /// <summary>The file's name, with its extension.</summary>
    string ArchiveName { get; }
    bool IsDisposed { get; }
}

/// <summary>An archive that is read in two halves, so that the slow one can be left to a worker.</summary>
public interface ILoadable
{
    /// <summary>Reads the file. It touches nothing else, so any thread may do it.</summary>
    object? LoadingOnBackground();

    /// <summary>Takes in what was read, on the main thread.</summary>
    void PostLoading(object? result);
}

/// <summary>What all kinds of archive share: their place on disk, and disposal.</summary>
public abstract class Archive : IArchive
{
    private protected Archive(string folder, string fileName)
    {
        RootDir = Files.PathOf(folder);
        ArchiveName = fileName;
        FilePath = Path.Combine(RootDir, fileName);
        Files.Attempt(() => Directory.CreateDirectory(RootDir));
    }

    public string FilePath { get; }
    public string RootDir { get; }
    public string ArchiveName { get; }
    public bool IsDisposed { get; private set; }

    internal abstract void DeleteFile();

    private protected void CheckNotDisposed()
    {
        if (IsDisposed)
            throw new ArgumentException("Archive is Disposed!");
    }

    /// <summary>Writes that were already asked for still reach the file.</summary>
    public virtual void Dispose()
    {
        IsDisposed = true;
        OnDisposed();
    }

    protected virtual void OnDisposed() => Archives.Forget(this);
}
