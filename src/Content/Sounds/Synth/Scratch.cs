namespace Vantrel.Content.Sounds.Synth;

/// <summary>
/// The arrays in which sounds are made. Pinned, they lie apart from whatever else the game makes at that time: a single object
/// that lasts would keep up to 32 MB of dropped arrays around it from being given back to the system.
/// </summary>
internal static class Scratch
{
    public static float[] Take(int length) => GC.AllocateArray<float>(length, pinned: true);

    public static float[] Copy(ReadOnlySpan<float> samples, int length)
    {
        var copy = Take(length);
        samples.CopyTo(copy);
        return copy;
    }
}
