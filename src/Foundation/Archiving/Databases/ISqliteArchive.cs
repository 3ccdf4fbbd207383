using SQLite;

namespace Vantrel.Foundation.Archiving.Databases;

/// <summary>A database file. Whoever opens a connection to it closes that.</summary>
public interface ISqliteArchive : IArchive
{
    SQLiteConnection OpenConnection();

    SQLiteAsyncConnection OpenAsyncConnection();
}
