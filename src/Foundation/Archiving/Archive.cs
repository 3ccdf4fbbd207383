namespace Vantrel.Foundation.Archiving;

/// <summary>What all kinds of archive share: their place on disk, the two halves of loading, and disposal.</summary>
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

    /// <summary>Reads the file. It touches nothing else, so any thread may do it.</summary>
    public virtual object? LoadingOnBackground() => null;

    /// <summary>Takes in what was read, on the main thread.</summary>
    public virtual void PostLoading(object? result) { }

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
        Archives.Forget(this);
    }
}
