namespace Vantrel.Game.Core.Audio;

/// <summary>The audio service. Given null for a sound or group, it plays nothing.</summary>
public interface ISounder
{
    void Play(AudioReference? audioReference);

    /// <summary>Plays the clip and pitch that the group's curves give for the number.</summary>
    void Play(AudioGroup? audioGroup, float time);

    /// <summary>Plays a rising row of the group's clips. Cancelling silences the row.</summary>
    void RepeatPlay(AudioGroup? audioGroup, int times, CancellationToken cancellationToken = default);

    void Stop(AudioType audioType);

    /// <summary>Returns 0 for a kind of audio that is switched off.</summary>
    float GetVolumeScale(AudioType audioType);

    void SetVolumeScale(AudioType audioType, float volumeScale);

    bool GetEnable(AudioType audioType);

    void SetEnable(AudioType audioType, bool enable);
}

/// <summary>The one audio service of a run: plays sounds by name and keeps the stored switches and volumes applied to the mixer.</summary>
public sealed class Sounder : Component, ISounder, IResettable
{
    public const string Address = "Sounder";

    /// <summary>
    /// In a row of at least this many plays, the pitch follows the number of the play. A shorter row is stretched over a whole
    /// pitch curve instead.
    /// </summary>
    private const int LongRow = 15;

    private static readonly HostLocal<Sounder?> _instance = new(() => null);

    private readonly Dictionary<AudioType, bool> _audioEnableDict = [];
    private AudioReference? _wantedMusic;

    public static ISounder Instance => _instance.Value
        ?? throw new InvalidOperationException("The audio service is made by the start-up hooks, which have not run.");

    public required AudioSource BackGroundMusic { get; init; }

    public required AudioSource BackGroundSound { get; init; }

    public required AudioSource MusicEffect { get; init; }

    public required AudioSource SoundEffect { get; init; }

    public AudioSourceObjectPool AudioSourcePool { get; private set; } = null!;

    public static AudioReference? GetAudioReference(string? name) => string.IsNullOrEmpty(name) ? null : Database.AudioData.Query(name);

    public static AudioGroup? GetAudioGroup(string? name) => string.IsNullOrEmpty(name) ? null : Database.AudioData.QueryAudioGroup(name);

    public static void Play(string? name) => _instance.Value?.Play(GetAudioReference(name));

    public static void PlayAudioGroup(string? name, float time) => _instance.Value?.Play(GetAudioGroup(name), time);

    public static float ToVolume(float scale) => float.Lerp(Mixer.QuietestLevel, Mixer.LoudestLevel, Math.Clamp(scale, 0, 1));

    public static float ToVolumeScale(float level) =>
        Math.Clamp((level - Mixer.QuietestLevel) / (Mixer.LoudestLevel - Mixer.QuietestLevel), 0, 1);

    protected override void OnCreate()
    {
        if (_instance.Value.Alive())
        {
            Node.Destroy();
            return;
        }

        _instance.Value = this;
        Node.KeepAcrossScenes();
        AudioSourcePool = new AudioSourceObjectPool(new Node(nameof(AudioSourcePool), Node));
    }

    protected override void OnStart()
    {
        foreach (var type in Enum.GetValues<AudioType>())
            Apply(type, AudioPreferences.GetEnable(type));
    }

    public void Play(AudioReference? audioReference)
    {
        if (audioReference is not var (clip, type, volume))
            return;
        var source = SourceOf(type);
        if (type == AudioType.BackGroundMusic)
            _wantedMusic = audioReference;
        if (!IsOn(type) || type == AudioType.MusicEffect)
            return;

        if (type == AudioType.SoundEffect)
            source.PlayOneShot(clip, volume);
        else
            source.Play(clip, volume);
    }

    public void Play(AudioGroup? audioGroup, float time)
    {
        if (audioGroup is not null && IsOn(AudioType.SoundEffect))
            SoundEffect.PlayOneShot(audioGroup.EvaluateAudioClip(time), audioGroup.VolumeScale, audioGroup.EvaluatePitch(time));
    }

    public void RepeatPlay(AudioGroup? audioGroup, int times, CancellationToken cancellationToken = default)
    {
        if (audioGroup is null || !IsOn(AudioType.SoundEffect))
            return;
        var interval = audioGroup.EvaluateInterval(times);
        Log.Info($"interval {interval}");
        for (var index = 0; index < times && !cancellationToken.IsCancellationRequested; index++)
        {
            var pitch = times < LongRow ? audioGroup.EvaluatePitch2(index, times) : audioGroup.EvaluatePitch(index);
            PlayPooled(audioGroup.EvaluateAudioClip(index), pitch, interval * index, cancellationToken);
        }
    }

    private void PlayPooled(SoundClip clip, float pitch, float delay, CancellationToken cancellationToken)
    {
        if (delay > 0)
            Log.Info($"interval PlayDelayed {delay}");
        var source = AudioSourcePool.Rent();
        source.Play(clip, pitch: pitch, delay: delay);
        ReturnWhenOver(source, cancellationToken).Detach();
    }

    /// <summary>How long that takes is not known beforehand: a delayed play begins later after a long frame.</summary>
    private async Task ReturnWhenOver(AudioSource source, CancellationToken cancellationToken)
    {
        await Wait.Until(() => source.PlayingClip is null, cancellationToken).Quiet();
        AudioSourcePool.Return(source);
    }

    /// <summary>Stops the music or the background sound; effects play to their end.</summary>
    public void Stop(AudioType audioType)
    {
        SourceOf(audioType).Stop();
        if (audioType == AudioType.BackGroundMusic)
            _wantedMusic = null;
    }

    public float GetVolumeScale(AudioType audioType) => ToVolumeScale(Mixer.GetLevel((SoundType)audioType));

    public void SetVolumeScale(AudioType audioType, float volumeScale)
    {
        Mixer.SetLevel((SoundType)audioType, ToVolume(volumeScale));
        AudioPreferences.SetVolumeScale(audioType, volumeScale);
    }

    public bool GetEnable(AudioType audioType) =>
        _audioEnableDict.TryGetValue(audioType, out var enable)
            ? enable
            : _audioEnableDict[audioType] = AudioPreferences.GetEnable(audioType);

    public void SetEnable(AudioType audioType, bool enable)
    {
        Apply(audioType, enable);
        AudioPreferences.SetEnable(audioType, enable);
    }

    public void Reset()
    {
        foreach (var type in Enum.GetValues<AudioType>())
        {
            SetVolumeScale(type, AudioPreferences.DefaultVolumeScale);
            SetEnable(type, true);
        }
    }

    private void Apply(AudioType type, bool enable)
    {
        _audioEnableDict[type] = enable;
        Mixer.SetLevel((SoundType)type, ToVolume(enable ? AudioPreferences.GetVolumeScale(type) : 0));

        // The scene may have asked for its music while the switch was off.
        if (enable && type == AudioType.BackGroundMusic && _wantedMusic?.AudioClip != BackGroundMusic.PlayingClip)
            Play(_wantedMusic);
    }

    private bool IsOn(AudioType type) => _audioEnableDict.GetValueOrDefault(type);

    private AudioSource SourceOf(AudioType audioType) => audioType switch
    {
        AudioType.BackGroundMusic => BackGroundMusic,
        AudioType.BackGroundSound => BackGroundSound,
        AudioType.MusicEffect => MusicEffect,
        AudioType.SoundEffect => SoundEffect,
        _ => throw new ArgumentOutOfRangeException(nameof(audioType), audioType, null),
    };
}
