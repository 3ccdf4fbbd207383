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
