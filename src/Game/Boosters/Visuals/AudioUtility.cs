using Vantrel.Game.Core.Audio;

namespace Vantrel.Game.Boosters.Visuals;

/// <summary>Plays sounds that settings name by address.</summary>
public static class AudioUtility
{
    public static void Play(AssetRef<SoundClip> audioReference, AudioType audioType = AudioType.SoundEffect, float volumeScale = 1)
    {
        if (Sounder.Instance.GetEnable(audioType))
            Sounder.Instance.Play(AudioReference.Create(audioReference.Get(), audioType, volumeScale));
    }

    /// <summary>What is still sounding plays to its end.</summary>
    public static void Release(params ReadOnlySpan<AssetRef<SoundClip>> audioReferences)
    {
        foreach (var reference in audioReferences)
            reference.Release();
    }
}
