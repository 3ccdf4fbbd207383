using Vantrel.Game.Core.Audio;

namespace Vantrel.Game.LevelScene.Utilities;

/// <summary>Plays a clip through the audio service when its scene asks for it.</summary>
public sealed class AudioClipPlayer : Component
{
    public required SoundClip AudioClip { get; set; }
    public AudioType AudioType { get; set; } = AudioType.SoundEffect;
    public float VolumeScale { get; set; } = 1;
    public bool PlayOnStart { get; set; }

    protected override void OnStart()
    {
        if (PlayOnStart)
            Play();
    }

    public void Play() => Play(AudioClip);

    public void Play(SoundClip clip) => Sounder.Instance.Play(AudioReference.Create(clip, AudioType, VolumeScale));
}
