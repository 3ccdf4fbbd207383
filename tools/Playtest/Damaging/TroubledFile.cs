using SQLite;

namespace Vantrel.Playtest.Damaging;

/// <summary>What can befall a file for a while.</summary>
public enum Trouble
{
    /// <summary>Another program keeps it open for itself, so it can be neither read nor replaced.</summary>
    Held,

    /// <summary>It can be read but not replaced, as on a full disk or when it is read-only.</summary>
    Refused,

    /// <summary>Its content turns into noise.</summary>
    Ruined,
}

/// <summary>When it happens.</summary>
public enum Moment { Start, AtHome, LevelOpens, Win, Purchase }

/// <summary>A file in trouble until this is disposed.</summary>
internal sealed class TroubledFile : IDisposable
{
    private readonly DirectoryInfo? _obstacle;
    private readonly IDisposable? _hold;

    public TroubledFile(string path, Trouble trouble)
    {
        if (trouble == Trouble.Ruined)
        {
            if (File.Exists(path))
                File.WriteAllBytes(path, Noise.Of((int)new FileInfo(path).Length));
            return;
        }

        // Every file is replaced by way of a scratch file, whose place is taken here.
        _obstacle = Directory.CreateDirectory(path + Files.ScratchEnding);
        if (trouble == Trouble.Held && File.Exists(path))
            _hold = Hold(path);
    }

    private static IDisposable Hold(string path)
    {
        if (!path.EndsWith(".db", StringComparison.Ordinal))
            return new FileStream(path, FileMode.Open, FileAccess.Read, FileShare.None);

        // A database minds only the locks of its own kind.
        var database = new SQLiteConnection(path);
        database.Execute("BEGIN EXCLUSIVE");
        return database;
    }

    public void Dispose()
    {
        _hold?.Dispose();
        _obstacle?.Delete();
    }
}
