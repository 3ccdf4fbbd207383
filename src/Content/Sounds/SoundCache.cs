using System.Runtime.InteropServices;
using System.Security.Cryptography;

namespace Vantrel.Content.Sounds;

/// <summary>Keeps computed samples on disk. A file that is damaged, or was written by another build, is made anew.</summary>
public sealed class SoundCache(string directory)
{
    private static readonly Guid _build = typeof(SoundCache).Module.ModuleVersionId;

    public short[] Get(string name, Func<short[]> compute)
    {
        var path = Path.Combine(directory, name + ".samples");
        if (Read(path) is { } kept)
            return kept;
        var samples = compute();
        var bytes = MemoryMarshal.AsBytes(samples.AsSpan()).ToArray();
        CacheFiles.Write(path, [.. Seal(bytes), .. bytes]);
        return samples;
    }

    private static short[]? Read(string path)
    {
        var file = CacheFiles.Read(path);
        if (file.Length < HMACSHA256.HashSizeInBytes)
            return null;
        var bytes = file.AsSpan(HMACSHA256.HashSizeInBytes);
        return file.AsSpan().StartsWith(Seal(bytes)) ? MemoryMarshal.Cast<byte, short>(bytes).ToArray() : null;
    }

    /// <summary>A checksum that also depends on the build, since any change of the code may change a sound.</summary>
    private static byte[] Seal(ReadOnlySpan<byte> bytes) => HMACSHA256.HashData(_build.ToByteArray(), bytes);
}
