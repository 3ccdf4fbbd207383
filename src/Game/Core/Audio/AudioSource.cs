using Vantrel.Game.Core.Utilities;

namespace Vantrel.Game.Core.Audio;

/// <summary>Plays one clip at a time through the volume group of its kind. It falls silent when it is hidden.</summary>
public sealed class AudioSource : Component
{
    private Voice? _voice;

    public AudioType AudioType { get; init; } = AudioType.SoundEffect;

    public bool Loop { get; init; }

    /// <summary>The clip that is playing or waiting for its delay to pass.</summary>
    public SoundClip? PlayingClip => _voice is { IsPlaying: true } ? _voice.Clip : null;

    /// <summary>Replaces what the source was playing.</summary>
    public void Play(SoundClip clip, float volume = 1, float pitch = 1, float delay = 0)
    {
        Stop();
        _voice = Mixer.Play(clip, (SoundType)AudioType, volume, pitch, delay, Loop);
    }

    /// <summary>Plays a clip once, on top of whatever else is playing. It cannot be stopped.</summary>
    public void PlayOneShot(SoundClip clip, float volume, float pitch = 1) => Mixer.Play(clip, (SoundType)AudioType, volume, pitch);

    public void Stop() => _voice?.Stop();

    protected override void OnDisable() => Stop();
}

/// <summary>Extra audio sources for a row of repeated sounds, in which each play needs a source of its own.</summary>
public sealed class AudioSourceObjectPool(Node hierarchyParent) : ComponentPool<AudioSource>(hierarchyParent)
{
    protected override AudioSource CreateInstance() => new Node(nameof(AudioSource), HierarchyParent).Add(new AudioSource());
}
