namespace Vantrel.Engine.Storage;

/// <summary>
/// Files that only save time, in a folder that several processes may share. One that cannot be read or written is no error.
/// Nothing is flushed to disk, so whoever reads one must check it.
/// </summary>
public static class CacheFiles
{
    private static long _bytesWritten;

    /// <summary>The size of all files that were to be written. It tells how much has been computed.</summary>
    public static long BytesWritten => Volatile.Read(ref _bytesWritten);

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
        Interlocked.Add(ref _bytesWritten, bytes.Length);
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
