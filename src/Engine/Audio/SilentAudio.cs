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
        if (_started.Count == Remembered) _started.RemoveAt(0);
        _started.Add(new SilentPlayback(clip, pitch, loop, Clock.RealTime) { Gain = gain });
        return _started[^1];
    }
}

/// <summary>A sound that would have been heard.</summary>
public sealed record SilentPlayback(SoundClip Clip, float Pitch, bool Loop, double StartedAt) : IPlayback
{
    public float Gain { get; set; }
    public bool Paused { get; set; }
    public bool IsOver { get; private set; }

    /// <summary>Seconds into the clip.</summary>
    public float Position { get; private set; }

    public bool Continue(float seconds)
    {
        Position += seconds * Pitch;
        return Loop || Position < Clip.Length;
    }

    public void Dispose() => IsOver = true;
}
