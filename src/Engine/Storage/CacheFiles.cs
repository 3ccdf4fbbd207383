namespace Vantrel.Engine.Storage;

/// <summary>
/// Files that only save time, in a folder that several processes may share. One that cannot be read or written is no error.
/// Nothing is flushed to disk, so whoever reads one must check it.
/// </summary>
public static class CacheFiles
{
    private static int _writes;

    /// <summary>How many files were to be written. Each of them stands for something that has just been computed.</summary>
    public static int Writes => Volatile.Read(ref _writes);

    /// <summary>Empty where there is no such file to be had.</summary>
    public static byte[] Read(string path)
    {
        try
        {
            return File.Exists(path) ? File.ReadAllBytes(path) : [];
        }
        catch (Exception error) when (Files.IsDiskError(error))
        {
            return [];
        }
    }

    public static void Write(string path, byte[] bytes)
    {
        Interlocked.Increment(ref _writes);
        try
        {
            var scratch = $"{path}.{Environment.ProcessId}{Files.ScratchEnding}";
            Directory.CreateDirectory(Path.GetDirectoryName(path)!);
            File.WriteAllBytes(scratch, bytes);
            File.Move(scratch, path, overwrite: true);
        }
        catch (Exception error) when (Files.IsDiskError(error))
        {
            // It is simply computed again at the next start.
        }
    }
}
