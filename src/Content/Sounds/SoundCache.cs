using System.Runtime.InteropServices;

namespace Vantrel.Content.Sounds;

/// <summary>Keeps computed samples on disk. Any change of the code may change a sound, so each build makes them anew.</summary>
public sealed class SoundCache(string directory)
{
    private static readonly string _build = typeof(SoundCache).Module.ModuleVersionId.ToString();

    public short[] Get(string name, Func<short[]> compute)
    {
        var path = Path.Combine(directory, name + ".samples");
        if (CacheFiles.Read(path, _build) is { Count: > 0 } kept)
            return MemoryMarshal.Cast<byte, short>(kept).ToArray();
        var samples = compute();
        CacheFiles.Write(path, _build, MemoryMarshal.AsBytes(samples.AsSpan()).ToArray());
        return samples;
    }
}
