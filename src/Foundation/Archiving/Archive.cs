namespace Vantrel.Foundation.Archiving;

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
