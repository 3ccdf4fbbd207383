namespace Vantrel.Game.Core.Audio;

/// <summary>The kinds of audio, each with a switch and a volume of its own.</summary>
public enum AudioType
{
    BackGroundMusic = SoundType.BackGroundMusic,
    BackGroundSound = SoundType.BackGroundSound,
    MusicEffect = SoundType.MusicEffect,
    SoundEffect = SoundType.SoundEffect,
}

/// <summary>An entry of the audio table, named after its clip.</summary>
public sealed record AudioReference(SoundClip AudioClip, AudioType AudioType, float VolumeScale = AudioPreferences.DefaultVolumeScale)
{
    /// <summary>Whether the entry is indexed when the table is loaded, rather than at its first use.</summary>
    public bool Index { get; init; }

    public static AudioReference Create(SoundClip clip, AudioType type, float volumeScale) => new(clip, type, volumeScale);
}
