namespace Vantrel.Foundation.Archiving;

/// <summary>Whole files, read and written on a worker. Unlike an archive they get no guard copy. Nothing in the game uses it.</summary>
public static class FileUtils
{
    public static Task<byte[]> ToBytesAsync(string filePath) => Workers.Run(() => File.ReadAllBytes(filePath));

    public static Task WriteBytesAsync(string filePath, byte[] bytes) => Workers.Run(() => Files.WriteWhole(filePath, bytes));
}
