namespace Vantrel.Engine.Audio;

/// <summary>The volume groups; their names are also those of the stored volumes.</summary>
public enum SoundType { BackGroundMusic = 0, BackGroundSound = 1, MusicEffect = 2, SoundEffect = 3 }

/// <summary>Plays clips through one volume group for each <see cref="SoundType"/>. All sound pauses while the clock is suspended.</summary>
public sealed class Mixer : IDisposable
{
    public const float QuietestLevel = -80;
    public const float LoudestLevel = 20;

    private static readonly HostLocal<Mixer> _current = new(() => new Mixer());

    private readonly IAudio _device = Devices.Get<IAudio>(() => new SilentAudio());
    private readonly float[] _levels = new float[Enum.GetValues<SoundType>().Length];
    private readonly List<Voice> _voices = [];
    private bool _isPaused;

    private Mixer() => FrameLoop.Add(FrameStep.Window, Update);

    /// <summary>The level of a volume group in decibels; at first 0.</summary>
    public static float GetLevel(SoundType type) => _current.Value._levels[(int)type];

    public static void SetLevel(SoundType type, float decibels)
    {
        var mixer = _current.Value;
        mixer._levels[(int)type] = Math.Clamp(decibels, QuietestLevel, LoudestLevel);
        foreach (var voice in mixer._voices)
            voice.SetGroupGain(mixer.Gain(voice.Type));
    }

    /// <summary>Has the device get a clip ready, so that it is not late when first played.</summary>
    public static void Prepare(SoundClip clip) => _current.Value._device.Prepare(clip);

    /// <summary>
    /// Starts a clip, at once or after a delay in real seconds. A clip that is started twice in one frame, or again before it is heard,
    /// sounds only once, since two copies in step would be loud enough to distort.
    /// </summary>
    public static Voice Play(SoundClip clip, SoundType type, float volume = 1, float pitch = 1, float delay = 0, bool loop = false)
    {
        var mixer = _current.Value;
        if (delay <= 0 && mixer.FindBeginning(clip) is { } twin)
        {
            twin.StartAgain();
            return twin;
        }

        var voice = new Voice(clip, type, volume, pitch, Math.Max(0, delay), loop);
        mixer._voices.Add(voice);
        if (!Clock.IsSuspended)
            voice.Update(mixer._device, 0, mixer.Gain(type));
        return voice;
    }

    private Voice? FindBeginning(SoundClip clip) => _voices.Find(voice => voice.IsBeginning && voice.Clip == clip);

    private float Gain(SoundType type) => _levels[(int)type] <= QuietestLevel ? 0 : MathF.Pow(10, _levels[(int)type] / 20);

    private void Update()
    {
        if (_isPaused != Clock.IsSuspended)
        {
            _isPaused = Clock.IsSuspended;
            foreach (var voice in _voices)
                voice.SetPaused(_isPaused);
        }

        if (_isPaused)
            return;
        foreach (var voice in _voices)
            voice.Update(_device, Clock.UnscaledDelta, Gain(voice.Type));
        _voices.RemoveAll(static voice => !voice.IsPlaying);
    }

    void IDisposable.Dispose()
    {
        foreach (var voice in _voices)
            voice.Stop();
    }
}
