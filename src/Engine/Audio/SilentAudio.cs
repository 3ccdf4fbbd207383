namespace Vantrel.Engine.Audio;

/// <summary>The sound device of a machine without one. It asks for no samples, and remembers what was started.</summary>
public sealed class SilentAudio : IAudio
{
    private const int Remembered = 4096;

    private readonly List<SilentPlayback> _started = [];

    /// <summary>The latest sounds, oldest first.</summary>
    public IReadOnlyList<SilentPlayback> Started => _started;

    public bool Prepare(SoundClip clip) => true;

    public IPlayback Start(SoundClip clip, float gain, float pitch, bool loop)
    {
        if (_started.Count == Remembered)
            _started.RemoveAt(0);
        _started.Add(new SilentPlayback(clip, pitch, loop, Clock.RealTime) { Gain = gain });
        return _started[^1];
    }
}
