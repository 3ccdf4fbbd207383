namespace Vantrel.Engine.Audio;

/// <summary>One playing of a clip. It keeps the pitch that it started with.</summary>
public sealed class Voice
{
    // An effect whose samples are ready later than this is dropped, as it would no longer fit what is seen. Music and loops are not.
    private const float LongestLateness = 0.15f;

    private readonly bool _loop;
    private IPlayback? _playback;
    private float _wait;
    private bool _hasJustStarted;

    internal Voice(SoundClip clip, SoundType type, float volume, float pitch, float delay, bool loop)
    {
        Clip = clip;
        Type = type;
        Volume = volume;
        Pitch = pitch;
        _wait = delay;
        _loop = loop;
    }

    public SoundClip Clip { get; }
    public SoundType Type { get; }
    public float Pitch { get; }
    public float Volume { get; set; }

    /// <summary>True from the call that made it, its delay included, until it ends or is stopped.</summary>
    public bool IsPlaying { get; private set; } = true;

    /// <summary>True from the moment at which it is due until the frame after the one in which it began to sound.</summary>
    internal bool IsBeginning => IsPlaying && (_hasJustStarted || (_playback is null && IsDue));

    private bool IsDue => _wait <= Tween.Tolerance;

    public void Stop()
    {
        IsPlaying = false;
        _playback?.Dispose();
        _playback = null;
    }

    /// <summary>Has it stand for another start too: samples that are not ready yet get as long again.</summary>
    internal void StartAgain() => _wait = 0;

    internal void Update(IAudio device, float seconds, float groupGain)
    {
        if (!IsPlaying)
            return;
        _hasJustStarted = false;
        if (_playback is null)
            StartWhenDue(device, seconds, groupGain);
        else if (_playback.Continue(seconds))
            SetGroupGain(groupGain);
        else
            Stop();
    }

    internal void SetGroupGain(float groupGain) => _playback?.Gain = Volume * groupGain;

    internal void SetPaused(bool paused) => _playback?.Paused = paused;

    private void StartWhenDue(IAudio device, float seconds, float groupGain)
    {
        _wait -= seconds;
        if (device.Prepare(Clip) && IsDue)
            Start(device, groupGain);
        else if (_wait < -LongestLateness && !_loop && Type != SoundType.BackGroundMusic)
            Stop();
    }

    private void Start(IAudio device, float groupGain)
    {
        // Whoever plays a sound has more to do than that, so a device that fails costs only the sound.
        Log.Guard(() => _playback = device.Start(Clip, Volume * groupGain, Pitch, _loop));
        _hasJustStarted = true;
        if (_playback is null)
            Stop();
    }
}
