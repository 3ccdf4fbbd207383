using SQLite;

namespace Vantrel.Foundation.Archiving;

/// <summary>A database file. Whoever opens a connection to it closes that.</summary>
public interface ISqliteArchive : IArchive
{
    SQLiteConnection OpenConnection();

    SQLiteAsyncConnection OpenAsyncConnection();
}

/// <summary>The database kind has no load step and no guard copy: SQLite keeps its own journal. Nothing in the game uses it.</summary>
internal sealed class SqliteArchiveImpl(string name) : Archive("SQLite3", name + ".db"), ISqliteArchive
{
    public SQLiteConnection OpenConnection() => new(FilePath);

    public SQLiteAsyncConnection OpenAsyncConnection() => new(FilePath);

    internal override void DeleteFile() => File.Delete(FilePath);
}
