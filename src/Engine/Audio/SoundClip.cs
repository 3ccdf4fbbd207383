namespace Vantrel.Engine.Audio;

/// <summary>A named sound of one channel. Its samples are made only when a device asks for them.</summary>
public sealed class SoundClip(string name, float length, Func<short[]> makeSamples)
{
    public const int SampleRate = 44_100;

    // At most two clips are made at a time, so that the other cores stay free for loading what is to be seen. With few cores it is one,
    // and the song that is asked for first is not held up by the other.
    private static readonly TaskFactory _workers = new(new LongWork(Math.Clamp(Environment.ProcessorCount / 2, 1, 2)));

    private Task<short[]>? _samples;

    public string Name => name;

    /// <summary>In seconds, at pitch 1.</summary>
    public float Length => length;

    /// <summary>The samples, or null while a worker is still making them or has failed to. The first call sets it to work.</summary>
    public short[]? Samples => (_samples ??= MakeOnWorker()).IsCompletedSuccessfully ? _samples.Result : null;

    private Task<short[]> MakeOnWorker()
    {
        var samples = _workers.StartNew(makeSamples);
        samples.Detach();
        return samples;
    }

    public override string ToString() => name;
}
