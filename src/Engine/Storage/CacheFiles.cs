using System.Security.Cryptography;
using System.Text;

namespace Vantrel.Engine.Storage;

/// <summary>
/// Files that only save time, in a folder that several processes may share. One that cannot be read or written is no error.
/// Each is sealed with a stamp of what has made it, so one that is damaged or outdated counts as missing, and its successor replaces it.
/// </summary>
public static class CacheFiles
{
    private static long _bytesWritten;

    /// <summary>The size of all files that were to be written. It tells how much has been computed.</summary>
    public static long BytesWritten => Volatile.Read(ref _bytesWritten);

    /// <summary>Empty where there is no such file to be had.</summary>
    public static ArraySegment<byte> Read(string path, string stamp)
    {
        var file = ReadWhole(path);
        if (file.Length < HMACSHA256.HashSizeInBytes)
            return ArraySegment<byte>.Empty;
        var bytes = new ArraySegment<byte>(file)[HMACSHA256.HashSizeInBytes..];
        return file.AsSpan().StartsWith(Seal(bytes, stamp)) ? bytes : ArraySegment<byte>.Empty;
    }

    private static byte[] ReadWhole(string path)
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

    private static byte[] Seal(ReadOnlySpan<byte> bytes, string stamp) => HMACSHA256.HashData(Encoding.UTF8.GetBytes(stamp), bytes);

    public static void Write(string path, string stamp, byte[] bytes)
    {
        Interlocked.Add(ref _bytesWritten, bytes.Length);
        try
        {
            var scratch = $"{path}.{Environment.ProcessId}{Files.ScratchEnding}";
            Directory.CreateDirectory(Path.GetDirectoryName(path)!);
            try
            {
                File.WriteAllBytes(scratch, [.. Seal(bytes, stamp), .. bytes]);
                File.Move(scratch, path, overwrite: true);
            }
            finally
            {
                // A full disk leaves a part of it, and each start would leave another.
                File.Delete(scratch);
            }
        }
        catch (Exception error) when (Files.IsDiskError(error))
        {
            // It is simply computed again at the next start.
        }
    }
}
